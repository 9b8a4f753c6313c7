import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { rentersQuestions } from '@/presentation/screens/renters/questions';
import { AddLandlord } from '@/presentation/screens/renters/AddLandlord';
import { InsuredHome } from '@/presentation/screens/renters/InsuredHome';
import { OptionalCoverages } from '@/presentation/screens/renters/OptionalCoverages';
import { RentersQuote } from '@/presentation/screens/renters/RentersQuote';
import { SelectInsureds } from '@/presentation/screens/renters/SelectInsureds';
import { StartDate } from '@/presentation/screens/renters/StartDate';

/** Buying renters insurance in the USA. */
export const PropertyUSStack = createFlowStack<PropertyUSRoutes, ProductExitRoutes>(
  {
    'renters-selection-screen': () => InsuredHome,
    ...rentersQuestions,
    'select-insured-screen': () => SelectInsureds,
    'trip-dates-screen': () => StartDate,
    'quote-renters': () => RentersQuote,
    'optional-renters': () => OptionalCoverages,
    'add-landlord': () => AddLandlord,
  },
  { preloads: ['quote-renters'] },
);
