/** The last step of US travel and of pandemic cover: quote, fill the cart, open the summary. Call these through `useSubmit`. */
import { keepTravelQuote } from './keepTravelQuote';
import { quoteIntoCart } from './quoteIntoCart';
import { QuoteSummaryInterceptor, type Navigator } from './quoteSummaryInterceptor';
import { dayOf } from '@/domain/quoteBodies/days';
import type { QuoteResponse } from '@/domain/quotes';
import { pandemicInput } from '@/state/rules/pandemic';
import { updateDepartureEndDate, updateDepartureStartDate } from '@/state/slices/newPolicy';
import { store } from '@/state/store';
import { getActiveLanguage } from '@/state/translation';

/** Travel medical cover and trip protection. */
export const quoteUsTrip = async (navigation: Navigator) => {
  const { flowType, travel } = store.getState().newPolicy;
  const input = { ...travel, flowType };
  if (await quoteIntoCart('americanTravel', input, travel.quoteId, keepTravelQuote)) {
    await QuoteSummaryInterceptor.executeTravelUSA(navigation);
  }
};

/** The insurer has the last word on the first and last day of cover. */
const keepPandemicQuote = (quote: QuoteResponse) => {
  keepTravelQuote(quote);
  const { effective_date: start, expiry_date_utc: end } = quote;
  if (start) store.dispatch(updateDepartureStartDate(dayOf(start)));
  if (end) store.dispatch(updateDepartureEndDate(dayOf(end)));
};

export const quotePandemicCover = async (navigation: Navigator) => {
  const state = store.getState();
  const input = pandemicInput(state, getActiveLanguage());
  const { quoteId } = state.newPolicy.travel;
  if (!(await quoteIntoCart('pandemic', input, quoteId, keepPandemicQuote))) return;
  const { executeTravelUSA, executeTravellCanada } = QuoteSummaryInterceptor;
  const openSummary =
    state.settings.countryResidence === 'US' ? executeTravelUSA : executeTravellCanada;
  await openSummary(navigation);
};
