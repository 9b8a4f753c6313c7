import { nextOffer, type OfferRoute } from '@/domain/life/nextOffer';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { LifeCADestinations } from '@/presentation/navigation/lifeCARoutes';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';
import { selectEligibleProducts } from '@/state/rules/lifePurchase';
import { store } from '@/state/store';

/** The next offer that the insured person may buy, if any. */
export const upcomingOffer = (after?: OfferRoute) => {
  const state = store.getState();
  return nextOffer(state.newPolicy.flowType ?? '', selectEligibleProducts(state), after);
};

/**
 * Returns the step that follows a Canadian life quote: it opens the next offer, or else the quote summary. Await it inside
 * `useSubmit`. An offer's own screen passes its route as `after`.
 */
export const useNextOffer = (after?: OfferRoute) => {
  const { goTo } = useFlowNavigation<LifeCADestinations>();
  return async () => {
    const offer = upcomingOffer(after);
    if (offer) goTo(offer);
    else await QuoteSummaryInterceptor.executeLifeCanada({ navigate: () => goTo('quote-summary') });
  };
};
