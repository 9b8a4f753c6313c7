import { saveCard } from './saveCard';
import { server } from '@/services/http/fakeServer';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { store } from '@/state/store';
import { toCard, type CreditCard } from '@/domain/payments';

const cards = [1, 2, 3].map((id) => toCard({ id } as CreditCard));

test.each([
  ['names it', { id: 2 }, 1, 2],
  ['says nothing', 'OK', 2, 3],
  ['says nothing, and another is new too', 'OK', 1, undefined],
])('the new card is found where the reply %s', async (_, body, known, id) => {
  store.dispatch(updatePaymentCreditCards(cards.slice(0, known)));
  server.mockImplementation(({ method }) => ({ body: method === 'POST' ? body : cards }));
  expect((await saveCard('token'))?.id).toBe(id);
  expect(store.getState().payment.creditCards).toEqual(cards);
});
