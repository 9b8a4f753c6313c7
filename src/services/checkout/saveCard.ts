import { PaymentService } from '@/services/api/paymentService';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { store } from '@/state/store';

const reloadCards = async () => {
  const cards = await PaymentService.retriveCreditCard();
  store.dispatch(updatePaymentCreditCards(cards));
  return cards;
};

/**
 * Saves the card behind a token on the account and returns its id. If the reply doesn't name it, that is the only card that
 * wasn't there before; with several, nobody can tell.
 */
export const addCard = async (token: string) => {
  const { user, payment } = store.getState();
  const { id } = await PaymentService.addCreditCard(token, user);
  if (id) return id;
  const cards = await reloadCards();
  const [card, ...others] = cards.filter(
    (each) => !payment.creditCards.some((known) => known.id === each.id),
  );
  return others.length ? undefined : card?.id;
};

/** Saves a card, reloads the saved cards and returns the new one, if it is among them. */
export const saveCard = async (token: string) => {
  const id = await addCard(token);
  return (await reloadCards()).find((card) => card.id === id);
};
