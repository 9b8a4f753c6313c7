import type { ProductExitRoutes } from './routes';

type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/** `TermQ1` to `TermQ23`. */
export type TermQuestionRoute = `TermQ${Exclude<Digit, 0> | `1${Digit}` | `2${0 | 1 | 2 | 3}`}`;

type CommonRoute =
  | 'LifeInsurers'
  | 'NoServiceAreaCA'
  | 'GenderQuestion'
  | 'SmokingQuestion'
  | 'FitnessQuestion'
  | 'Beneficiary'
  | 'BeneficiaryConfirm'
  | 'BindingStop';

/** Group life, critical illness and accident: one insurer, whose covers are offered with each other. */
type GroupRoute =
  | 'Q12'
  | 'Q3'
  | 'Q4'
  | 'Q5'
  | 'Q6'
  | 'LifeCoverage'
  | 'CICoverage'
  | 'ADDCoverage'
  | 'LifeUpsell'
  | 'CIUpsell'
  | 'ADDUpsell';

type TermRoute =
  | 'NeedsAnalysis'
  | 'TermLifeEstimate'
  | 'GetStartedTerm'
  | TermQuestionRoute
  | 'TermLifeBindingStop'
  | 'TermLifeCoverage'
  | 'ReplacementPolicy';

type HealthRoute =
  | 'KidsCoverage'
  | 'SchoolQuestion'
  | 'BindingStopKids'
  | 'EmployedQuestion'
  | 'OccupationQ1'
  | 'OccupationQ2'
  | 'SalaryRange'
  | 'IncomeProtectionCoverage'
  | 'UpsellHospitalCash'
  | 'BindingStopIncomeProtection'
  | 'HospitalCashCoverage';

export type LifeCARoute = CommonRoute | GroupRoute | TermRoute | HealthRoute;

/** The Canadian life stack. No route takes parameters. */
export type LifeCARoutes = Record<LifeCARoute, undefined>;

/** Everywhere that a screen of the Canadian life stack can go: for `useFlowNavigation`. */
export type LifeCADestinations = LifeCARoutes & ProductExitRoutes;
