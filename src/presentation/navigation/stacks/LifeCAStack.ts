import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { healthQuestions } from '@/presentation/screens/life/ca/healthQuestions';
import { genderAndSmokingCA } from '@/presentation/screens/life/shared/genderAndSmoking';
import { workQuestions } from '@/presentation/screens/life/ca/income/workQuestions';
import { schoolQuestion } from '@/presentation/screens/life/ca/kids/schoolQuestion';
import { termQuestions } from '@/presentation/screens/life/ca/term/termQuestions';

/** Buying life and health insurance in Canada. Every product starts by asking who is insured. */
export const LifeCAStack = createFlowStack<LifeCARoutes, ProductExitRoutes>(
  {
    LifeInsurers: () =>
      (
        require('@/presentation/screens/life/ca/LifeInsurers') as typeof import('@/presentation/screens/life/ca/LifeInsurers')
      ).LifeInsurers,
    NoServiceAreaCA: () =>
      (
        require('@/presentation/shared/NoServiceAreaCA') as typeof import('@/presentation/shared/NoServiceAreaCA')
      ).NoServiceAreaCA,
    BindingStop: () =>
      (
        require('@/presentation/screens/life/ca/stopPages') as typeof import('@/presentation/screens/life/ca/stopPages')
      ).BindingStopIA,

    // Shared with the US stack
    ...genderAndSmokingCA,
    FitnessQuestion: () =>
      (
        require('@/presentation/screens/life/shared/FitnessQuestion') as typeof import('@/presentation/screens/life/shared/FitnessQuestion')
      ).FitnessQuestion,
    NeedsAnalysis: () =>
      (
        require('@/presentation/screens/life/shared/NeedsAnalysis') as typeof import('@/presentation/screens/life/shared/NeedsAnalysis')
      ).NeedsAnalysis,
    TermLifeEstimate: () =>
      (
        require('@/presentation/screens/life/shared/TermLifeEstimate') as typeof import('@/presentation/screens/life/shared/TermLifeEstimate')
      ).TermLifeEstimate,

    // Beneficiaries
    Beneficiary: () =>
      (
        require('@/presentation/screens/life/shared/beneficiaries/Beneficiary') as typeof import('@/presentation/screens/life/shared/beneficiaries/Beneficiary')
      ).Beneficiary,
    BeneficiaryConfirm: () =>
      (
        require('@/presentation/screens/life/ca/BeneficiaryConfirm') as typeof import('@/presentation/screens/life/ca/BeneficiaryConfirm')
      ).BeneficiaryConfirm,

    // Group life, critical illness and accident
    ...healthQuestions,
    LifeCoverage: () =>
      (
        require('@/presentation/screens/life/ca/group/LifeCoverage') as typeof import('@/presentation/screens/life/ca/group/LifeCoverage')
      ).LifeCoverage,
    CICoverage: () =>
      (
        require('@/presentation/screens/life/ca/group/CICoverage') as typeof import('@/presentation/screens/life/ca/group/CICoverage')
      ).CICoverage,
    ADDCoverage: () =>
      (
        require('@/presentation/screens/life/ca/group/ADDCoverage') as typeof import('@/presentation/screens/life/ca/group/ADDCoverage')
      ).ADDCoverage,
    LifeUpsell: () =>
      (
        require('@/presentation/screens/life/ca/group/offers') as typeof import('@/presentation/screens/life/ca/group/offers')
      ).LifeUpsell,
    CIUpsell: () =>
      (
        require('@/presentation/screens/life/ca/group/offers') as typeof import('@/presentation/screens/life/ca/group/offers')
      ).CIUpsell,
    ADDUpsell: () =>
      (
        require('@/presentation/screens/life/ca/group/offers') as typeof import('@/presentation/screens/life/ca/group/offers')
      ).ADDUpsell,

    // Term life
    GetStartedTerm: () =>
      (
        require('@/presentation/screens/life/ca/term/GetStartedTerm') as typeof import('@/presentation/screens/life/ca/term/GetStartedTerm')
      ).GetStartedTerm,
    ...termQuestions,
    TermLifeBindingStop: () =>
      (
        require('@/presentation/screens/life/ca/stopPages') as typeof import('@/presentation/screens/life/ca/stopPages')
      ).TermLifeBindingStop,
    TermLifeCoverage: () =>
      (
        require('@/presentation/screens/life/ca/term/TermLifeCoverage') as typeof import('@/presentation/screens/life/ca/term/TermLifeCoverage')
      ).TermLifeCoverage,

    // Kids, income protection and hospital cash
    KidsCoverage: () =>
      (
        require('@/presentation/screens/life/ca/kids/KidsCoverage') as typeof import('@/presentation/screens/life/ca/kids/KidsCoverage')
      ).KidsCoverage,
    ...schoolQuestion,
    BindingStopKids: () =>
      (
        require('@/presentation/screens/life/ca/stopPages') as typeof import('@/presentation/screens/life/ca/stopPages')
      ).BindingStopKids,
    ...workQuestions,
    IncomeProtectionCoverage: () =>
      (
        require('@/presentation/screens/life/ca/income/IncomeProtectionCoverage') as typeof import('@/presentation/screens/life/ca/income/IncomeProtectionCoverage')
      ).IncomeProtectionCoverage,
    UpsellHospitalCash: () =>
      (
        require('@/presentation/screens/life/ca/income/hospitalCash') as typeof import('@/presentation/screens/life/ca/income/hospitalCash')
      ).UpsellHospitalCash,
    BindingStopIncomeProtection: () =>
      (
        require('@/presentation/screens/life/ca/stopPages') as typeof import('@/presentation/screens/life/ca/stopPages')
      ).BindingStopIncomeProtection,
    HospitalCashCoverage: () =>
      (
        require('@/presentation/screens/life/ca/income/hospitalCash') as typeof import('@/presentation/screens/life/ca/income/hospitalCash')
      ).HospitalCashCoverage,
  },
  {
    preloads: [
      'LifeCoverage',
      'CICoverage',
      'ADDCoverage',
      'TermLifeEstimate',
      'TermLifeCoverage',
      'KidsCoverage',
      'IncomeProtectionCoverage',
      'HospitalCashCoverage',
    ],
  },
);
