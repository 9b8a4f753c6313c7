import { sharedTravelScreens } from './sharedTravelScreens';
import { confidential } from '@/presentation/navigation/confidential';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelUSRoutes } from '@/presentation/navigation/travelRoutes';
import { postDepartureQuestions } from '@/presentation/screens/travel/shared/postDepartureQuestions';
import { destinationQuestions } from '@/presentation/screens/travel/us/destinationQuestions';
import { NoServiceAreaUS } from '@/presentation/screens/travel/us/NoServiceAreaUS';
import { TotalCost } from '@/presentation/screens/travel/us/TotalCost';
import { TravelMedical } from '@/presentation/screens/travel/us/TravelMedical';
import { TripProtection } from '@/presentation/screens/travel/us/TripProtection';

/** Buying travel medical cover, trip protection or pandemic cover in the USA, from the travellers to the plan. */
export const TravelUSStack = createFlowStack<TravelUSRoutes, ProductExitRoutes>(
  {
    ...sharedTravelScreens,
    ...destinationQuestions,
    ...confidential(postDepartureQuestions.US),
    TotalCost: () => TotalCost,
    TravelMedical: () => TravelMedical,
    TripProtection: () => TripProtection,
    NoServiceAreaUS: () => NoServiceAreaUS,
  },
  { preloads: ['TravelMedical', 'TripProtection', 'CovidCoverage'] },
);
