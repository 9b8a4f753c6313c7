import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSteps } from './useSteps';
import { useSubmit } from '../../../components/useSubmit';
import type { CheckoutRoutes } from '../../../navigation/checkoutRoutes';
import { sleep } from '@/domain/sleep';
import {
  buyByCard,
  isFinished,
  readCheckout,
  selectNextAction,
} from '@/services/checkout/checkout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetSuccessfulPayment, updateCardSelectedForPayment } from '@/state/slices/payment';
import { resetStackNavigator, updateStackNavigator } from '@/state/slices/ui';
import { store } from '@/state/store';

const pauseBeforeContent = 800;

/** Reads the cart, leads through the steps before the purchase, and buys. */
export const useCheckout = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<CheckoutRoutes, 'quote-summary'>>();
  const { params } = useRoute<RouteProp<CheckoutRoutes, 'quote-summary'>>();
  const cartId = useAppSelector((state) => state.payment.shoppingCart.id);
  const hasWalletPaid = useAppSelector((state) => state.payment.successfulPayment);
  const openStep = useSteps();

  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const read = async () => {
    const cart = await readCheckout(cartId);
    if (!isShown.current) return;
    dispatch(updateCardSelectedForPayment(null));
    if (isFinished(cart)) {
      navigation.reset({
        routes: [{ name: 'finished-purchase', params: { finishedPurchase: cart } }],
      });
    } else {
      dispatch(updateStackNavigator(cart));
    }
    await sleep(pauseBeforeContent);
  };

  const refresh = useSubmit(async (onRead?: () => void) => {
    await read();
    onRead?.();
  });

  const buy = useSubmit(async () => {
    const card = store.getState().payment.cardSelectedForPayment;
    try {
      await buyByCard(cartId, card?.id ?? 0);
    } catch {
      // Whether it was bought after all, only the cart can tell.
    }
    await read();
  });

  const begin = useEffectEvent(async () => {
    // What an earlier visit left may have another price by now.
    dispatch(resetStackNavigator());
    let isRead = false;
    await refresh(() => {
      isRead = true;
    });
    if (isRead || !isShown.current) return;
    if (params?.shoppingCart) params.closeModalHandler?.();
    else navigation.goBack();
  });
  useEffect(() => {
    void begin();
  }, []);

  const readAfterWallet = useEffectEvent(() => {
    // Taken up here, so that the next payment is noticed too.
    dispatch(resetSuccessfulPayment());
    void refresh();
  });
  useEffect(() => {
    if (hasWalletPaid) readAfterWallet();
  }, [hasWalletPaid]);

  return {
    refresh: () => void refresh(),
    pressMainButton: () => {
      const next = selectNextAction(store.getState());
      if (next?.does === 'read the cart') void refresh();
      if (next?.does === 'buy') void buy();
      if (next?.does === 'open') openStep(next);
    },
  };
};
