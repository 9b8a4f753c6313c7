import { confidential } from '@/presentation/navigation/confidential';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { healthQuestions } from '@/presentation/screens/life/ca/healthQuestions';
import { genderAndSmokingCA } from '@/presentation/screens/life/shared/genderAndSmoking';
import { workQuestions } from '@/presentation/screens/life/ca/income/workQuestions';
import { schoolQuestion } from '@/presentation/screens/life/ca/kids/schoolQuestion';
import { termQuestions } from '@/presentation/screens/life/ca/term/termQuestions';
import { BeneficiaryConfirm } from '@/presentation/screens/life/ca/BeneficiaryConfirm';
import { LifeInsurers } from '@/presentation/screens/life/ca/LifeInsurers';
import { ADDCoverage } from '@/presentation/screens/life/ca/group/ADDCoverage';
import { CICoverage } from '@/presentation/screens/life/ca/group/CICoverage';
import { LifeCoverage } from '@/presentation/screens/life/ca/group/LifeCoverage';
import { ADDUpsell, CIUpsell, LifeUpsell } from '@/presentation/screens/life/ca/group/offers';
import { IncomeProtectionCoverage } from '@/presentation/screens/life/ca/income/IncomeProtectionCoverage';
import {
  HospitalCashCoverage,
  UpsellHospitalCash,
} from '@/presentation/screens/life/ca/income/hospitalCash';
import { KidsCoverage } from '@/presentation/screens/life/ca/kids/KidsCoverage';
import {
  BindingStopIA,
  BindingStopIncomeProtection,
  BindingStopKids,
  TermLifeBindingStop,
} from '@/presentation/screens/life/ca/stopPages';
import { GetStartedTerm } from '@/presentation/screens/life/ca/term/GetStartedTerm';
import { TermLifeCoverage } from '@/presentation/screens/life/ca/term/TermLifeCoverage';
import { FitnessQuestion } from '@/presentation/screens/life/shared/FitnessQuestion';
import { NeedsAnalysis } from '@/presentation/screens/life/shared/NeedsAnalysis';
import { TermLifeEstimate } from '@/presentation/screens/life/shared/TermLifeEstimate';
import { Beneficiary } from '@/presentation/screens/life/shared/beneficiaries/Beneficiary';
import { NoServiceAreaCA } from '@/presentation/shared/NoServiceAreaCA';

/** Buying life and health insurance in Canada. Every product starts by asking who is insured. */
export const LifeCAStack = createFlowStack<LifeCARoutes, ProductExitRoutes>(
  {
    LifeInsurers: () => LifeInsurers,
    NoServiceAreaCA: () => NoServiceAreaCA,

    // Shared with the US stack
    ...confidential({
      ...genderAndSmokingCA,
      FitnessQuestion: () => FitnessQuestion,
      BindingStop: () => BindingStopIA,
    }),
    NeedsAnalysis: () => NeedsAnalysis,
    TermLifeEstimate: () => TermLifeEstimate,

    // Beneficiaries
    Beneficiary: () => Beneficiary,
    BeneficiaryConfirm: () => BeneficiaryConfirm,

    // Group life, critical illness and accident
    ...confidential(healthQuestions),
    LifeCoverage: () => LifeCoverage,
    CICoverage: () => CICoverage,
    ADDCoverage: () => ADDCoverage,
    LifeUpsell: () => LifeUpsell,
    CIUpsell: () => CIUpsell,
    ADDUpsell: () => ADDUpsell,

    // Term life
    GetStartedTerm: () => GetStartedTerm,
    ...confidential({ ...termQuestions, TermLifeBindingStop: () => TermLifeBindingStop }),
    TermLifeCoverage: () => TermLifeCoverage,

    // Kids, income protection and hospital cash
    KidsCoverage: () => KidsCoverage,
    ...confidential({
      ...schoolQuestion,
      BindingStopKids: () => BindingStopKids,
      ...workQuestions,
      BindingStopIncomeProtection: () => BindingStopIncomeProtection,
    }),
    IncomeProtectionCoverage: () => IncomeProtectionCoverage,
    UpsellHospitalCash: () => UpsellHospitalCash,
    HospitalCashCoverage: () => HospitalCashCoverage,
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
