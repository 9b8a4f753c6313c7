import { enablePlan } from '@/domain/planLines/choice';
import type { PolicyInsurer } from '@/domain/people';
import type { QuoteResponse } from '@/domain/quotes';
import {
  calcLifePolicyTotalCost,
  updateInsuredPersonId,
  updateInsurerList,
  updateLifePolicy,
  updateLifePolicyRefNumber,
  updateLifeQuoteId,
} from '@/state/slices/newPolicy';
import {
  updateSpouseHealthAnswers,
  updateSpouseInfoGender,
  updateSpouseInfoHeight,
  updateSpouseInfoSmoker,
  updateSpouseInfoWeight,
  updateUserHealthAnswers,
  updateUserInfoGender,
  updateUserInfoHeight,
  updateUserInfoSmoker,
  updateUserInfoWeight,
} from '@/state/slices/questionnaire';
import { store, type RootState } from '@/state/store';

const none: string[] = [];

/** The one person that every life product but kids insures. Undefined until chosen, and while the flow closes. */
export const selectInsuredPerson = (state: RootState) => state.newPolicy.life.insurers[0];

/** What the chosen plans cost together. Undefined while nothing with a price is chosen. */
export const selectLifeTotal = (state: RootState) => state.newPolicy.life.totalPrice || undefined;

/** The insured person's answers and health information. */
export const selectInsuredHealth = (state: RootState) =>
  state.questionnaire.life[selectInsuredPerson(state)?.isSpouse ? 'spouseInsurer' : 'userInsurer'];

/** The insured person's answer codes in a Canadian flow. */
export const selectInsuredAnswers = (state: RootState) => {
  const { answers } = selectInsuredHealth(state);
  return Array.isArray(answers) ? answers : none;
};

/** The action that replaces them. */
export const updateInsuredAnswers = (state: RootState, answers: string[]) =>
  selectInsuredPerson(state)?.isSpouse
    ? updateSpouseHealthAnswers(answers)
    : updateUserHealthAnswers(answers);

const holderHealth = {
  gender: updateUserInfoGender,
  isSmoker: updateUserInfoSmoker,
  height: updateUserInfoHeight,
  weight: updateUserInfoWeight,
};
const spouseHealth = {
  gender: updateSpouseInfoGender,
  isSmoker: updateSpouseInfoSmoker,
  height: updateSpouseInfoHeight,
  weight: updateSpouseInfoWeight,
};

/** The action creators for the insured person's health information, by field. */
export const updateInsuredHealth = (state: RootState) =>
  selectInsuredPerson(state)?.isSpouse ? spouseHealth : holderHealth;

/** The codes of the products that the insured person may buy. */
export const selectEligibleProducts = (state: RootState) => {
  const person = selectInsuredPerson(state);
  const record = person?.isSpouse
    ? state.travellers.travellersOnAccount.find(({ id }) => id === person.id)
    : state.user;
  return record?.eligibleProducts ?? none;
};

/** The quote of the flow's own product, if there is one. Where two quotes are kept, it is the first. */
export const selectLifeQuoteId = (state: RootState) =>
  [state.newPolicy.life.quoteId].flat()[0] ?? null;

/** Stores the insured people with their plan lines, and the total of the enabled lines. */
export const keepLifeLines = (insurers: PolicyInsurer[]) => {
  store.dispatch(updateInsurerList(insurers));
  store.dispatch(calcLifePolicyTotalCost());
};

/** Enables one amount of a plan for the insured person and disables its others; null disables them all. */
export const chooseLifeAmount = (code: string, coverage: number | null) => {
  const person = selectInsuredPerson(store.getState());
  if (!person?.pricing) return;
  const pricing = enablePlan(person.pricing, code, coverage, coverage !== null);
  keepLifeLines([{ ...person, pricing }]);
};

/** Stores what later steps need of a life quote: the `keep` of `quoteIntoCart`. */
export const keepLifeQuote = (quote: QuoteResponse) => {
  store.dispatch(updateLifeQuoteId(quote.id));
  store.dispatch(updateInsuredPersonId(quote.insured_persons?.[0]?.id ?? ''));
  store.dispatch(updateLifePolicyRefNumber(quote.reference_number));
};

/** The same with the whole reply, which the later steps of term life read. */
export const keepLifePolicy = (quote: QuoteResponse) => {
  keepLifeQuote(quote);
  store.dispatch(updateLifePolicy(quote));
};
