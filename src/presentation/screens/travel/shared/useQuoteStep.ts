import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { Navigator } from '@/services/quotes/quoteSummaryInterceptor';

/** Returns the handler of a Continue button that quotes the purchase and opens what follows. */
export const useQuoteStep = (quote: (navigation: Navigator) => Promise<void>) => {
  const { goTo } = useFlowNavigation<ProductExitRoutes & { CrossSell: undefined }>();
  const submit = useSubmit(() => quote({ navigate: goTo }));
  return () => void submit();
};
