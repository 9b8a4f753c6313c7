import { Platform } from 'react-native';
import { buyFor, selectCheckout } from './checkout';
import { hasUnreadPurchase, notePartPaid } from './purchases';
import { PaymentService } from '@/services/api/paymentService';
import { countUnpaid } from '@/domain/checkout/quoteSummary';
import { isStaging } from '@/config/buildSetting';
import { settings } from '@/config/settings';
import { payments } from '@/platform/payments';
import { updateSuccessfulPayment } from '@/state/slices/payment';
import { store } from '@/state/store';
import { showDanger } from '@/state/toast';

const isApplePay = Platform.OS === 'ios';

export const isWalletAvailable = () => payments.wallet.isAvailable(isStaging());

/**
 * The server makes the payments, or prepares them for Apple Pay, which then completes them on the phone, one after the other.
 * Gives how many went through, and how many didn't.
 */
const pay = async (cartId: number, paymentMethodId: string) => {
  const { success } = await PaymentService.purchaseIntentShoppingCart(cartId, paymentMethodId);
  // A payment for several policies can be listed with each of them.
  const secrets = new Set(success?.map(({ client_secret }) => client_secret));
  let paid = 0;
  for (const secret of secrets) {
    if (isApplePay && !(await payments.wallet.confirm(secret, paymentMethodId))) continue;
    paid += 1;
    notePartPaid(cartId);
  }
  return { paid, refused: secrets.size - paid };
};

/**
 * Pays a cart with the phone's wallet. Once the server was asked for the payment, the checkout reads the cart again,
 * whatever the wallet says: it may have paid.
 */
export const payByWallet = async (amount: number) => {
  const { payment, settings: home } = store.getState();
  const cartId = payment.shoppingCart.id;
  const readAgain = () => store.dispatch(updateSuccessfulPayment(true));
  if (hasUnreadPurchase(cartId)) {
    readAgain();
    return;
  }
  const country = home.countryResidence;
  const { paymentMethodId, error } = await payments.wallet.pay({
    amount,
    country,
    currency: country === 'CA' ? 'CAD' : 'USD',
    merchantName: isApplePay ? settings.payee : settings.appleMerchantId,
    isTest: isStaging(),
  });
  if (error) showDanger(error);
  if (!paymentMethodId) return;
  const seen = selectCheckout(store.getState());
  const purchase = buyFor(
    amount,
    cartId,
    () => pay(cartId, paymentMethodId),
    ({ paid, refused }) => {
      // A wallet that says no may have paid all the same.
      if (!paid) return { state: 'lost' };
      const refusals = seen && Math.max(refused, countUnpaid(seen) - paid);
      return { state: refusals === 0 ? 'accepted' : 'partly paid', refusals };
    },
  );
  // The checkout waits for the purchase behind its overlay: what the client tells meanwhile stays in sight.
  readAgain();
  // The client has told why, as far as anybody knows.
  await purchase.catch(() => undefined);
};
