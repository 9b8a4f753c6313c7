import { Platform } from 'react-native';
import { buyFor } from './checkout';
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

/** The server prepares the payment; Apple Pay then completes it on the phone. */
const pay = async (cartId: number, paymentMethodId: string) => {
  const { success } = await PaymentService.purchaseIntentShoppingCart(cartId, paymentMethodId);
  const [intent] = success ?? [];
  if (intent && isApplePay) await payments.wallet.confirm(intent.client_secret, paymentMethodId);
};

/**
 * Pays a cart with the phone's wallet. Once the server was asked for the payment, only the cart itself can tell whether it
 * is paid, whatever the wallet says: the checkout reads it again.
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
  const purchase = buyFor(amount, cartId, () => pay(cartId, paymentMethodId));
  // The checkout waits for the purchase behind its overlay: what the client tells meanwhile stays in sight.
  readAgain();
  // The client has told why, as far as anybody knows.
  await purchase.catch(() => undefined);
};
