import type { ProductExitRoutes } from './routes';
import type { RoutesOf } from '@/presentation/components/flowPages/questionScreens';
import type { healthQuestions } from '@/presentation/screens/life/ca/healthQuestions';
import type { workQuestions } from '@/presentation/screens/life/ca/income/workQuestions';
import type { schoolQuestion } from '@/presentation/screens/life/ca/kids/schoolQuestion';
import type { termQuestions } from '@/presentation/screens/life/ca/term/termQuestions';
import type { genderAndSmokingCA } from '@/presentation/screens/life/shared/genderAndSmoking';

/** The routes of the Canadian life stack that have a screen of their own. Question rows bring their routes along. */
type LifeCAScreenRoute =
  | 'LifeInsurers'
  | 'NoServiceAreaCA'
  | 'FitnessQuestion'
  | 'BindingStop'
  | 'Beneficiary'
  | 'BeneficiaryConfirm'
  // Group life, critical illness and accident: one insurer, whose covers are offered with each other
  | 'LifeCoverage'
  | 'CICoverage'
  | 'ADDCoverage'
  | 'LifeUpsell'
  | 'CIUpsell'
  | 'ADDUpsell'
  // Term life
  | 'NeedsAnalysis'
  | 'TermLifeEstimate'
  | 'GetStartedTerm'
  | 'TermLifeBindingStop'
  | 'TermLifeCoverage'
  // Kids, income protection and hospital cash
  | 'KidsCoverage'
  | 'BindingStopKids'
  | 'IncomeProtectionCoverage'
  | 'BindingStopIncomeProtection'
  | 'UpsellHospitalCash'
  | 'HospitalCashCoverage';

/** The Canadian life stack. No route takes parameters. */
export type LifeCARoutes = Record<LifeCAScreenRoute, undefined> &
  RoutesOf<typeof genderAndSmokingCA> &
  RoutesOf<typeof healthQuestions> &
  RoutesOf<typeof termQuestions> &
  RoutesOf<typeof schoolQuestion> &
  RoutesOf<typeof workQuestions>;

export type LifeCARoute = keyof LifeCARoutes;

/** Everywhere that a screen of the Canadian life stack can go: for `useFlowNavigation`. */
export type LifeCADestinations = LifeCARoutes & ProductExitRoutes;
