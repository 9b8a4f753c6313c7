import { useNextOffer } from './useNextOffer';
import { useSubmit } from '@/presentation/hooks/useSubmit';

/** Returns the handler of a Continue that quotes. The flow goes on only if `quote` gives a result, such as the cart. */
export const useQuoteAndGoOn = (quote: () => Promise<unknown>) => {
  const goOn = useNextOffer();
  return useSubmit(async () => {
    if (await quote()) await goOn();
  });
};
