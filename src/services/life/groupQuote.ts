import { termAccidentAmount } from '@/domain/life/groupAmounts';
import type { QuoteResponse } from '@/domain/quotes';
import { quoteIntoCart, quotesIntoCart } from '@/services/quotes/quoteIntoCart';
import { saveQuote } from '@/services/quotes/saveQuote';
import {
  keepLifeQuote,
  selectInsuredAnswers,
  selectInsuredPerson,
  selectLifeQuoteId,
} from '@/state/rules/lifePurchase';
import { updateLifeTaxAmount } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

// Each step returns whether the flow may go on. After false a toast has said why not.

const currentPurchase = () => {
  const state = store.getState();
  const { insurers } = state.newPolicy.life;
  const person = selectInsuredPerson(state);
  // During a campaign, only those who chose to answer the health questions have answers to send.
  const areRequired = state.questionnaire.life.isHealthQuesionsRequired;
  const isHealthQuesionsRequired = areRequired || Boolean(person?.isIgnoreCampaignPeriod);
  return {
    quoteId: selectLifeQuoteId(state),
    input: { insurers, isHealthQuesionsRequired, answers: selectInsuredAnswers(state) },
    // The guaranteed amount is sold without a health check, also to who has failed it.
    isUnderwritten: areRequired || Boolean(person?.isHealthCheckPassed),
    chosenAmount: (code: string) =>
      person?.pricing?.find((line) => line.enabled && line.code === code)?.coverage,
  };
};

const keep = (quote: QuoteResponse) => {
  keepLifeQuote(quote);
  store.dispatch(updateLifeTaxAmount(quote.tax_amount ?? 0));
};

/** Quotes the chosen amount of the flow's own plan and puts the quote into the cart. */
export const quoteGroupCover = async (code: string) => {
  const { quoteId, input, isUnderwritten, chosenAmount } = currentPurchase();
  const coverage = chosenAmount(code);
  const cover = { ...input, isHealthQuesionsRequired: isUnderwritten, coverage };
  return Boolean(await quoteIntoCart('life', cover, quoteId, keep));
};

/** Sends every enabled line to the existing quote, and leaves the cart alone. */
export const updateGroupQuote = async () => {
  const { quoteId, input } = currentPurchase();
  if (!quoteId) return true;
  const quote = await saveQuote('lifeUpsell', input, quoteId);
  if (quote) keep(quote);
  return Boolean(quote);
};

/** The same, but also updates the cart. */
export const updateGroupQuoteAndCart = async () => {
  const { quoteId, input } = currentPurchase();
  if (!quoteId) return true;
  return Boolean(await quoteIntoCart('lifeUpsell', input, quoteId, keep));
};

/** Term life has another insurer, so accident cover is a second policy. Adds it to the cart if chosen, else takes it out. */
export const updateAccidentBesideTerm = async () => {
  const { quoteId: termId, input, chosenAmount } = currentPurchase();
  if (!termId) return true;
  const accident = {
    product: 'life' as const,
    input: { ...input, answers: [], coverage: termAccidentAmount },
  };
  const isChosen = chosenAmount('IA_ADD') !== undefined;
  return Boolean(await quotesIntoCart(isChosen ? [termId, accident] : [termId]));
};
