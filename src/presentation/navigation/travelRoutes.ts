import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RoutesOf } from '@/presentation/components/flowPages/questionScreens';
import type { departureQuestions } from '@/presentation/screens/travel/ca/departureQuestions';
import type { medicalQuestions } from '@/presentation/screens/travel/ca/medicalQuestionnaire/medicalQuestions';
import type { pandemicQuestions } from '@/presentation/screens/travel/pandemic/pandemicQuestions';
import type { postDepartureQuestions } from '@/presentation/screens/travel/shared/postDepartureQuestions';
import type { destinationQuestions } from '@/presentation/screens/travel/us/destinationQuestions';
import type { TravelRoute } from '@/domain/travellers/nextStep';
import type { PlanRoute } from '@/domain/travellers/tripDates';

/** What the travel stacks of both countries have in common. */
export type TravelRoutes = Record<
  'TripTravellers' | TravelRoute | PlanRoute | 'NoServiceAreaCA',
  undefined
> & { 'tab-profile': undefined };

export type TravelScreenProps<Route extends keyof TravelRoutes> = NativeStackScreenProps<
  TravelRoutes,
  Route
>;

type SharedScreenRoute = 'TripTravellers' | 'TripDates' | 'CovidCoverage' | 'BindingStop';

/** The routes of the Canadian travel stack that have a screen of their own. Question rows bring their routes along. */
type TravelCAScreenRoute =
  | SharedScreenRoute
  | 'NoServiceAreaCA'
  | 'CrossSell'
  | 'EmergencyMedical'
  | 'UnstableCondition'
  | 'TripCanIntCoverage'
  | 'TripIntCoverage'
  | 'TripInt'
  | 'TripCanInt'
  | 'Baggage'
  | 'TopUpCoverage'
  | 'MultiTripCoverage'
  | 'MultiTripEmergencyMedical'
  | 'MultiTripUnstableCondition'
  | 'MultiTripTripCanInt'
  | 'MultiTripTripInt'
  | 'MultiTripBaggage';

/** The medical questionnaire of travellers over 59. */
export type MedicalQuestionnaireRoutes = Record<
  'ModalOveragePrompt' | 'Q1' | 'SummaryScreen' | 'ManageQuiz' | 'TripViewAnswered',
  undefined
> &
  RoutesOf<typeof medicalQuestions>;

export type TravelCARoutes = Record<TravelCAScreenRoute, undefined> &
  MedicalQuestionnaireRoutes &
  RoutesOf<typeof departureQuestions> &
  RoutesOf<typeof postDepartureQuestions.CA> &
  RoutesOf<typeof pandemicQuestions>;

/** The routes of the US travel stack that have a screen of their own. */
type TravelUSScreenRoute =
  SharedScreenRoute | 'TotalCost' | 'TravelMedical' | 'TripProtection' | 'NoServiceAreaUS';

export type TravelUSRoutes = Record<TravelUSScreenRoute, undefined> &
  RoutesOf<typeof destinationQuestions> &
  RoutesOf<typeof postDepartureQuestions.US> &
  RoutesOf<typeof pandemicQuestions>;
