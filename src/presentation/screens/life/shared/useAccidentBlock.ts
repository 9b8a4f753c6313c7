import type { TranslationKey } from '@/config/texts';
import type { StopBlock } from '@/presentation/components/flowPages/StopPage';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectEligibleProducts } from '@/state/rules/lifePurchase';
import { updateOpenModalProductName } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

const flows = {
  IA_ADD: 'LIFE_INSURANCE#IA-add',
  AIG_US_ADD: 'LIFE_INSURANCE#AIG_USA-add',
} as const;

/**
 * The block of a stop page that offers accident cover instead: "Buy Now" closes this flow and opens that one. There is none
 * for somebody who can't buy it, or has it.
 */
export const useAccidentBlock = (
  title: TranslationKey,
  text: TranslationKey,
  plan: keyof typeof flows = 'IA_ADD',
): StopBlock[] => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const closeFlow = useCloseFlow();
  const eligibleProducts = useAppSelector(selectEligibleProducts);
  // An empty list may only not have loaded.
  if (eligibleProducts.length > 0 && !eligibleProducts.includes(plan)) return [];
  const onPress = () => {
    closeFlow();
    dispatch(updateOpenModalProductName(flows[plan]));
  };
  return [
    {
      title: strings(title),
      text: strings(text),
      link: { label: strings('button:buy_now'), onPress },
    },
  ];
};
