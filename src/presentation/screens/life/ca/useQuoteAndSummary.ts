import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCADestinations } from '@/presentation/navigation/lifeCARoutes';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';

/** Returns the handler of a product's last Continue: it opens the quote summary once `quote` has filled the cart. */
export const useQuoteAndSummary = (quote: () => Promise<object | undefined>) => {
  const { goTo } = useFlowNavigation<LifeCADestinations>();
  return useSubmit(async () => {
    if (!(await quote())) return;
    await QuoteSummaryInterceptor.executeLifeCanada({ navigate: () => goTo('quote-summary') });
  });
};
