import type { TranslationKey } from '@/config/texts';
import type { StopBlock } from '@/presentation/components/flowPages/StopPage';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAppDispatch } from '@/state/hooks';
import { updateOpenModalProductName } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** The block of a stop page that offers accident cover instead: "Buy Now" closes this flow and opens that one. */
export const useAccidentBlock = (
  title: TranslationKey,
  text: TranslationKey,
  product = 'LIFE_INSURANCE#IA-add',
): StopBlock => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const closeFlow = useCloseFlow();
  const onPress = () => {
    closeFlow();
    dispatch(updateOpenModalProductName(product));
  };
  return {
    title: strings(title),
    text: strings(text),
    link: { label: strings('button:buy_now'), onPress },
  };
};
