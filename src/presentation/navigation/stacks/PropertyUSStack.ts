import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { rentersQuestions } from '@/presentation/screens/renters/questions';

/** Buying renters insurance in the USA. */
export const PropertyUSStack = createFlowStack<PropertyUSRoutes, ProductExitRoutes>(
  {
    'renters-selection-screen': () =>
      (
        require('@/presentation/screens/renters/InsuredHome') as typeof import('@/presentation/screens/renters/InsuredHome')
      ).InsuredHome,
    ...rentersQuestions,
    'select-insured-screen': () =>
      (
        require('@/presentation/screens/renters/SelectInsureds') as typeof import('@/presentation/screens/renters/SelectInsureds')
      ).SelectInsureds,
    'trip-dates-screen': () =>
      (
        require('@/presentation/screens/renters/StartDate') as typeof import('@/presentation/screens/renters/StartDate')
      ).StartDate,
    'quote-renters': () =>
      (
        require('@/presentation/screens/renters/RentersQuote') as typeof import('@/presentation/screens/renters/RentersQuote')
      ).RentersQuote,
    'optional-renters': () =>
      (
        require('@/presentation/screens/renters/OptionalCoverages') as typeof import('@/presentation/screens/renters/OptionalCoverages')
      ).OptionalCoverages,
    'add-landlord': () =>
      (
        require('@/presentation/screens/renters/AddLandlord') as typeof import('@/presentation/screens/renters/AddLandlord')
      ).AddLandlord,
  },
  { preloads: ['quote-renters'] },
);
