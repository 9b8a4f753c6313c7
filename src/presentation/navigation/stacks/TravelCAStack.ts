import { sharedTravelScreens } from './sharedTravelScreens';
import { medicalQuestionnaireScreens } from './TravellerQuestionnaireStack';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { departureQuestions } from '@/presentation/screens/travel/ca/departureQuestions';
import { postDepartureQuestions } from '@/presentation/screens/travel/shared/postDepartureQuestions';

// These screens have a second route for a year of trips.
const emergencyMedical = () =>
  (
    require('@/presentation/screens/travel/ca/coverage/EmergencyMedical') as typeof import('@/presentation/screens/travel/ca/coverage/EmergencyMedical')
  ).EmergencyMedical;
const unstableCondition = () =>
  (
    require('@/presentation/screens/travel/ca/coverage/UnstableCondition') as typeof import('@/presentation/screens/travel/ca/coverage/UnstableCondition')
  ).UnstableCondition;
const tripInt = () =>
  (
    require('@/presentation/screens/travel/ca/coverage/sumInsured/addOns') as typeof import('@/presentation/screens/travel/ca/coverage/sumInsured/addOns')
  ).TripInt;
const tripCanInt = () =>
  (
    require('@/presentation/screens/travel/ca/coverage/sumInsured/addOns') as typeof import('@/presentation/screens/travel/ca/coverage/sumInsured/addOns')
  ).TripCanInt;
const baggage = () =>
  (
    require('@/presentation/screens/travel/ca/coverage/Baggage') as typeof import('@/presentation/screens/travel/ca/coverage/Baggage')
  ).Baggage;

/** Buying travel insurance in Canada, from the travellers to the offers before the quote summary. */
export const TravelCAStack = createFlowStack<TravelCARoutes, ProductExitRoutes>(
  {
    ...sharedTravelScreens,
    NoServiceAreaCA: () =>
      (
        require('@/presentation/shared/NoServiceAreaCA') as typeof import('@/presentation/shared/NoServiceAreaCA')
      ).NoServiceAreaCA,
    ...medicalQuestionnaireScreens,
    ...departureQuestions,
    ...postDepartureQuestions.CA,

    EmergencyMedical: emergencyMedical,
    UnstableCondition: unstableCondition,
    TripCanIntCoverage: () =>
      (
        require('@/presentation/screens/travel/ca/coverage/sumInsured/products') as typeof import('@/presentation/screens/travel/ca/coverage/sumInsured/products')
      ).TripCanIntCoverage,
    TripIntCoverage: () =>
      (
        require('@/presentation/screens/travel/ca/coverage/sumInsured/products') as typeof import('@/presentation/screens/travel/ca/coverage/sumInsured/products')
      ).TripIntCoverage,
    TripInt: tripInt,
    TripCanInt: tripCanInt,
    Baggage: baggage,
    TopUpCoverage: () =>
      (
        require('@/presentation/screens/travel/ca/coverage/TopUpCoverage') as typeof import('@/presentation/screens/travel/ca/coverage/TopUpCoverage')
      ).TopUpCoverage,
    MultiTripCoverage: () =>
      (
        require('@/presentation/screens/travel/ca/coverage/MultiTripCoverage') as typeof import('@/presentation/screens/travel/ca/coverage/MultiTripCoverage')
      ).MultiTripCoverage,
    MultiTripEmergencyMedical: emergencyMedical,
    MultiTripUnstableCondition: unstableCondition,
    MultiTripTripCanInt: tripCanInt,
    MultiTripTripInt: tripInt,
    MultiTripBaggage: baggage,
    CrossSell: () =>
      (
        require('@/presentation/screens/travel/ca/crossSell') as typeof import('@/presentation/screens/travel/ca/crossSell')
      ).CrossSell,
  },
  {
    preloads: [
      'EmergencyMedical',
      'TripCanIntCoverage',
      'TopUpCoverage',
      'MultiTripCoverage',
      'CrossSell',
    ],
  },
);
