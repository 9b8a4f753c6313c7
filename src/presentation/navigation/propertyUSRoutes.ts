import type { RoutesOf } from '@/presentation/components/flowPages/questionScreens';
import type { rentersQuestions } from '@/presentation/screens/renters/questions';

/** The routes of the renters stack that have a screen of their own. Question rows bring their routes along. */
type RentersScreenRoute =
  | 'renters-selection-screen'
  | 'select-insured-screen'
  | 'trip-dates-screen'
  | 'quote-renters'
  | 'optional-renters'
  | 'add-landlord';

/** Buying renters insurance. */
export type PropertyUSRoutes = Record<RentersScreenRoute, undefined> &
  RoutesOf<typeof rentersQuestions>;
