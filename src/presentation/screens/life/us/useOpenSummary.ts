import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { LifeUSDestinations } from '@/presentation/navigation/lifeUSRoutes';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';

/** Returns the last step of a US life product. Await it inside `useSubmit`. */
export const useOpenSummary = () => {
  const { goTo } = useFlowNavigation<LifeUSDestinations>();
  return () => QuoteSummaryInterceptor.executeLifeUSA({ navigate: () => goTo('quote-summary') });
};
