/*
 * Runs `buildQuery` and `HttpClient` against the mocked server and compares what the caller gets,
 * which toast appears and whether the customer stays signed in. Importing `fakeServer` is what
 * replaces the network: it swaps the adapter of axios and of `client` as it loads. The store, the
 * token and the mock's last reply outlive a test, so `beforeEach` resets the first two as far as
 * needed and each test sets its own reply. The last tests check what sign-out cancels and erases,
 * and which hosts get the customer's token.
 */
import { buildQuery, checkedQuery } from './buildQuery';
import { server } from './fakeServer';
import { HttpClient, ensureArray, saved } from './httpClient';
import { readList } from './replies';
import { HttpClientConfig } from './session';
import { logout } from '@/services/account/signOut';
import type { CreditCard } from '@/domain/payments';
import {
  updateAllCreditCards,
  updateCardSelectedForPayment,
  updateInputCard,
  updateShoppingCart,
} from '@/state/slices/payment';
import { updateNewPetName } from '@/state/slices/pet';
import { addUrlPdf } from '@/state/slices/policies';
import { closeToastStatus } from '@/state/slices/ui';
import { updateUserRecord } from '@/state/slices/user';
import { updateGeolocation, updateToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

// The timers are fake because `explain` shows the toast for an expired session a second late. The
// token is set in the store, where `outcome` looks, and in `HttpClientConfig`; a case that signs
// out would otherwise affect the next.
beforeEach(() => {
  jest.useFakeTimers();
  setActiveTranslation('en-CA', {});
  store.dispatch(closeToastStatus());
  store.dispatch(updateToken('marie'));
  HttpClientConfig.setToken('marie');
});
afterEach(() => jest.useRealTimers());

const toast = () => store.getState().ui.toastMessage;

/** What a caller gets, what the customer is told, and whether the customer is still signed in. */
const outcome = async (call: Promise<unknown>) => {
  // A rejection becomes a plain word, so that both ways of sending can be compared as values.
  const result = await call.catch(() => 'rejected');
  const atOnce = toast();
  // Exactly the delay in `explain`. A toast that was there before counts as `atOnce`; one that
  // appears now is marked 'later: '.
  jest.advanceTimersByTime(1000);
  const { token } = store.getState().userAppInfo;
  return [result, atOnce || (toast() && `later: ${toast()}`), token ? 'signed in' : 'signed out'];
};

const wrong = 'Something went wrong';
const expired = 'Error decoding signature.';
const expiredText = 'Session expired, please login again.';

// Each row holds a name, the reply, what `HttpClient` does and what `buildQuery` does. For two
// tagged errors, `HttpClient` shows the first with its tag, while `buildQuery` joins both without
// tags. `HttpClient` signs out only if the expired signature comes first and the status is at
// least 500.
test.each([
  ['a body', { body: [1] }, [[1], ''], [[1], '']],
  ['nothing', { status: 204 }, [{}, ''], [undefined, '']],
  ['a word', { body: '"OK"' }, ['OK', ''], ['OK', '']],
  [
    'several errors',
    { status: 400, body: { velko_errors: ['No date. [date]', 'No name. [name]'] } },
    ['rejected', 'No date. [date]'],
    [undefined, 'No date., No name.'],
  ],
  [
    'an error inside a list',
    { status: 400, body: { velko_errors: [['No date.']] } },
    ['rejected', 'No date.'],
    [undefined, 'No date.'],
  ],
  [
    'an error as one text',
    { status: 400, body: { velko_errors: 'No date.' } },
    ['rejected', 'No date.'],
    [undefined, 'No date.'],
  ],
  [
    'errors by field',
    { status: 400, body: { velko_errors: [{ date: ['No date.'], name: 'No name.' }, null] } },
    ['rejected', 'No date.'],
    [undefined, 'No date., No name.'],
  ],
  [
    'an error in other words',
    { status: 402, body: { error: 'Declined.' } },
    ['rejected', 'Declined.'],
    [undefined, 'Declined.'],
  ],
  [
    'another way to sign in',
    { status: 400, body: { velko_errors: ['Please login using google [error]'] } },
    ['rejected', 'Please login using google [error]'],
    ['login-google', ''],
  ],
  [
    'an expired session',
    { status: 500, body: { velko_errors: [expired, 'More.'] } },
    ['rejected', `later: ${expiredText}`, 'signed out'],
    [undefined, expiredText],
  ],
  [
    'an expired session by another status',
    { status: 401, body: { velko_errors: [expired] } },
    ['rejected', expired],
    [undefined, expiredText],
  ],
  [
    'an expired session as a second error',
    { status: 500, body: { velko_errors: ['Down.', expired] } },
    ['rejected', 'Down.'],
    [undefined, expiredText],
  ],
  ['nothing to be found', { status: 404, body: {} }, ['rejected', wrong], [undefined, '']],
  ['no reason', { status: 502, body: '<html>' }, ['rejected', wrong], [undefined, wrong]],
  ['a page instead of data', { body: '<html>' }, ['rejected', wrong], [undefined, wrong]],
  ['no reply', 'none', ['rejected', ''], [undefined, 'Network request failed']],
] as const)('%s', async (_, reply, [result, text, session = 'signed in'], older) => {
  server.mockReturnValue(reply);
  expect(await outcome(buildQuery('/a'))).toEqual([...older, 'signed in']);
  // Without this, the toast of the first call would count for the second.
  store.dispatch(closeToastStatus());
  expect(await outcome(HttpClient.get('/a'))).toEqual([result, text, session]);
});

test('an empty reply to a request for a list is an empty list', async () => {
  server.mockReturnValue({ status: 204 });
  expect(await outcome(ensureArray(HttpClient.get<unknown[]>('/a')))).toEqual([
    [],
    '',
    'signed in',
  ]);
  // `HttpClient` turns the empty body into {}, which `ensureArray` reads as []. `checkedQuery`
  // hands `readList` undefined instead, and the result must be the same.
  expect(await outcome(checkedQuery(readList, '/a'))).toEqual([[], '', 'signed in']);
});

// The rows hold functions, so that no request starts before the test has set the reply.
test.each([
  ['a list', () => ensureArray(HttpClient.get<unknown[]>('/a'))],
  ['a saved record', () => saved(HttpClient.get<{ id: number }>('/a'))],
])('a reply without %s is a failed call', async (_, call) => {
  server.mockReturnValue({ body: { detail: 'none' } });
  expect(await outcome(call())).toEqual(['rejected', wrong, 'signed in']);
  // Without its reply, a failure counts as a lost connection.
  await expect(call()).rejects.toHaveProperty('response');
});

test.each([
  ['a body', { body: { id: 1 } }],
  ['an expired session', { status: 500, body: { velko_errors: [expired] } }],
])('%s that comes after sign-out reaches nobody', async (_, reply) => {
  // A placeholder until the promise below is made; its constructor runs at once and puts `resolve`
  // here. Both calls wait for that one promise.
  let answer = (_reply: typeof reply) => {};
  server.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const calls = [HttpClient.get('/a'), buildQuery('/a')].map(outcome);
  await Promise.resolve();
  logout();
  // The next customer is signed in before the old reply arrives. Even an expired session in that
  // reply must not sign this one out.
  store.dispatch(updateToken('paul'));
  HttpClientConfig.setToken('paul');
  answer(reply);
  expect(await Promise.all(calls)).toEqual([
    ['rejected', '', 'signed in'],
    [undefined, '', 'signed in'],
  ]);
});

test.each([
  ['/card', 'JWT marie', '/card?device='],
  ['/property/list?property_type=PET', 'JWT marie', '/property/list?property_type=PET&device='],
  ['//elsewhere.example/a', undefined, '//elsewhere.example/a'],
  ['https://elsewhere.example/a', undefined, 'https://elsewhere.example/a'],
])('%s hears of customer and phone only at the agency', async (path, authorization, start) => {
  server.mockReturnValue({});
  await HttpClient.get(path);
  // A `start` that ends in '=' marks the agency's own paths, which get the phone's details
  // appended. Other addresses must stay unchanged and carry no token.
  const about = start.endsWith('=') ? 'Apple:iPhone%2014%20Pro:18.0:3&client=ios:1.0.0:2000' : '';
  expect(server).toHaveBeenLastCalledWith({ method: 'GET', url: start + about, authorization });
});

test('signing out leaves the next customer nothing but the cart', () => {
  const { user } = store.getState();
  const card = { id: 1, last4: 'mine' } as CreditCard;
  // Every value that must vanish contains 'mine' or is the longitude -73. A new kind of customer
  // data is covered here once its action joins this list.
  for (const action of [
    updateUserRecord({ ...user, email: 'mine' }),
    updateAllCreditCards([card]),
    updateCardSelectedForPayment(card),
    updateInputCard('mine'),
    updateNewPetName('mine'),
    addUrlPdf(1, 'mine'),
    updateGeolocation({ latitude: 45, longitude: -73 }),
    updateShoppingCart({ id: 5, items: [] }),
  ]) {
    store.dispatch(action);
  }
  logout();
  const state = store.getState();
  // Searches the whole state as text, so a leftover is found in whichever slice it hides. 'marie'
  // is the token from `beforeEach`.
  expect(JSON.stringify(state)).not.toMatch(/mine|marie|-73/);
  expect(state.payment.shoppingCart.id).toBe(5);
});
