import { sharedTravelScreens } from './sharedTravelScreens';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelUSRoutes } from '@/presentation/navigation/travelRoutes';
import { postDepartureQuestions } from '@/presentation/screens/travel/shared/postDepartureQuestions';
import { destinationQuestions } from '@/presentation/screens/travel/us/destinationQuestions';

/** Buying travel medical cover, trip protection or pandemic cover in the USA, from the travellers to the plan. */
export const TravelUSStack = createFlowStack<TravelUSRoutes, ProductExitRoutes>(
  {
    ...sharedTravelScreens,
    ...destinationQuestions,
    ...postDepartureQuestions.US,
    TotalCost: () =>
      (
        require('@/presentation/screens/travel/us/TotalCost') as typeof import('@/presentation/screens/travel/us/TotalCost')
      ).TotalCost,
    TravelMedical: () =>
      (
        require('@/presentation/screens/travel/us/TravelMedical') as typeof import('@/presentation/screens/travel/us/TravelMedical')
      ).TravelMedical,
    TripProtection: () =>
      (
        require('@/presentation/screens/travel/us/TripProtection') as typeof import('@/presentation/screens/travel/us/TripProtection')
      ).TripProtection,
    NoServiceAreaUS: () =>
      (
        require('@/presentation/screens/travel/us/NoServiceAreaUS') as typeof import('@/presentation/screens/travel/us/NoServiceAreaUS')
      ).NoServiceAreaUS,
  },
  { preloads: ['TravelMedical', 'TripProtection', 'CovidCoverage'] },
);
