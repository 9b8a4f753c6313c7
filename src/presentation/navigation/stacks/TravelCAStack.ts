import { sharedTravelScreens } from './sharedTravelScreens';
import { medicalQuestionnaireScreens } from './TravellerQuestionnaireStack';
import { confidential } from '@/presentation/navigation/confidential';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { departureQuestions } from '@/presentation/screens/travel/ca/departureQuestions';
import { postDepartureQuestions } from '@/presentation/screens/travel/shared/postDepartureQuestions';
import { Baggage } from '@/presentation/screens/travel/ca/coverage/Baggage';
import { EmergencyMedical } from '@/presentation/screens/travel/ca/coverage/EmergencyMedical';
import { MultiTripCoverage } from '@/presentation/screens/travel/ca/coverage/MultiTripCoverage';
import { TopUpCoverage } from '@/presentation/screens/travel/ca/coverage/TopUpCoverage';
import { UnstableCondition } from '@/presentation/screens/travel/ca/coverage/UnstableCondition';
import { TripCanInt, TripInt } from '@/presentation/screens/travel/ca/coverage/sumInsured/addOns';
import {
  TripCanIntCoverage,
  TripIntCoverage,
} from '@/presentation/screens/travel/ca/coverage/sumInsured/products';
import { CrossSell } from '@/presentation/screens/travel/ca/crossSell';
import { NoServiceAreaCA } from '@/presentation/shared/NoServiceAreaCA';

/** Buying travel insurance in Canada, from the travellers to the offers before the quote summary. */
export const TravelCAStack = createFlowStack<TravelCARoutes, ProductExitRoutes>(
  {
    ...sharedTravelScreens,
    NoServiceAreaCA: () => NoServiceAreaCA,
    ...medicalQuestionnaireScreens,
    ...departureQuestions,
    ...confidential(postDepartureQuestions.CA),

    EmergencyMedical: () => EmergencyMedical,
    UnstableCondition: () => UnstableCondition,
    TripCanIntCoverage: () => TripCanIntCoverage,
    TripIntCoverage: () => TripIntCoverage,
    TripInt: () => TripInt,
    TripCanInt: () => TripCanInt,
    Baggage: () => Baggage,
    TopUpCoverage: () => TopUpCoverage,
    MultiTripCoverage: () => MultiTripCoverage,

    // The same screens for a year of trips
    MultiTripEmergencyMedical: () => EmergencyMedical,
    MultiTripUnstableCondition: () => UnstableCondition,
    MultiTripTripCanInt: () => TripCanInt,
    MultiTripTripInt: () => TripInt,
    MultiTripBaggage: () => Baggage,

    CrossSell: () => CrossSell,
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
