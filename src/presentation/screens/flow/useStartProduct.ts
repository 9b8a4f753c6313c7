import { useRef } from 'react';
import { useAnyNavigation } from './useFlowNavigator';
import type { FlowAction, LegacyFlowLink } from '@/domain/productLines';
import { sleep } from '@/domain/sleep';
import { explainSilence, showFailure } from '@/services/http/httpClient';
import { startProduct } from '@/services/flow/startProduct';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** Before the introduction is replaced by a screen that configuration names. */
const pause = 1000;

/** The product that an action names, if it names one. */
export const productOf = ([action]: readonly FlowAction[]) => {
  const { 'provider-id': providerId, 'product-group-id': productGroupId } =
    action?.next_screen?.params ?? {};
  return providerId && productGroupId ? { providerId, productGroupId } : undefined;
};

/**
 * Returns a function that loads a product's settings and opens its first screen, which hides the loading overlay. A
 * product with a stack of its own replaces the current screen. If the settings don't load, the button works again.
 */
export const useStartProduct = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const navigation = useAnyNavigation();
  const isUnderWay = useRef(false);

  return async (
    actions: readonly FlowAction[],
    { legacy, staysOpen }: { legacy?: LegacyFlowLink; staysOpen: boolean },
  ) => {
    const product = productOf(actions);
    if (!product || isUnderWay.current) return;
    isUnderWay.current = true;
    dispatch(closeToastStatus());
    dispatch(updateIsLoading(true));
    try {
      await startProduct(product, legacy);
      const screen = actions[0]?.next_screen?.screen_name;
      if (legacy) {
        navigation.replace(legacy.stackScreenName);
      } else if (screen && staysOpen) {
        navigation.navigate(screen);
      } else if (screen) {
        await sleep(pause);
        navigation.replace(screen);
      } else {
        // A link can open a product that isn't on sale: it has no first screen.
        showFailure(strings('p:unavailable'));
        dispatch(updateIsLoading(false));
      }
    } catch (error) {
      explainSilence(error);
      dispatch(updateIsLoading(false));
    } finally {
      isUnderWay.current = false;
    }
  };
};
