import type { ProductExitRoutes } from './routes';
import type { RoutesOf } from '@/presentation/components/flowPages/questionScreens';
import type { genderAndSmokingUS } from '@/presentation/screens/life/shared/genderAndSmoking';
import type { replacementQuestions } from '@/presentation/screens/life/us/accident/replacementQuestions';
import type { applicantQuestions } from '@/presentation/screens/life/us/applicantQuestions';
import type { healthQuestions } from '@/presentation/screens/life/us/healthQuestions';

/** The routes of the US life stack that have a screen of their own. Question rows bring their routes along. */
type LifeUSScreenRoute =
  | 'LifeInsurers'
  | 'FitnessQuestion'
  | 'TermLifeEstimate'
  | 'LetsGetStarted'
  | 'HealthInfo'
  | 'BindingStop'
  | 'ContactAgent'
  | 'TermLifeCoverage'
  | 'Beneficiary'
  | 'BeneficiaryConfirm'
  | 'CIUpsell'
  | 'ADDCoverageUS';

/** The US life stack. */
export type LifeUSRoutes = Record<LifeUSScreenRoute, undefined> & {
  /** The callback hears whether the customer signed. */
  ConfirmApplication: { handleConfirmApplicationActive?: (isSigned: boolean) => void } | undefined;
} & RoutesOf<typeof genderAndSmokingUS> &
  RoutesOf<typeof applicantQuestions> &
  RoutesOf<typeof healthQuestions> &
  RoutesOf<typeof replacementQuestions>;

/** Everywhere that a screen of the US life stack can go: for `useFlowNavigation`. */
export type LifeUSDestinations = LifeUSRoutes & ProductExitRoutes;
