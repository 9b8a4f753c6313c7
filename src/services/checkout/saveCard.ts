import { PaymentService } from '@/services/api/paymentService';
import { alert } from '@/platform/alert';
import type { CardToken } from '@/platform/payments/types';
import { updateCardSelectedForPayment, updatePaymentCreditCards } from '@/state/slices/payment';
import { store } from '@/state/store';

/** Puts a new card into the account and chooses it for the purchase. False when the payment service refused it. */
export const saveCard = async (token: CardToken) => {
  if (token.id === undefined) {
    if (token.error) alert.show({ title: token.error });
    return false;
  }
  const card = await PaymentService.addCreditCard(token.id, store.getState().user);
  store.dispatch(updatePaymentCreditCards(await PaymentService.retriveCreditCard()));
  store.dispatch(updateCardSelectedForPayment(card));
  return true;
};
