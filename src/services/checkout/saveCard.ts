import type { CreditCard } from '@/domain/payments';
import { PaymentService } from '@/services/api/paymentService';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { store } from '@/state/store';

/**
 * Saves the card behind a token on the account, reloads the saved cards and returns the new one. If the reply doesn't name
 * it, that is the only card that wasn't there before; with several, nobody can tell.
 */
export const saveCard = async (token: string) => {
  const { user, payment } = store.getState();
  const { id } = await PaymentService.addCreditCard(token, user);
  const cards = await PaymentService.retriveCreditCard();
  store.dispatch(updatePaymentCreditCards(cards));
  const isNew = (card: CreditCard) =>
    id ? card.id === id : !payment.creditCards.some((known) => known.id === card.id);
  const [card, ...others] = cards.filter(isNew);
  return others.length ? undefined : card;
};
