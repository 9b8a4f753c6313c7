import { loads, renewAccount } from './accountLoads';
import { sleep } from '@/domain/sleep';
import { server } from '@/services/http/fakeServer';
import { updateShoppingCart } from '@/state/slices/payment';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';
import { updateSubscribed } from '@/state/slices/user';
import { updateToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

const balance = () => store.getState().user.creditBalance;

beforeEach(() => {
  server.mockReset();
  store.dispatch(updateToken('marie'));
  store.dispatch(closeToastStatus());
  store.dispatch(updateSubscribed(false));
});

test.each([
  ['a lost connection', 'none' as const, 'marie'],
  ['a closed agency', { status: 503 }, 'marie'],
  ['an odd reply', { body: 'odd' }, 'marie'],
  [
    'an expired session',
    { status: 500, body: { velko_errors: ['Error decoding signature.'] } },
    null,
  ],
])('The account is renewed without a word about %s', async (_, reply, token) => {
  server.mockReturnValue(reply);
  renewAccount();
  await sleep(0);
  expect(server).toHaveBeenCalledTimes(4);
  expect(store.getState().ui.toastActive).toBe(false);
  expect(store.getState().userAppInfo.token).toBe(token);
});

test('What is being bought or saved keeps its account', () => {
  for (const [begin, end] of [
    [updateShoppingCart({ id: 9, items: [] }), updateShoppingCart({ id: 0, items: [] })],
    [updateIsLoading(true), updateIsLoading(false)],
  ] as const) {
    store.dispatch(begin);
    renewAccount();
    store.dispatch(end);
  }
  expect(server).not.toHaveBeenCalled();
});

test.each([
  ['in turn', [0, 1]],
  ['the newest first', [1, 0]],
])('Of two readings that are answered %s, the newest counts', async (_, order) => {
  const answers: (() => void)[] = [];
  server.mockImplementation(
    () =>
      new Promise((resolve) => {
        const credit_balance = answers.length + 1;
        answers.push(() => resolve({ body: [{ id: 7, credit_balance }] }));
      }),
  );
  const readings = [loads.user(), loads.user()];
  await sleep(0);
  for (const place of order) {
    answers[place]!();
    await readings[place];
  }
  expect(balance()).toBe(2);

  // What the customer changes meanwhile stays, also where it has been on the screen before. The rest is asked for again.
  store.dispatch(updateSubscribed(true));
  renewAccount();
  await sleep(0);
  store.dispatch(updateSubscribed(true));
  answers.slice(2).forEach((answer) => answer());
  await sleep(0);
  expect([balance(), store.getState().user.is_subscribed]).toEqual([2, true]);
  const again = answers.slice(6);
  expect(again).toHaveLength(4);
  again.forEach((answer) => answer());
  await sleep(0);
  expect(balance()).toBe(7);
});
