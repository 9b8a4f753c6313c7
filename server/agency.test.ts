/*
 * Runs the agency as a real HTTP server on a local port and calls it as an app would. A fresh
 * agency is made before each test and closed after it, so accounts, carts and injected faults
 * don't carry over. `customer` opens an account directly in the server's memory and wraps `send`
 * with that account's token. The tests can therefore drive the API and then compare its replies
 * with what is recorded on the account object. Faults are pushed to `agency.faults` just before
 * the call that they are meant for.
 */
import { once } from 'node:events';
import { request, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { openAccount, signIn } from './accounts';
import { createAgency, type Agency } from './agency';
import { paymentsOf } from './payments';

let agency: Agency;
let api: string;
beforeEach(async () => {
  agency = await createAgency();
  await agency.listen({ port: 0, host: '127.0.0.1' });
  // Port 0 lets the system pick a free port, so the address can be read only once `listen` has
  // resolved.
  api = `http://127.0.0.1:${(agency.server.address() as AddressInfo).port}/api`;
});
afterEach(() => agency.close());

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const send = async (method: Method, path: string, authorization = '', body?: object) => {
  const headers = { authorization, 'content-type': 'application/json' };
  // Without a body, `end(undefined)` sends nothing although the header announces JSON; the
  // agency's own parser accepts that.
  const call = request(api + path, { method, headers }).end(body && JSON.stringify(body));
  // `once` rejects when the request emits `error` before a response, which is how a lost reply
  // becomes a rejected promise.
  const reply: IncomingMessage = (await once(call, 'response'))[0];
  // A 204 has no text, and `JSON.parse('')` would throw, so an empty reply is read as `null`.
  return { status: reply.statusCode, body: JSON.parse((await text(reply)) || 'null') };
};

/**
 * The e-mail address is built from the name, so two customers in one test need different names.
 */
const customer = (name: string) => {
  const account = openAccount(agency.accounts, `${name}@velko.example`, 'a long password', {
    first_name: name,
    last_name: 'Roy',
    birthday: '1985-04-12',
    province: 'ON',
    country: 'CA',
  });
  const authorization = `JWT ${signIn(account)}`;
  const call = (method: Method, path: string, body?: object) =>
    send(method, path, authorization, body);
  const addCard = async (number: string) => {
    const card = { number, exp_month: 12, exp_year: 2040, cvc: '123' };
    const { id: token } = (await call('POST', '/test-cards', card)).body;
    return (await call('POST', '/card', { token })).body.id;
  };
  /** A trip with hospital cash: one policy is paid once, the other every month. */
  const fillCart = async () => {
    const trip = {
      effective_date: '2040-02-01',
      expiry_date: '2040-02-10',
      insured_persons: [{ traveller_id: null, plans: [{ plan_code: 'PL-SBAG-1' }] }],
    };
    const quote = (await call('POST', '/policies/travel/quote/', trip)).body;
    const items = [{ policy_id: quote.id }];
    const cart = (await call('POST', '/user/shopping-cart', { items })).body;
    // Offer 2 for traveller 0 adds hospital cash for the account holder. The call changes the
    // items of the same cart, so `cart.id` stays valid.
    await call('PUT', `/user/shopping-cart/cross-sells/${cart.id}`, {
      cross_sells: [{ traveller_id: 0, cross_sell: { id: 2 } }],
    });
    return { quote: quote.id, cart: cart.id };
  };
  const readCart = async (cart: number) =>
    (await call('GET', `/user/shopping-cart/quote-summary/${cart}`)).body;
  return { account, call, addCard, fillCart, readCart };
};

test('One customer’s data is out of reach for another', async () => {
  const [marie, paul] = [customer('Marie'), customer('Paul')];
  const card = await marie.addCard('4242424242424242');
  const { quote, cart } = await marie.fillCart();
  const bo = { first_name: 'Bo', last_name: 'Roy', birthday: '2015-01-01' };
  const child = (await marie.call('POST', '/travellers', bo)).body.id;

  // The bodies are well formed, so that the outcome depends on whose id it is and not on a
  // malformed request.
  const attempts: [Method, string, object?][] = [
    ['GET', `/user/shopping-cart/quote-summary/${cart}`],
    ['POST', '/user/shopping-cart', { items: [{ policy_id: quote }] }],
    ['POST', `/purchase/shopping-cart/${cart}`, { card }],
    ['GET', `/policies/pdf/en/${quote}`],
    ['POST', `/cancel/${quote}`, { effective: '2040-02-02', reason: 'other' }],
    ['DELETE', `/card/${card}`],
    ['PUT', `/travellers/${child}`, bo],
  ];
  for (const [method, path, body] of attempts) {
    // The path stands in both arrays so that a failing comparison names the route.
    expect([path, (await paul.call(method, path, body)).status]).toEqual([path, 404]);
  }
  // A 404 alone wouldn't show that nothing happened: Paul's list must still be empty and Marie's
  // card must still be there.
  expect((await paul.call('GET', '/travellers')).body).toEqual([]);
  expect(marie.account.records.cards).toHaveLength(1);
});

// `undefined` takes the default of `send`, an empty header. The second case is a 500 that keeps
// its own message, which the error handler grants at that status only to a `Refusal`.
test.each([
  ['no token', undefined, 401, 'Authentication credentials were not provided.'],
  ['an old token', 'JWT old', 500, 'Error decoding signature.'],
])('With %s nobody gets in', async (_, authorization, status, error) => {
  const reply = await send('GET', '/user/', authorization);
  expect(reply).toEqual({ status, body: { velko_errors: [error] } });
});

test('A lost reply comes after the work: the cart is paid, once, with what it had shown', async () => {
  const { account, call, addCard, fillCart, readCart } = customer('Marie');
  const card = await addCard('4242424242424242');
  const { cart } = await fillCart();
  // The total has to be read before paying, because a paid cart no longer has `pricing_details`.
  const shown = (await readCart(cart)).pricing_details.total.value;
  agency.faults.push({ path: '/purchase/*', kind: 'lose' });

  await expect(call('POST', `/purchase/shopping-cart/${cart}`, { card })).rejects.toThrow();

  expect(await readCart(cart)).not.toHaveProperty('pricing_details');
  const paid = paymentsOf(account).map(({ amount }) => amount);
  expect(paid).toHaveLength(2);
  // The amounts are floating-point numbers, so their sum is compared to two decimals and not
  // exactly.
  expect(paid.reduce((sum, amount) => sum + amount, 0)).toBeCloseTo(shown);
});

test('A refused payment leaves its policy in the cart, and only that one is paid next time', async () => {
  const { account, call, addCard, fillCart, readCart } = customer('Marie');
  const [refused, good] = [await addCard('4000000000000002'), await addCard('4242424242424242')];
  const { quote, cart } = await fillCart();
  const buy = async (card: number) =>
    (await call('POST', `/purchase/shopping-cart/${cart}`, { card })).body.fail;

  expect(await buy(refused)).toHaveLength(2);
  expect(paymentsOf(account)).toEqual([]);

  // Nothing here takes this fault out again, yet the last purchase expects no failure: the test
  // relies on a fault being used up by one call.
  agency.faults.push({ path: '/purchase/*', kind: 'refusePayment', provider: 'AIG_CANADA' });
  expect(await buy(good)).toEqual([expect.objectContaining({ error: 'Your card was declined.' })]);
  const { policies, pricing_details } = await readCart(cart);
  expect(policies).toEqual([
    expect.objectContaining({ policy_id: quote, payment_failure: false }),
    expect.objectContaining({ payment_failure: true }),
  ]);

  expect(await buy(good)).toEqual([]);
  // Two payments and not three: the trip isn't charged again. The second amount equals the total
  // read after the partial failure, so that total covered only the refused policy.
  expect(paymentsOf(account)).toHaveLength(2);
  expect(paymentsOf(account)[1]?.amount).toBe(pricing_details.total.value);
});
