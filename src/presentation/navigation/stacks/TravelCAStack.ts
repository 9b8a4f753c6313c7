import { medicalQuestionnaireScreens } from './TravellerQuestionnaireStack';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { departureQuestions } from '@/presentation/screens/travel/ca/departureQuestions';
import { postDepartureQuestions } from '@/presentation/screens/travel/shared/postDepartureQuestions';

const comingSoon = () =>
  (require('./laterProductStacks') as typeof import('./laterProductStacks')).LaterProductStack;

/** Buying travel insurance in Canada, from the travellers to the offers before the quote summary. */
export const TravelCAStack = createFlowStack<TravelCARoutes, ProductExitRoutes>({
  TripTravellers: () =>
    (
      require('@/presentation/screens/travel/shared/TripTravellers') as typeof import('@/presentation/screens/travel/shared/TripTravellers')
    ).TripTravellersScreen,
  NoServiceAreaCA: comingSoon,
  ...medicalQuestionnaireScreens,
  ...departureQuestions,
  ...postDepartureQuestions.CA,
  TripDates: () =>
    (
      require('@/presentation/screens/travel/shared/TripDates') as typeof import('@/presentation/screens/travel/shared/TripDates')
    ).TripDatesScreen,
  BindingStop: () =>
    (
      require('@/presentation/screens/travel/shared/TravelBindingStop') as typeof import('@/presentation/screens/travel/shared/TravelBindingStop')
    ).TravelBindingStop,

  PandemicSmokingQuestion: comingSoon,
  CovidQ1: comingSoon,
  CovidQ2: comingSoon,
  CovidCoverage: comingSoon,

  EmergencyMedical: comingSoon,
  UnstableCondition: comingSoon,
  TripCanIntCoverage: comingSoon,
  TripIntCoverage: comingSoon,
  TripInt: comingSoon,
  TripCanInt: comingSoon,
  Baggage: comingSoon,
  TopUpCoverage: comingSoon,
  MultiTripCoverage: comingSoon,
  MultiTripEmergencyMedical: comingSoon,
  MultiTripUnstableCondition: comingSoon,
  MultiTripTripCanInt: comingSoon,
  MultiTripTripInt: comingSoon,
  MultiTripBaggage: comingSoon,
  CrossSell: comingSoon,
});
