import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { genderAndSmokingUS } from '@/presentation/screens/life/shared/genderAndSmoking';
import { applicantQuestions } from '@/presentation/screens/life/us/applicantQuestions';
import { healthQuestions } from '@/presentation/screens/life/us/healthQuestions';
import { replacementQuestions } from '@/presentation/screens/life/us/accident/replacementQuestions';

/** Buying term life or accidental death insurance in the USA. Both start by asking who is insured. */
export const LifeUSStack = createFlowStack<LifeUSRoutes, ProductExitRoutes>(
  {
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
    TermLifeCoverage: () =>
      (
        require('@/presentation/screens/life/us/TermLifeCoverageUS') as typeof import('@/presentation/screens/life/us/TermLifeCoverageUS')
      ).TermLifeCoverageUS,
    Beneficiary: () =>
      (
        require('@/presentation/screens/life/shared/beneficiaries/Beneficiary') as typeof import('@/presentation/screens/life/shared/beneficiaries/Beneficiary')
      ).BeneficiaryUS,
    BeneficiaryConfirm: () =>
      (
        require('@/presentation/screens/life/us/BeneficiaryConfirmUS') as typeof import('@/presentation/screens/life/us/BeneficiaryConfirmUS')
      ).BeneficiaryConfirmUS,
    CIUpsell: () =>
      (
        require('@/presentation/screens/life/us/CIUpsellUS') as typeof import('@/presentation/screens/life/us/CIUpsellUS')
      ).CIUpsellUS,
    ConfirmApplication: () =>
      (
        require('@/presentation/screens/life/us/ConfirmApplication') as typeof import('@/presentation/screens/life/us/ConfirmApplication')
      ).ConfirmApplication,

    // Accidental death
    ADDCoverageUS: () =>
      (
        require('@/presentation/screens/life/us/accident/ADDCoverageUS') as typeof import('@/presentation/screens/life/us/accident/ADDCoverageUS')
      ).ADDCoverageUS,
    ...replacementQuestions,
  },
  { preloads: ['TermLifeEstimate', 'TermLifeCoverage', 'ADDCoverageUS'] },
);
