import * as american from './american';
import * as life from './canadianLife';
import { questionnaire, type Questionnaire } from './questions';
import * as travel from './travel';

/** By insurer, under the names that apps ask for. */
export const questionnaires: Record<string, Record<string, Questionnaire>> = {
  TUGO: {
    tugo_mhq: travel.travelHealth,
    post_departure_questions: travel.canadianPostDeparture,
  },
  IMG: { imglobal_post_departure_questions: travel.americanPostDeparture },
  MSH_CANADA: {
    health_2: travel.pandemicHealth('MSH-HCA-2'),
    smoking: travel.smoking('MSH-SCA-1'),
    family_smoking: travel.familySmoking('MSH-SCAF-1'),
  },
  MSH_USA: {
    health_us_2: travel.pandemicHealth('MSH-HUS-2'),
    smoking_us: travel.smoking('MSH-SUS-1'),
    family_smoking_us: travel.familySmoking('MSH-SUSF-1'),
  },
  LLOYDS_VTC: { vtc_health: travel.visitorHealth('VTC-1') },
  LLOYDS_SUPER_VISA: { super_visa_health: travel.visitorHealth('SUPER-VISA-1') },
  IA: {
    health_questions: life.groupHealth,
    life_eligibility: life.groupEligibility,
    // Only has to be confirmed.
    life_notice: questionnaire('IANO', []),
  },
  TEACHERS_LIFE: {
    health: life.termHealth,
    replacement: life.termReplacement,
    eligibility: life.termEligibility,
  },
  AIG_CANADA: { income_protection_1: life.incomeProtection },
  OCCIDENTAL_LIFE: {
    info: american.applicant,
    health_1: american.firstHealth,
    health_2: american.secondHealth,
    signature_1: american.signature,
  },
  AIG_USA: { replacement: american.accidentReplacement },
  MSI: { renter: american.renter },
};
