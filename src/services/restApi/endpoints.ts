import { path } from '../path';

type Id = number | string;

/** Where the agency's server answers the request groups and quotes: one name for each path. */
export const API = {
  ADD_CREDIT_CARD: '/card',
  UPDATE_RECURRING_CARD: (policy: Id) => path`/recurring-payment-method/${policy}`,

  ADD_TRAVELLER: '/travellers',
  EDIT_TRAVELLER: (traveller: Id) => path`/travellers/${traveller}`,
  GET_ACTIVE_COVERAGE: '/user/active-coverages',
  GET_ELIGIBLE_PRODUCT: '/user/product-eligibility',
  ADD_USER_HEALTH_INFO: '/user/health-info',
  ADD_SPOUSE_HEALTH_INFO: (traveller: Id) => path`/travellers/${traveller}/health-info`,

  GET_FILTERED_POLICIES: (status: string, expired: boolean) =>
    path`/policies?policy_status=${status}&expired=${String(expired)}`,
  GET_INSURED_PERSON: (person: Id) => path`/policies/person/${person}`,
  REQUEST_CANCELLATION: (policy: Id) => path`/cancel/${policy}`,
  UPDATE_QUESTIONNAIRE: (person: Id) => path`/policies/person/questionnaire/${person}`,
  ADD_BENEFICIARY: (policy: Id) => path`/policies/life/${policy}/beneficiaries`,
  UPDATE_BENEFICIARY: (beneficiary: Id) => path`/policies/beneficiary/${beneficiary}`,

  GET_PRICING: '/policies/travel/pricing/quote',
  CREATE_QUOTE: '/policies/travel/quote/',
  UPDATE_QUOTE: (quote: Id) => path`/policies/travel/update/${quote}`,
  GET_CA_MHQ: '/provider/questionnaire/TUGO/tugo_mhq',
  GET_CA_PD_QUESTIONS: '/provider/questionnaire/TUGO/post_departure_questions?lang=en',
  GET_US_PD_QUESTIONS: '/provider/questionnaire/IMG/imglobal_post_departure_questions',
  ADD_CA_USER_MHQ_ANSWERS: '/user/questionnaire-answers/TUGO/tugo_mhq',
  ADD_CA_TRAVELLER_MHQ_ANSWERS: (traveller: Id) =>
    path`/travellers/${traveller}/questionnaire-answers/TUGO/tugo_mhq`,
  CONFIRM_ALL_USER_ANSWERS: '/user/confirm-answers',
  CONFIRM_ALL_TRAVELLER_ANSWERS: (traveller: Id) =>
    path`/traveller/confirm-answers?traveller=${traveller}`,

  GET_COVID_QUESTIONS: (insurer: string, questionnaire: string) =>
    path`/provider/questionnaire/${insurer}/${questionnaire}`,
  GET_COVID_PRICING: '/policies/travel/msh/pricing/quote',
  CREATE_COVID_QUOTE: '/policies/travel/msh/quote/',
  UPDATE_COVID_QUOTE: (quote: Id) => path`/policies/travel/msh/update/${quote}`,

  GET_QUESTIONS: '/provider/questionnaire/IA/health_questions',
  GET_ELIGIBILITY_QUESTIONS: '/provider/questionnaire/IA/life_eligibility',
  GET_LIFE_PRICING: '/policies/life/ia/pricing/quote',
  CREATE_LIFE_QUOTE: '/policies/life/ia/quote/',
  UPDATE_LIFE_QUOTE: (quote: Id) => path`/policies/life/ia/update/${quote}`,

  NEEDS_CALCULATOR: '/policies/life/teachers-life/needs-calculator',
  GET_TERM_LIFE_QUESTIONS: '/provider/questionnaire/TEACHERS_LIFE/health',
  GET_REPLACEMENT_QUESTION: '/provider/questionnaire/TEACHERS_LIFE/replacement',
  GET_TERM_LIFE_ESTIMATE: '/policies/life/teachers-life/pricing/quote',
  CREATE_TERM_LIFE_QUOTE: '/policies/life/teachers-life/quote',
  UPDATE_TERM_LIFE_QUOTE: (quote: Id) => path`/policies/life/teachers-life/update/${quote}`,

  GET_KIDS_PRICING: '/policies/life/kids/pricing/quote',
  CREATE_KIDS_QUOTE: '/policies/life/kids/quote/',
  UPDATE_KIDS_QUOTE: (quote: Id) => path`/policies/life/kids/update/${quote}`,

  GET_HOSPITAL_CASH_PRICING: '/policies/life/hospital-cash-ca/pricing/quote',
  CREATE_HOSPITAL_CASH_QUOTE: '/policies/life/hospital-cash-ca/quote/',
  UPDATE_HOSPITAL_CASH_QUOTE: (quote: Id) => path`/policies/life/hospital-cash-ca/update/${quote}`,

  GET_INCOME_PROTECTION_QUESTIONS: '/provider/questionnaire/AIG_CANADA/income_protection_1',
  GET_INCOME_PROTECTION_PRICING: '/policies/life/income-protection-ca/pricing/quote',
  CREATE_INCOME_PROTECTION_QUOTE: '/policies/life/income-protection-ca/quote/',
  UPDATE_INCOME_PROTECTION_QUOTE: (quote: Id) =>
    path`/policies/life/income-protection-ca/update/${quote}`,

  GET_US_LIFE_QUESTIONNAIRES_INFO: '/provider/questionnaire/OCCIDENTAL_LIFE/info',
  GET_US_LIFE_QUESTIONNAIRES_HEALTH1: '/provider/questionnaire/OCCIDENTAL_LIFE/health_1',
  GET_US_LIFE_QUESTIONNAIRES_HEALTH2: '/provider/questionnaire/OCCIDENTAL_LIFE/health_2',
  GET_US_LIFE_QUESTIONNAIRES_SIGNATURE1: '/provider/questionnaire/OCCIDENTAL_LIFE/signature_1',
  US_TERM_PROVIDER_TAGS: '/provider/tags/OCCIDENTAL_LIFE',
  NEEDS_US_CALCULATOR: '/policies/life/occidental-life/needs-calculator',
  GET_US_LIFE_MIB_RX_AUTHORIZATION: '/policies/life/occidental-life/mib-rx-authorization',
  GET_US_LIFE_MIB_RX_RESULT: '/policies/life/occidental-life/mib-rx-results',
  GET_US_TERM_PDF_APPLICATION: (quote: Id) =>
    path`/policies/life/occidental-life/application/${quote}`,
  GET_US_TERM_LIFE_ESTIMATE: '/policies/life/occidental-life/pricing/quote',
  CREATE_US_TERM_LIFE_QUOTE: '/policies/life/occidental-life/quote',
  UPDATE_US_TERM_LIFE_QUOTE: (quote: Id) => path`/policies/life/occidental-life/update/${quote}`,

  GET_US_ADD_QUESTIONNAIRES_REPLACEMENT: '/provider/questionnaire/AIG_USA/replacement',
  GET_US_ADD_PRICING: '/policies/life/add-us/pricing/quote',
  CREATE_US_ADD_QUOTE: '/policies/life/add-us/quote/',
  UPDATE_US_ADD_QUOTE: (quote: Id) => path`/policies/life/add-us/update/${quote}`,
};
