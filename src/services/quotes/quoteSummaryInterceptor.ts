import { keepTravelQuote } from './keepTravelQuote';
import { quoteIntoCart } from './quoteIntoCart';
import { CrossSellService } from '@/services/api/crossSellService';
import { sleep } from '@/domain/sleep';
import { withQuoteIds } from '@/domain/quoteBodies/canadianTravel';
import type { QuoteResponse } from '@/domain/quotes';
import { offersToShow, stillOffered } from '@/domain/travel/crossSells';
import { updateDiscount, updateTravellerList } from '@/state/slices/newPolicy';
import { updateCrossSellList, updateCrossSellPurchaseList } from '@/state/slices/policy';
import { store } from '@/state/store';

/** The `navigation` prop of the calling screen. */
export type Navigator = { navigate: (route: 'quote-summary' | 'CrossSell') => void };

/** The pause gives the server time to bring the new quote into the cart's summary, which is read next. */
const openSummary = async (navigation: Navigator) => {
  await sleep(1500);
  navigation.navigate('quote-summary');
};

const keepCanadianQuote = (quote: QuoteResponse) => {
  const { travellers } = store.getState().newPolicy.travel;
  store.dispatch(updateTravellerList(withQuoteIds(travellers, quote)));
  store.dispatch(updateDiscount(quote.discounts));
  keepTravelQuote(quote);
};

/**
 * Navigates from the last screen of a product to the quote summary. Await these inside `useSubmit`, so that the loading
 * overlay stays until the next screen opens. After a failure the screen stays and a toast says why.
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
      keepCanadianQuote,
    );
    if (!cart) return;
    const offers = await CrossSellService.retrieveCrossSells(cart.id);
    const chosenBefore = store.getState().policy.crossSellPurchase;
    store.dispatch(updateCrossSellList(offers));
    store.dispatch(updateCrossSellPurchaseList(stillOffered(offers, chosenBefore)));
    // A pause for the server, as in `openSummary`.
    await sleep(800);
    navigation.navigate(offersToShow(offers).length > 0 ? 'CrossSell' : 'quote-summary');
  },
};
