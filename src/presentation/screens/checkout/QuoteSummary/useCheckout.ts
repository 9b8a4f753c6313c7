import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSteps } from './useSteps';
import { awaitPaymentSheet } from '@/presentation/components/overlays/FullScreenModal/useDismissal';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { useIsMounted } from '@/presentation/hooks/useIsInFront';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import type { CheckoutRoutes } from '@/presentation/navigation/checkoutRoutes';
import type { Checkout } from '@/domain/checkout/chain';
import { isFinished, type FinishedPurchase } from '@/domain/checkout/finishedPurchase';
import { costOf, hasPaymentFailure, isPartlyPaid } from '@/domain/checkout/quoteSummary';
import { sleep } from '@/domain/sleep';
import {
  buyByCard,
  keepRevenue,
  readCheckout,
  selectDue,
  selectNextAction,
} from '@/services/checkout/checkout';
import { costOfUnread, forgetPurchase, hasUnreadPurchase } from '@/services/checkout/purchases';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetSuccessfulPayment, updateCardSelectedForPayment } from '@/state/slices/payment';
import { resetStackNavigator, updateStackNavigator } from '@/state/slices/ui';
import { store } from '@/state/store';
import { showDanger } from '@/state/toast';
import { useTexts } from '@/state/translation';

const pauseBeforeContent = 800;

/** Reads the cart, leads through the steps before the purchase, and buys. */
export const useCheckout = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const closeModalHandler = useCloseFlow();
  const navigation = useNavigation<NativeStackNavigationProp<CheckoutRoutes, 'quote-summary'>>();
  const { params } = useRoute<RouteProp<CheckoutRoutes, 'quote-summary'>>();
  const cartId = useAppSelector((state) => state.payment.shoppingCart.id);
  const isWalletPaying = useAppSelector((state) => state.payment.successfulPayment);
  const openStep = useSteps();
  /** A purchase was sent, and the cart couldn't tell yet what came of it. */
  const [isUnconfirmed, setUnconfirmed] = useState(false);
  const isMounted = useIsMounted();

  const show = (cart: FinishedPurchase | Checkout) => {
    const wasBuying = hasUnreadPurchase(cartId);
    const costBefore = costOfUnread(cartId) ?? 0;
    // Whoever buys the refused part next ends the same sale.
    if (isFinished(cart) || isPartlyPaid(cart)) keepRevenue(cartId);
    forgetPurchase(cartId);
    setUnconfirmed(false);
    dispatch(updateCardSelectedForPayment(null));
    if (isFinished(cart)) {
      navigation.reset({
        routes: [{ name: 'finished-purchase', params: { ...params, finishedPurchase: cart } }],
      });
      return;
    }
    dispatch(updateStackNavigator(cart));
    const isExplained = hasPaymentFailure(cart) || store.getState().ui.toastActive;
    if (!wasBuying || isExplained) return;
    // What has left the cart's cost may be paid.
    const isLess = costOf(cart) < costBefore;
    showDanger(strings(isLess ? 'quote_summary:p:price_changed' : 'payment:failure'));
  };

  const read = async () => {
    const cart = await readCheckout(cartId);
    if (!isMounted()) return;
    // Without one, the notice stays: nobody can tell yet what came of the purchase.
    if (cart) show(cart);
    await sleep(pauseBeforeContent);
  };

  /** One thing at a time: what is read while something is bought would be out of date. */
  const run = useSubmit((work: () => Promise<void>) => work());
  const submit = (work: () => Promise<void>) =>
    run(work).finally(() => setUnconfirmed(hasUnreadPurchase(cartId)));
  const refresh = () => submit(read);
  const buy = () =>
    submit(async () => {
      const state = store.getState();
      try {
        await buyByCard(selectDue(state), cartId, state.payment.cardSelectedForPayment?.id ?? 0);
      } catch {
        // Whether it was bought after all, only the cart can tell.
      }
      await read();
    });

  const begin = useEffectEvent(async () => {
    // What an earlier visit left may have another price by now.
    dispatch(resetStackNavigator());
    let isRead = false;
    await submit(async () => {
      await read();
      isRead = true;
    });
    // A cart that may be paid stays open, to be read again.
    if (isRead || !isMounted() || hasUnreadPurchase(cartId)) return;
    if (params?.shoppingCart) closeModalHandler();
    else navigation.goBack();
  });
  useEffect(() => {
    void begin();
  }, []);

  const readAfterWallet = useEffectEvent(() => {
    awaitPaymentSheet();
    // Taken up here, so that the next payment is noticed too.
    dispatch(resetSuccessfulPayment());
    void refresh();
  });
  useEffect(() => {
    if (isWalletPaying) readAfterWallet();
  }, [isWalletPaying]);

  return {
    isUnconfirmed,
    refresh: () => void refresh(),
    pressMainButton: () => {
      const next = selectNextAction(store.getState());
      if (next?.does === 'read the cart') void refresh();
      if (next?.does === 'buy') void buy();
      if (next?.does === 'open') openStep(next);
    },
  };
};
