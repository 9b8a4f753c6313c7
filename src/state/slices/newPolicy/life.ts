import { type Amount, chooseCard, slice, sumEnabled, toNumber } from './slice';
import { without } from '@/state/slices/entries';
import type { BeneficiaryInput, PolicyBeneficiary, PolicyInsurer } from '@/domain/people';

const life = slice.at('life');

type PersonId = PolicyInsurer['id'];

export const addInsurerToPolicy = life.on(
  'ADD_INSURER_TO_POLICY',
  ['person'],
  (
    { insurers },
    {
      id,
      birthday,
      firstName,
      lastName,
      province,
      isSpouse,
    }: Omit<PolicyInsurer, 'isIgnoreCampaignPeriod' | 'isHealthCheckPassed'>,
  ) => {
    insurers.push({
      id,
      birthday,
      firstName,
      lastName,
      province,
      isSpouse,
      isIgnoreCampaignPeriod: false,
      isHealthCheckPassed: false,
    });
  },
);
export const removeInsurerFromPolicy = life.on(
  'REMOVE_INSURER_FROM_POLICY',
  ['id'],
  (part, id: PersonId) => {
    part.insurers = without(part.insurers, id);
  },
);
export const updateInsurerList = life.set('UPDATE_INSURER_LIST', 'insurers');

/** Several entries can be the same person. */
const setOnInsurer = <Field extends 'bmi' | 'isHealthCheckPassed' | 'isIgnoreCampaignPeriod'>(
  type: string,
  field: Field,
) =>
  life.on(
    type,
    ['id', field],
    ({ insurers }, id: PersonId, value: NonNullable<PolicyInsurer[Field]>) => {
      for (const person of insurers) if (person.id === id) person[field] = value;
    },
  );
export const addInsurerBmi = setOnInsurer('ADD_INSURER_BMI', 'bmi');
export const updateInsuredPersonHealthCheckPassed = setOnInsurer(
  'UPDATE_INSURER_PASS_HEALTH_CHECK',
  'isHealthCheckPassed',
);
export const updateInsuredPersonIsIgnoreCampaignPeriod = setOnInsurer(
  'UPDATE_INSURER_IGNORE_CAMPAGIGN_PERIOD',
  'isIgnoreCampaignPeriod',
);

export const updateSelectedInsurer = life.set(
  'UPDATE_SELECTED_INSURER',
  'selectedInsurer',
  'insurer',
);
export const updateInsuredPersonId = life.set('UPDATE_INSURED_PERSON_ID', 'insuredPersonId', 'id');
export const updateLifePolicyPlan = life.on(
  'UPDATE_LIFE_POLICY_PLAN',
  ['personId', 'planCode', 'isEnabled'],
  ({ insurers }, personId: PersonId, planCode: string, isEnabled: boolean) => {
    const line = insurers
      .find(({ id }) => id === personId)
      ?.pricing?.find(({ code }) => code === planCode);
    if (line) line.enabled = isEnabled;
  },
);
export const calcLifePolicyTotalCost = life.on('CALC_LIFE_POLICY_TOTAL_COST', [], (part) => {
  part.totalPrice = sumEnabled(part.insurers);
});
export const updateLifePolicyTotalCost = life.set('UPDATE_LIFE_POLICY_TOTAL_COST', 'totalPrice');
const replaceTotalPrice = life.set('RESET_LIFE_POLICY_TOTAL_PRICE', 'totalPrice');
export const resetLifePolicyTotalPrice = () => replaceTotalPrice(0);
export const updateLifeTaxAmount = life.on(
  'UPDATE_LIFE_TAX_AMOUNT',
  ['value'],
  (part, value: Amount) => {
    part.taxAmount = toNumber(value);
  },
);
export const updateLifeQuoteId = life.set('UPDATE_LIFE_QUOTE_ID', 'quoteId', 'value');
export const updateLifePolicyRefNumber = life.set(
  'UPDATE_LIFE_POLICY_REF_NUMBER',
  'referenceNumber',
  'refNumber',
);
export const updateLifePolicy = life.set('UPDATE_LIFE_POLICY', 'policy');
export const addSentOffer = life.on('ADD_SENT_OFFER', ['code'], ({ sentOffers }, code: string) => {
  sentOffers.push(code);
});
/** Forgets the quote and everything that was put on it. */
export const resetLifeQuote = life.reset(
  'RESET_LIFE_QUOTE',
  'quoteId',
  'referenceNumber',
  'insuredPersonId',
  'policy',
  'taxAmount',
  'sentOffers',
  'beneficiaries',
  'areBeneficiariesInDoubt',
);
export const updateLifePolicyPaymentCard = life.on(
  'UPDATE_LIFE_POLICY_PAYMENT_CARD',
  ['card'],
  chooseCard,
);
export const updateProductPurchase = life.set(
  'UPDATE_PRODUCT_PURCHASE',
  'productPurchase',
  'products',
);
export const updateEligibilityAnswer = life.set(
  'UPDATE_ELIGIBILITY_ANSWER',
  'eligibilityAnswer',
  'answer',
);

