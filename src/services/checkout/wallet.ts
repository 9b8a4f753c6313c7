import { Platform } from 'react-native';
import { buyFor } from './checkout';
import type { PurchaseState } from './purchaseNotes';
import { hasUnreadPurchase } from './purchases';
import { PaymentService } from '@/services/api/paymentService';
import { isStaging } from '@/config/buildSetting';
import { settings } from '@/config/settings';
import { payments } from '@/platform/payments';
import { updateSuccessfulPayment } from '@/state/slices/payment';
import { store } from '@/state/store';
import { showDanger } from '@/state/toast';

const isApplePay = Platform.OS === 'ios';

export const isWalletAvailable = () => payments.wallet.isAvailable(isStaging());

/** The server makes the payment, or prepares it for Apple Pay, which then completes it on the phone. */
const pay = async (cartId: number, paymentMethodId: string): Promise<PurchaseState> => {
  const { success } = await PaymentService.purchaseIntentShoppingCart(cartId, paymentMethodId);
  const [intent] = success ?? [];
  const isPaid =
    intent &&
    (!isApplePay || (await payments.wallet.confirm(intent.client_secret, paymentMethodId)));
  // A wallet that says no may have paid all the same.
  return isPaid ? 'partly accepted' : 'lost';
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
  const purchase = buyFor(
    amount,
    cartId,
    () => pay(cartId, paymentMethodId),
    (state) => ({ state }),
  );
  // The checkout waits for the purchase behind its overlay: what the client tells meanwhile stays in sight.
  readAgain();
  // The client has told why, as far as anybody knows.
  await purchase.catch(() => undefined);
};
