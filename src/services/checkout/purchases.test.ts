import { server } from '../fakeServer';
import { buyByCard, isFinished, readCheckout } from './checkout';
import { payByWallet } from './wallet';
import { payments } from '@/platform/payments';
import { updateShoppingCart, resetSuccessfulPayment } from '@/state/slices/payment';
import { store } from '@/state/store';

const open = { policies: [{ policy_id: 1 }], pricing_details: { total: { value: 50 } } };
const paid = { policies: [{ policy_id: 1 }] };
const refusal = { status: 402, body: { velko_errors: ['Your card was declined.'] } };

type Reply = Awaited<ReturnType<typeof server>>;

let cart = 0;
let purchases = 0;
/** The server answers a purchase so, and learns of the payment after this many readings, or never. */
const prepare = (reply: Reply, readingsUntilPaid = Infinity) => {
  cart += 1;
  purchases = 0;
  let readings = 0;
  store.dispatch(updateShoppingCart({ id: cart, items: [] }));
  store.dispatch(resetSuccessfulPayment());
  server.mockImplementation(({ method }) => {
    if (method === 'POST') {
      purchases += 1;
      return reply;
    }
    readings += 1;
    return { body: readings > readingsUntilPaid ? paid : open };
  });
};

const read = async () => {
  const reading = readCheckout(cart);
  await jest.advanceTimersByTimeAsync(60_000);
  return isFinished(await reading) ? 'paid' : 'open';
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Reply, number, string]>([
  ['is refused', refusal, Infinity, 'open'],
  ['is charged after the line broke', 'none', 3, 'paid'],
  ['is charged after a gateway gave up', { status: 504, body: '<html>' }, 3, 'paid'],
  ['never arrived', 'none', Infinity, 'open'],
])('a purchase that %s is sent once until its cart is read', async (_, reply, paidAfter, seen) => {
  prepare(reply, paidAfter);
  await buyByCard(cart, 7).catch(() => undefined);
  await buyByCard(cart, 7);
  expect(purchases).toBe(1);
  expect(await read()).toBe(seen);
  await buyByCard(cart, 7).catch(() => undefined);
  expect(purchases).toBe(2);
});

const intent = { body: { success: [{ client_secret: 'secret' }] } };

test.each<[string, Reply, boolean, string]>([
  ['pays', intent, true, 'paid'],
  ['says that it was cancelled after it paid', intent, false, 'paid'],
  ['loses the line after it paid', 'none', false, 'paid'],
])('the cart tells the truth when a wallet %s', async (_, reply, isConfirmed, seen) => {
  prepare(reply, 2);
  payments.wallet.confirm = jest.fn(async () => isConfirmed);
  await payByWallet(50);
  expect(store.getState().payment.successfulPayment).toBe(true);
  await payByWallet(50);
  expect(purchases).toBe(1);
  expect(await read()).toBe(seen);
});

test('a wallet that is put away leaves the cart as it was', async () => {
  prepare(intent);
  jest.mocked(payments.wallet.pay).mockResolvedValueOnce({});
  await payByWallet(50);
  expect(purchases).toBe(0);
  expect(store.getState().payment.successfulPayment).toBe(false);
});
