import { confidential } from '@/presentation/navigation/confidential';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { genderAndSmokingUS } from '@/presentation/screens/life/shared/genderAndSmoking';
import { applicantQuestions } from '@/presentation/screens/life/us/applicantQuestions';
import { healthQuestions } from '@/presentation/screens/life/us/healthQuestions';
import { replacementQuestions } from '@/presentation/screens/life/us/accident/replacementQuestions';
import { FitnessQuestionUS } from '@/presentation/screens/life/shared/FitnessQuestion';
import { TermLifeEstimateUS } from '@/presentation/screens/life/shared/TermLifeEstimate';
import { BeneficiaryUS } from '@/presentation/screens/life/shared/beneficiaries/Beneficiary';
import { BeneficiaryConfirmUS } from '@/presentation/screens/life/us/BeneficiaryConfirmUS';
import { BindingStop } from '@/presentation/screens/life/us/BindingStop';
import { CIUpsellUS } from '@/presentation/screens/life/us/CIUpsellUS';
import { ConfirmApplication } from '@/presentation/screens/life/us/ConfirmApplication';
import { ContactAgent } from '@/presentation/screens/life/us/ContactAgent';
import { HealthInfo } from '@/presentation/screens/life/us/HealthInfo';
import { LetsGetStarted } from '@/presentation/screens/life/us/LetsGetStarted';
import { LifeInsurersUS } from '@/presentation/screens/life/us/LifeInsurersUS';
import { TermLifeCoverageUS } from '@/presentation/screens/life/us/TermLifeCoverageUS';
import { ADDCoverageUS } from '@/presentation/screens/life/us/accident/ADDCoverageUS';

/** Buying term life or accidental death insurance in the USA. Both start by asking who is insured. */
export const LifeUSStack = createFlowStack<LifeUSRoutes, ProductExitRoutes>(
  {
    LifeInsurers: () => LifeInsurersUS,

    // Term life: the estimate
    ...confidential({ ...genderAndSmokingUS, FitnessQuestion: () => FitnessQuestionUS }),
    TermLifeEstimate: () => TermLifeEstimateUS,

    // Term life: the application
    LetsGetStarted: () => LetsGetStarted,
    HealthInfo: () => HealthInfo,
    ...confidential({
      ...applicantQuestions,
      ...healthQuestions,
      BindingStop: () => BindingStop,
      ContactAgent: () => ContactAgent,
    }),

    // Term life: coverage and beneficiaries
    TermLifeCoverage: () => TermLifeCoverageUS,
    Beneficiary: () => BeneficiaryUS,
    BeneficiaryConfirm: () => BeneficiaryConfirmUS,
    CIUpsell: () => CIUpsellUS,
    ConfirmApplication: () => ConfirmApplication,

    // Accidental death
    ADDCoverageUS: () => ADDCoverageUS,
    ...replacementQuestions,
  },
  { preloads: ['TermLifeEstimate', 'TermLifeCoverage', 'ADDCoverageUS'] },
);
