import type { QuoteResponse } from '@/domain/quotes';
import { quoteIntoCart } from '@/services/quotes/quoteIntoCart';
import { keepLifeQuote, selectLifeQuoteId } from '@/state/rules/lifePurchase';
import { updateKidsEffectiveDate, updateKidsExpriyDate } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const keep = (quote: QuoteResponse) => {
  keepLifeQuote(quote);
  store.dispatch(updateKidsEffectiveDate(quote.effective_date));
  store.dispatch(updateKidsExpriyDate(quote.expiry_date_utc));
};

/** Quotes the chosen children at the price group they were priced with. Returns the cart, as `quoteIntoCart` does. */
export const quoteKids = () => {
  const state = store.getState();
  const { insurers, siblingsPlan: isFamily, kidsAnswers: answers } = state.newPolicy.life;
  return quoteIntoCart('kids', { insurers, isFamily, answers }, selectLifeQuoteId(state), keep);
};
