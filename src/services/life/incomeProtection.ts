import { storePrices } from './firstPrices';
import { chosenLineOf, hospitalCashPlan } from '@/domain/life/incomeProtection';
import type { QuoteResponse } from '@/domain/quotes';
import { quoteIntoCart, quotesIntoCart } from '@/services/quotes/quoteIntoCart';
import { RestApi } from '@/services/restApi';
import { keepLifePolicy, keepLifeQuote, selectLifeQuoteId } from '@/state/rules/lifePurchase';
import { generateCALifePolicies } from '@/state/rules/planLines';
import {
  updateLifePolicyRefNumber,
  updateLifeQuoteId,
  updateShoppingCartPolicies,
} from '@/state/slices/newPolicy';
import { store } from '@/state/store';

export const priceIncomeProtection = () => storePrices(RestApi.life.getIncomeProtectionPricing);

/** Puts the hospital cash lines, none of them enabled, before the person's income protection lines. */
export const priceHospitalCashOffer = () =>
  storePrices(RestApi.life.getHospitalCashPricing, async (insurers, reply) =>
    (await generateCALifePolicies(insurers, reply)).map((person, place) => ({
      ...person,
      pricing: [...(person.pricing ?? []), ...(insurers[place]?.pricing ?? [])],
    })),
  );

const keepBothQuotes = (quotes: QuoteResponse[]) => {
  store.dispatch(updateLifeQuoteId(quotes.map(({ id }) => id)));
  store.dispatch(
    updateLifePolicyRefNumber(quotes.flatMap((quote) => quote.reference_number ?? [])),
  );
  store.dispatch(updateShoppingCartPolicies(quotes));
};

/**
 * Makes the cart hold income protection and, if a daily amount is ticked, hospital cash as a second policy. Earlier quotes
 * are updated, also a hospital cash quote that was taken out in between. Returns the cart, as `quotesIntoCart` does.
 */
export const quoteIncomeProtection = () => {
  const state = store.getState();
  const { life, shoppingCartPolicies } = state.newPolicy;
  const { insurers } = life;
  const input = { insurers, answers: state.questionnaire.life.incomeProtection.answers };
  const quoteId = selectLifeQuoteId(state);
  if (!chosenLineOf(insurers[0], hospitalCashPlan)) {
    return quoteIntoCart('incomeProtection', input, quoteId, keepLifePolicy);
  }

  const quotes: QuoteResponse[] = [];
  return quotesIntoCart([
    {
      product: 'incomeProtection',
      input,
      quoteId,
      keep: (quote) => {
        quotes.push(quote);
        keepLifePolicy(quote);
      },
    },
    {
      product: 'hospitalCash',
      input,
      quoteId: shoppingCartPolicies.find(({ description }) => description === 'Hospital Cash')?.id,
      keep: (quote) => keepBothQuotes([...quotes, quote]),
    },
  ]);
};

/** Quotes hospital cash that is bought alone. Returns the cart, as `quoteIntoCart` does. */
export const quoteHospitalCash = () => {
  const state = store.getState();
  const { insurers } = state.newPolicy.life;
  return quoteIntoCart('hospitalCash', { insurers }, selectLifeQuoteId(state), keepLifeQuote);
};
