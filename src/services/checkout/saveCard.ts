import { PaymentService } from '@/services/api/paymentService';
import { readIfPossible } from '@/services/http/httpClient';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { store } from '@/state/store';
import { toCard, type CreditCard } from '@/domain/payments';

const reloadCards = async () => {
  const cards = await PaymentService.retriveCreditCard();
  store.dispatch(updatePaymentCreditCards(cards));
  return cards;
};

/**
 * Saves the card behind a token on the account and returns it. If the reply doesn't name it, that is the only card that
 * wasn't there before; with several, nobody can tell.
 */
export const addCard = async (
  token: string,
  readCards: () => Promise<CreditCard[] | undefined> = reloadCards,
) => {
  const { user, payment } = store.getState();
  const saved = await PaymentService.addCreditCard(token, user);
  if (saved.id) return toCard(saved as CreditCard);
  const cards = (await readCards()) ?? [];
  const [card, ...others] = cards.filter(
    (each) => !payment.creditCards.some((known) => known.id === each.id),
  );
  return others.length ? undefined : card;
};

/** Saves a card, reloads the saved cards and returns the new one. It is saved, whether they can be reloaded or not. */
export const saveCard = async (token: string) => {
  const readCards = () => readIfPossible(reloadCards);
  const card = await addCard(token, readCards);
  const cards = await readCards();
  return cards?.find(({ id }) => id === card?.id) ?? card;
};
