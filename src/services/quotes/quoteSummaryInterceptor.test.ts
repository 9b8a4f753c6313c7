/*
 * Plays the step from a trip's details to the summary, with a real store and a server that answers
 * from `replies`. Each run of `goOn` quotes the trip, puts it into the cart, asks for cross-sells
 * and navigates, depending on what earlier runs have stored. The tests compare the order of
 * requests, the stored quote and cart, and the screen opened. Timers are fake, so a run ends only
 * because `goOn` moves the clock.
 */
import { QuoteSummaryInterceptor } from './quoteSummaryInterceptor';
import { server } from '@/services/http/fakeServer';
import { attribution } from '@/platform/attribution';
import {
  resetNewPolicy,
  updateFlowType,
  updateTaxAmount,
  updateTravellerList,
} from '@/state/slices/newPolicy';
import { resetShoppingCart } from '@/state/slices/payment';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

const line = (name: string) => ({ name, price: 10, enabled: true });
const person = { birthday: '1985-04-12', firstName: 'Marie', lastName: 'Roy', province: 'ON' };

/**
 * The person without a `traveller_id` belongs to traveller 0 and the other to traveller 3. The tax
 * differs between the replies to a new and a changed quote, 3 and 5, and so shows which one was
 * stored.
 */
const quote = (tax_amount: number) => ({
  id: 8,
  reference_number: 'R8',
  tax_amount,
  insured_persons: [
    { id: 80, traveller_id: null, plans: [{ id: 800, plan_code: 'PL-SMED-4' }] },
    { id: 81, traveller_id: 3, plans: [{ id: 810, plan_code: 'PL-SBAG-1' }] },
  ],
});
const offer = { friendly_id: 'CROSS_SELL_IA_ADD', order: 1, provider: 'IA', product: 'add' };

/** What the server answers, by the beginning of the request. */
let replies: Record<string, Awaited<ReturnType<typeof server>>>;
const calls = () => server.mock.calls.map(([{ method, url }]) => `${method} ${url?.split('?')[0]}`);

const navigate = jest.fn();
const goOn = async () => {
  // Each run counts only its own calls. The server's implementation survives this, so it goes on
  // answering.
  jest.clearAllMocks();
  const done = QuoteSummaryInterceptor.executeTravellCanada({ navigate });
  // The failure belongs to the test: it may come while the clock is still being moved.
  done.catch(() => {});
  await jest.advanceTimersByTimeAsync(800);
  return done;
};

beforeEach(() => {
  jest.useFakeTimers();
  replies = {
    'POST /policies/travel/quote/': { body: quote(3) },
    'PUT /policies/travel/update/8': { body: { ...quote(5), insured_persons: undefined } },
    'POST /user/shopping-cart': { body: { id: 9, items: [{ policy_id: 8 }] } },
    'PUT /user/shopping-cart/9': { body: { id: 9, items: [{ policy_id: 8 }] } },
    'GET /user/shopping-cart/cross-sells/9': { body: { available_cross_sells: [offer] } },
  };
  // Looks the reply up at the time of the request, so a test can replace an entry between two
  // runs. A request without an entry gets a 404.
  server.mockImplementation(
    ({ method, url }) => replies[`${method} ${url?.split('?')[0]}`] ?? { status: 404 },
  );
  // The resets come first: `resetNewPolicy` after the other updates would undo the flow type and
  // the travellers.
  for (const action of [
    resetNewPolicy(),
    resetShoppingCart(),
    closeToastStatus(),
    updateFlowType('pre-departure'),
    updateTravellerList([
      { id: 0, ...person, pricing: [line('Emergency Medical Insurance')] },
      { id: 3, ...person, pricing: [line('Baggage')] },
    ]),
  ]) {
    store.dispatch(action);
  }
});
afterEach(() => jest.useRealTimers());

const travel = () => store.getState().newPolicy.travel;
const cart = () => store.getState().payment.shoppingCart;

