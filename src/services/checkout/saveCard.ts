import { PaymentService } from '@/services/api/paymentService';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { store } from '@/state/store';

/** Saves the card behind a token on the account, reloads the saved cards and returns the new one. */
export const saveCard = async (token: string) => {
  const card = await PaymentService.addCreditCard(token, store.getState().user);
  store.dispatch(updatePaymentCreditCards(await PaymentService.retriveCreditCard()));
  return card;
};
