import { buildQuery, checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import {
  readAmounts,
  readList,
  readPrices,
  readQuestionnaire,
  readRecord,
} from '@/services/http/replies';
import type { ProviderTags } from '@/domain/eligibility';
import type { HealthInfo, PersonId, PolicyBeneficiary, PolicyInsurer } from '@/domain/people';
import type { QuestionnaireAnswerBlock } from '@/domain/questionnaires';
import {
  americanAccidentPricing,
  application,
  type Application,
  hospitalCashPricing,
  incomeProtectionPricing,
  kidsPricing,
  type LifePricing,
  lifePricing,
  termLifePricing,
} from '@/domain/quoteBodies/life';
import type { PricingRequest } from '@/domain/quotes';
import { store } from '@/state/store';

type Insurers = readonly PolicyInsurer[];

/** For a request that has done its work whatever the reply says. */
const readOptional = <Reply>(body: unknown): Partial<Reply> => readRecord(body) ?? {};

const questions = (url: string) => () => checkedQuery(readQuestionnaire, url);
const price = (url: string, asked: PricingRequest) => checkedQuery(readPrices, url, 'POST', asked);

/** Without an application number the purchase would be refused at its end. */
const readEstimate = (body: unknown) => {
  const reply = body as { applicationNumber: number | string; pricing?: unknown } | undefined;
  const pricing = readPrices(reply?.pricing);
  return reply?.applicationNumber && pricing ? { ...reply, pricing } : undefined;
};

/** The input of the needs calculator. */
type Needs = {
  annual_income: number;
  outstanding_mortgages: number;
  other_debts: number;
  total_asset_value: number;
};
const readCoverage = (body: unknown) =>
  readAmounts(readRecord<{ recommended_coverage?: number }>(body));
const calculateNeeds = (url: string) => (needs: Needs) =>
  checkedQuery(readCoverage, url, 'POST', needs);

/** Some callers know only gender and smoking. */
const addHealthInfo = (url: string, { weight, height, gender, isSmoker }: Partial<HealthInfo>) =>
  checkedQuery(readOptional<{ bmi: number | null }>, url, 'POST', {
    weight,
    height,
    gender,
    is_smoker: isSmoker,
  });

type Beneficiary = Pick<PolicyBeneficiary, 'name' | 'disbursement' | 'email' | 'relationship'>;
const beneficiaryBody = ({ name, disbursement, email, relationship }: Beneficiary) => ({
  name,
  disbursement,
  ...(email && { email }),
  ...(relationship && { relationship }),
});

export const LifeApi = {
  getLifeQuestions: questions(API.GET_QUESTIONS),
  getLifePricing: (asked: LifePricing) => price(API.GET_LIFE_PRICING, lifePricing(asked)),
  addUserHealthInfo: (info: Partial<HealthInfo>) => addHealthInfo(API.ADD_USER_HEALTH_INFO, info),
  addSpouseHealthInfo: (travellerId: PersonId, info: Partial<HealthInfo>) =>
    addHealthInfo(API.ADD_SPOUSE_HEALTH_INFO(travellerId), info),

  getBeneficiaries: (policyId: number) =>
    checkedQuery(readList<PolicyBeneficiary>, API.GET_BENEFICIARY(policyId)),
  addBeneficiary: (policyId: number, beneficiary: Beneficiary) =>
    checkedQuery(
      readOptional<Pick<PolicyBeneficiary, 'id'>>,
      API.ADD_BENEFICIARY(policyId),
      'POST',
      beneficiaryBody(beneficiary),
    ),
  updateBeneficiary: (beneficiary: Beneficiary & Pick<PolicyBeneficiary, 'id'>) =>
    command(API.UPDATE_BENEFICIARY(beneficiary.id), 'PUT', beneficiaryBody(beneficiary)),
  deleteBeneficiary: (id: PolicyBeneficiary['id']) => command(API.DELETE_BENEFICIARY(id), 'DELETE'),

  calculateNeedsAnalysis: calculateNeeds(API.NEEDS_CALCULATOR),
  getTermLifeQuestions: questions(API.GET_TERM_LIFE_QUESTIONS),
  getReplacementPolicyQuestion: questions(API.GET_REPLACEMENT_QUESTION),
  getTermLifeEstimate: (id: PersonId) => price(API.GET_TERM_LIFE_ESTIMATE, termLifePricing({ id })),

  getKidsPricing: (asked: Parameters<typeof kidsPricing>[0]) =>
    price(API.GET_KIDS_PRICING, kidsPricing(asked)),
  getHospitalCashPricing: (insurers: Insurers) =>
    price(API.GET_HOSPITAL_CASH_PRICING, hospitalCashPricing(insurers)),
  getIncomeProtectionPricing: (insurers: Insurers) => {
    const { answers } = store.getState().questionnaire.life.incomeProtection;
    return price(API.GET_INCOME_PROTECTION_PRICING, incomeProtectionPricing({ insurers, answers }));
  },

  getUSLifeInsuranceQuestionsInfo: questions(API.GET_US_LIFE_QUESTIONNAIRES_INFO),
  getUSLifeInsuranceQuestionsHealth1: questions(API.GET_US_LIFE_QUESTIONNAIRES_HEALTH1),
  getUSLifeInsuranceQuestionsHealth2: questions(API.GET_US_LIFE_QUESTIONNAIRES_HEALTH2),
  getUSLifeInsuranceQuestionsSignature1: questions(API.GET_US_LIFE_QUESTIONNAIRES_SIGNATURE1),
  getUSLifeProviderTags: () =>
    checkedQuery(
      readRecord<{ persons?: { tags?: ProviderTags }[] }>,
      API.US_TERM_PROVIDER_TAGS,
      'POST',
    ),
  calculateUSNeedsAnalysis: calculateNeeds(API.NEEDS_US_CALCULATOR),
  getUSTermLifeEstimate: (id: PersonId, questionnaires: QuestionnaireAnswerBlock[]) =>
    checkedQuery(
      readEstimate,
      API.GET_US_TERM_LIFE_ESTIMATE,
      'POST',
      termLifePricing({ id }, questionnaires),
    ),
  /** Lets the insurer look into medical and prescription records. */
  getMibRxAuthorization: (about: Application) =>
    buildQuery<{ transaction_id: string }>(
      API.GET_US_LIFE_MIB_RX_AUTHORIZATION,
      'POST',
      application(about),
    ),
  getMibRxResults: (transaction_id: string | null, application_number: number | string) =>
    buildQuery<{ is_approved: boolean; is_completed: boolean }>(
      API.GET_US_LIFE_MIB_RX_RESULT,
      'POST',
      { application_number, transaction_id },
    ),
  getUSLifePDFApplication: (quoteId: number) =>
    buildQuery<{ url?: string }>(API.GET_US_TERM_PDF_APPLICATION(quoteId)),
  updateQuestionnaire: (questionnaires: QuestionnaireAnswerBlock[], insuredPersonId: number) =>
    command(API.UPDATE_QUESTIONNAIRE(insuredPersonId), 'PUT', { questionnaires }),

  getUSADDQuestionarieReplacement: questions(API.GET_US_ADD_QUESTIONNAIRES_REPLACEMENT),
  getUSADDPricing: (insurers: Insurers) =>
    price(API.GET_US_ADD_PRICING, americanAccidentPricing(insurers)),
};