test('The first time a trip is quoted and put into a new cart; the next time both change', async () => {
  await goOn();
  expect(calls()).toEqual([
    'POST /policies/travel/quote/',
    'POST /user/shopping-cart',
    'GET /user/shopping-cart/cross-sells/9',
  ]);
  expect(travel()).toMatchObject({
    quoteId: 8,
    referenceNumber: 'R8',
    taxAmount: 3,
    travellers: [
      { id: 0, insuredId: 80, pricing: [{ id: 800 }] },
      { id: 3, insuredId: 81, pricing: [{ id: 810 }] },
    ],
  });
  expect(cart().id).toBe(9);
  expect(attribution.trackEvent).toHaveBeenCalledTimes(1);
  expect(navigate.mock.calls).toEqual([['CrossSell']]);

  // Without offers in the reply, the stored ones must become an empty list and the cross-sell
  // screen must be skipped.
  replies['GET /user/shopping-cart/cross-sells/9'] = { body: {} };
  await goOn();
  expect(calls().slice(0, 2)).toEqual([
    'PUT /policies/travel/update/8',
    'PUT /user/shopping-cart/9',
  ]);
  expect(travel().taxAmount).toBe(5);
  expect(store.getState().policy.crossSell).toEqual([]);
  expect(attribution.trackEvent).not.toHaveBeenCalled();
  expect(navigate.mock.calls).toEqual([['quote-summary']]);
});

test.each<[string, Awaited<ReturnType<typeof server>>]>([
  ['a refusal', { status: 400, body: { velko_errors: ['This date has passed. [error]'] } }],
  ['no reply', 'none'],
  ['a gateway’s page', { body: '<html>' }],
])(
  '%s to a changed trip leaves the cart, the price and the screen as they were',
  async (_, reply) => {
    await goOn();
    // Taken after a run that succeeded, so quote 8 and cart 9 exist and the second run is a change
    // to both.
    const before = [travel(), cart()];
    replies['PUT /policies/travel/update/8'] = reply;
    await goOn();
    // The cart request must not follow a quote that failed.
    expect(calls()).toEqual(['PUT /policies/travel/update/8']);
    expect([travel(), cart()]).toEqual(before);
    expect(navigate).not.toHaveBeenCalled();
    expect(store.getState().ui.toastActive).toBe(true);
  },
);

test('After a cart that failed, another try makes one for the same quote', async () => {
  const made = replies['POST /user/shopping-cart'] ?? 'none';
  replies['POST /user/shopping-cart'] = 'none';
  // The quote was stored before the cart failed. The next run therefore updates quote 8, but has
  // no cart id yet and creates the cart.
  await expect(goOn()).rejects.toThrow('Network Error');
  expect(navigate).not.toHaveBeenCalled();

  replies['POST /user/shopping-cart'] = made;
  await goOn();
  expect(calls().slice(0, 2)).toEqual([
    'PUT /policies/travel/update/8',
    'POST /user/shopping-cart',
  ]);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test.each(['POST /policies/travel/quote/', 'POST /user/shopping-cart'])(
  'A reply to %s that comes when the flow is closed changes nothing',
  async (late) => {
    const reply = replies[late] ?? 'none';
    server.mockImplementation(({ method, url }) => {
      const call = `${method} ${url?.split('?')[0]}`;
      if (call === late) {
        // Closes the flow while the request is under way. The tax of 1 is a mark: storing the late
        // quote would overwrite it with 3. When the cart is the late one, quote 8 was already
        // stored, and the reset has to last.
        store.dispatch(resetNewPolicy());
        store.dispatch(updateTaxAmount(1));
      }
      return call === late ? reply : (replies[call] ?? 'none');
    });
    await goOn();
    expect(travel()).toMatchObject({ quoteId: null, taxAmount: 1 });
    expect(cart().id).toBe(0);
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('Pandemic cover is in the cart already', async () => {
  store.dispatch(updateFlowType('covid-insurance'));
  await goOn();
  // No request at all, not even for cross-sells: this flow goes straight to the summary.
  expect(calls()).toEqual([]);
  expect(navigate.mock.calls).toEqual([['quote-summary']]);
});
