import { quoteIntoCart } from './quoteIntoCart';
import { CrossSellService } from '@/services/api/crossSellService';
import { sleep } from '@/domain/sleep';
import { withQuoteIds } from '@/domain/quoteBodies/canadianTravel';
import type { QuoteResponse } from '@/domain/quotes';
import {
  updateDiscount,
  updatePolicyRefNumber,
  updateQuoteId,
  updateTaxAmount,
  updateTravellerList,
} from '@/state/slices/newPolicy';
import { updateCrossSellList } from '@/state/slices/policy';
import { store } from '@/state/store';

/** The calling screen's own. */
type Navigator = { navigate: (route: 'quote-summary' | 'CrossSell') => void };

const openSummary = async (navigation: Navigator) => {
  await sleep(1500);
  navigation.navigate('quote-summary');
};

const keepTravelQuote = (quote: QuoteResponse) => {
  const { travellers } = store.getState().newPolicy.travel;
  for (const action of [
    updateTravellerList(withQuoteIds(travellers, quote)),
    updateQuoteId(quote.id),
    updatePolicyRefNumber(quote.reference_number ?? 0),
    updateTaxAmount(quote.tax_amount),
    updateDiscount(quote.discounts),
  ]) {
    store.dispatch(action);
  }
};

/**
 * From the last screen of a product to the quote summary. Screens call these through `useSubmit`: the overlay stays until
 * the next screen opens, and a failure is explained and leaves everything as it was.
 */
export const QuoteSummaryInterceptor = {
  executeLifeUSA: openSummary,
  executeTravelUSA: openSummary,
  executeLifeCanada: openSummary,

  executeTravellCanada: async (navigation: Navigator) => {
    const { flowType, travel } = store.getState().newPolicy;
    // Pandemic cover is in the cart already.
    if (flowType === 'covid-insurance') {
      navigation.navigate('quote-summary');
      return;
    }
    const cart = await quoteIntoCart(
      'canadianTravel',
      { ...travel, flowType },
      travel.quoteId,
      keepTravelQuote,
    );
    if (!cart) return;
    const offers = await CrossSellService.retrieveCrossSells(cart.id);
    store.dispatch(updateCrossSellList(offers));
    await sleep(800);
    navigation.navigate(offers.length > 0 ? 'CrossSell' : 'quote-summary');
  },
};
