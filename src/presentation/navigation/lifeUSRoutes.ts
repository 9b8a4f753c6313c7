import type { ProductExitRoutes } from './routes';

type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/** `Q1_health_02` to `Q31_health_02`. */
export type HealthQuestionRoute = `Q${Exclude<Digit, 0> | `${1 | 2}${Digit}` | 30 | 31}_health_02`;

type EstimateRoute =
  'Covid19Question' | 'GenderQuestion' | 'SmokingQuestion' | 'FitnessQuestion' | 'TermLifeEstimate';

type ApplicationRoute =
  | 'LetsGetStarted'
  | 'HealthInfo'
  | 'Occupation'
  | 'SalaryRange'
  | 'WereBorn'
  | 'WhichState'
  | 'DoYouDrivesLicense'
  | 'DrivesLicenseNumberWhichState'
  | 'DrivesLicenseNumber'
  | 'ReasonNotHavingDrivesLicense'
  | 'SocialSecurityNumber'
  | 'HaveTermLifeInsurance'
  | 'ReplaceTermLifeInsurance'
  | 'ShareDetailsYourPolicy'
  | HealthQuestionRoute;

type CoverageRoute =
  'TermLifeCoverage' | 'Beneficiary' | 'BeneficiaryConfirm' | 'CIUpsell' | 'ConfirmApplication';

type AccidentRoute = 'ADDCoverageUS' | 'InfoReplacement' | 'InfoPolicy';

export type LifeUSRoute =
  | 'LifeInsurers'
  | 'BindingStop'
  | 'ContactAgent'
  | EstimateRoute
  | ApplicationRoute
  | CoverageRoute
  | AccidentRoute;

/** The US life stack. */
export type LifeUSRoutes = Record<Exclude<LifeUSRoute, 'ConfirmApplication'>, undefined> & {
  /** The callback hears whether the customer signed. */
  ConfirmApplication: { handleConfirmApplicationActive?: (isSigned: boolean) => void } | undefined;
};

/** Everywhere that a screen of the US life stack can go: for `useFlowNavigation`. */
export type LifeUSDestinations = LifeUSRoutes & ProductExitRoutes;
