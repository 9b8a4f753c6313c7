import { saveCard } from './saveCard';
import { server } from '@/services/http/fakeServer';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { closeToastStatus } from '@/state/slices/ui';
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

test.each([
  ['names it', { id: 2, last4: '4242' }, '4242'],
  ['says nothing', 'OK', undefined],
])('a card whose reply %s is saved although the cards can’t be read', async (_, body, last4) => {
  store.dispatch(closeToastStatus());
  server.mockImplementation(({ method }) => (method === 'POST' ? { body } : { status: 500 }));
  expect((await saveCard('token'))?.last4).toBe(last4);
  expect(store.getState().ui.toastActive).toBe(false);
});
