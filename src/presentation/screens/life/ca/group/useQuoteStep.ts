import { useSubmit } from '@/presentation/hooks/useSubmit';
import { useNextOffer } from '@/presentation/screens/life/ca/useNextOffer';
import { quoteGroupCover } from '@/services/life/groupQuote';

/** Returns the handler of Continue: it quotes the chosen amount of a plan, then opens the next offer or the summary. */
export const useQuoteStep = (code: string) => {
  const goOn = useNextOffer();
  return useSubmit(async () => {
    if (await quoteGroupCover(code)) await goOn();
  });
};