type NewBeneficiary = Partial<PolicyBeneficiary> &
  Pick<PolicyBeneficiary, 'name' | 'email' | 'relationship'>;

export const addBeneficiariesToPolicy = life.on(
  'ADD_BENEFICIARY_TO_POLICY',
  ['beneficiary'],
  (
    { beneficiaries },
    { id, appId = '', name, email, relationship, disbursement, isSelected = false }: NewBeneficiary,
  ) => {
    beneficiaries.push({
      id: id || '',
      appId,
      name,
      email,
      relationship,
      disbursement: disbursement || 0,
      isSelected,
    });
  },
);
export const updateBeneficiariesList = life.set('UPDATE_BENEFICIARIES_LIST', 'beneficiaries');
export const updateBeneficiariesInDoubt = life.set(
  'UPDATE_BENEFICIARIES_IN_DOUBT',
  'areBeneficiariesInDoubt',
);
export const updateNewBeneficiary = life.on(
  'UPDATE_NEW_BENEFICIARY',
  ['beneficiary'],
  (part, { id, appId, name, email, relationship, isSelected }: NewBeneficiary) => {
    part.newBeneficiary = {
      id: id || '',
      appId,
      fullName: name,
      email,
      relationship,
      isSelected,
    };
  },
);
const noBeneficiary: BeneficiaryInput = { id: '', fullName: '', email: '', relationship: '' };
export const resetNewBeneficiary = life.on('RESET_BENEFICIARY', [], (part) => {
  part.newBeneficiary = noBeneficiary;
});

const newBeneficiary = life.at('newBeneficiary');

export const updateBeneficiaryFullname = newBeneficiary.set(
  'UPDATE_BENEFICIARY_FULLNAME',
  'fullName',
  'fullname',
);
export const updateBeneficiaryEmail = newBeneficiary.set('UPDATE_BENEFICIARY_EMAIL', 'email');
export const updateBeneficiaryRelationship = newBeneficiary.set(
  'UPDATE_BENEFICIARY_RELATIONSHIP',
  'relationship',
);

const needs = life.at('needsAnalysis');

export const updateAnnualIncome = needs.set('UPDATE_ANNUAL_INCOME', 'annualIncome');
export const updateMortgages = needs.set('UPDATE_MORTGAGE', 'mortgages');
export const updateDebts = needs.set('UPDATE_DEBTS', 'debts');
export const updateTotalAssets = needs.set('UPDATE_TOTAL_ASSETS', 'totalAssets');

export const updatedTermLifeEstimated = life.set('UPDATE_TERM_LIFE_ESTIMATE', 'priceEstimate');
export const updateRecommendedTermCoverage = life.set(
  'UPDATE_RECOMMENDED_TERM_COVERAGE',
  'recommendedTermCoverage',
  'value',
);
export const updateSiblingsPlan = life.set('UPDATE_SIBLINGS_PLAN', 'siblingsPlan', 'value');
export const resetSiblingPlan = life.reset('RESET_SIBLING_PLAN', 'siblingsPlan');
export const updateKidsSchoolAnswers = life.set('UPDATE_KIDS_ANSWERS', 'kidsAnswers');
export const updateKidsEffectiveDate = life.set(
  'UPDATE_KIDS_EFFECTIVE_DATE',
  'kidsEffectiveDate',
  'effectiveDate',
);
export const updateKidsExpriyDate = life.set(
  'UPDATE_KIDS_EXPIRY_DATE',
  'kidsExpiryDate',
  'expiryDate',
);
/** A records check belongs to its application: the id goes with it. */
export const updateApplicationNumber = life.on(
  'UPDATE_LIFE_POLICY_APPLICATION_NUMBER',
  ['applicationNumber'],
  (part, applicationNumber: typeof part.applicationNumber) => {
    if (applicationNumber !== part.applicationNumber) part.mibRXtransactionId = null;
    part.applicationNumber = applicationNumber;
  },
);
export const updateMibRXtransactionId = life.set(
  'UPDATE_LIFE_POLICY_MIX_RX_TRANSACTION_ID',
  'mibRXtransactionId',
);
export const updateCheckedApplication = life.set(
  'UPDATE_CHECKED_APPLICATION',
  'checkedApplication',
  'application',
);
export const updateLifeProvider = life.set('UPDATE_PROVIDER', 'provider');
