import type { QuoteResponse } from '@/domain/quotes';
import { updatePolicyRefNumber, updateQuoteId, updateTaxAmount } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

/** Stores the id, reference number and tax of a travel or pandemic quote. Pass it to `quoteIntoCart` as `keep`. */
export const keepTravelQuote = (quote: QuoteResponse) => {
  store.dispatch(updateQuoteId(quote.id));
  store.dispatch(updatePolicyRefNumber(quote.reference_number ?? 0));
  store.dispatch(updateTaxAmount(quote.tax_amount));
};
