import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { genderAndSmokingUS } from '@/presentation/screens/life/shared/genderAndSmoking';
import { applicantQuestions } from '@/presentation/screens/life/us/applicantQuestions';
import { healthQuestions } from '@/presentation/screens/life/us/healthQuestions';

const comingSoon = () =>
  (require('./laterProductStacks') as typeof import('./laterProductStacks')).LaterProductStack;

/** Buying term life or accidental death insurance in the USA. Both start by asking who is insured. */
export const LifeUSStack = createFlowStack<LifeUSRoutes, ProductExitRoutes>({
  LifeInsurers: () =>
    (
      require('@/presentation/screens/life/us/LifeInsurersUS') as typeof import('@/presentation/screens/life/us/LifeInsurersUS')
    ).LifeInsurersUS,
  BindingStop: () =>
    (
      require('@/presentation/screens/life/us/BindingStop') as typeof import('@/presentation/screens/life/us/BindingStop')
    ).BindingStop,
  ContactAgent: () =>
    (
      require('@/presentation/screens/life/us/ContactAgent') as typeof import('@/presentation/screens/life/us/ContactAgent')
    ).ContactAgent,

  // Term life: the estimate
  ...genderAndSmokingUS,
  FitnessQuestion: () =>
    (
      require('@/presentation/screens/life/shared/FitnessQuestion') as typeof import('@/presentation/screens/life/shared/FitnessQuestion')
    ).FitnessQuestionUS,
  TermLifeEstimate: () =>
    (
      require('@/presentation/screens/life/shared/TermLifeEstimate') as typeof import('@/presentation/screens/life/shared/TermLifeEstimate')
    ).TermLifeEstimateUS,

  // Term life: the application
  LetsGetStarted: () =>
    (
      require('@/presentation/screens/life/us/LetsGetStarted') as typeof import('@/presentation/screens/life/us/LetsGetStarted')
    ).LetsGetStarted,
  HealthInfo: () =>
    (
      require('@/presentation/screens/life/us/HealthInfo') as typeof import('@/presentation/screens/life/us/HealthInfo')
    ).HealthInfo,
  ...applicantQuestions,
  ...healthQuestions,

  // Term life: coverage and beneficiaries
  TermLifeCoverage: comingSoon,
  Beneficiary: () =>
    (
      require('@/presentation/screens/life/shared/beneficiaries/Beneficiary') as typeof import('@/presentation/screens/life/shared/beneficiaries/Beneficiary')
    ).BeneficiaryUS,
  BeneficiaryConfirm: () =>
    (
      require('@/presentation/screens/life/us/BeneficiaryConfirmUS') as typeof import('@/presentation/screens/life/us/BeneficiaryConfirmUS')
    ).BeneficiaryConfirmUS,
  CIUpsell: comingSoon,
  ConfirmApplication: comingSoon,

  // Accidental death
  ADDCoverageUS: comingSoon,
  InfoReplacement: comingSoon,
  InfoPolicy: comingSoon,
});
