/*
 * Runs the policy services against the real store, with a mocked `server` answering in place of
 * the network. A test queues replies or holds one back, calls a service, then compares its
 * outcome, the stored state and the requests received. Queued replies are used up in the order of
 * the requests, so they must be queued in the order in which the service asks. The load counters
 * and the map of cancellations under way live in the service module, and `beforeEach` doesn't
 * reset them.
 */
import { server } from './http/fakeServer';
import { HttpClientConfig } from './http/session';
import {
  addPolicyCard,
  changePolicyCard,
  loadPolicies,
  loadPolicyDocument,
  selectPolicy,
  submitCancellation,
} from './policies';
import type { Policy } from '@/domain/policies';
import { sleep } from '@/domain/sleep';
import { updateCancelEffectiveDate, updateCancelReason } from '@/state/slices/policies';
import { forgetCustomer, store } from '@/state/store';

const policy = (id: number, description = ''): Policy => ({
  id,
  reference_number: String(id),
  provider: 'IA',
  description,
});
const stored = () => store.getState().policies;

/** Holds back the reply to the next request until the returned function is called with its body. */
const holdReply = () => {
  let release = (_: { body: unknown }) => {};
  // The executor runs at once, so `release` is the real resolver before the function that calls it
  // is returned.
  const reply = new Promise<{ body: unknown }>((resolve) => (release = resolve));
  server.mockReturnValueOnce(reply);
  return (body: unknown) => release({ body });
};

const prepareCancellation = () => {
  selectPolicy(policy(1));
  store.dispatch(updateCancelEffectiveDate('2030-01-15'));
  store.dispatch(updateCancelReason('not-going'));
};

beforeEach(() => {
  // Forgets the recorded calls but not the queued replies: one that a test leaves unused would
  // answer a request of the next test.
  server.mockClear();
  store.dispatch(forgetCustomer());
});

test('a load is dropped only if a newer one has been kept', async () => {
  const begin = async () => {
    const reply = holdReply();
    // A load sends two requests, the active policies first: the held reply is for those, this one
    // for the expired.
    server.mockReturnValueOnce({ body: [] });
    const load = loadPolicies();
    // Lets the load take its number and use up both replies before the next load queues its own.
    await sleep(0);
    return async (body: unknown) => {
      reply(body);
      return [await load, stored().activePolicies[0]?.id];
    };
  };
  // Awaited in turn, so the loads are numbered in this order, say 1 to 4. Load 1 fails while 4 is
  // the latest, 3 is kept, 2 is then older than the kept one, and 4 replaces it.
  const [odd, late, early, newest] = [await begin(), await begin(), await begin(), await begin()];
  expect(await odd('not a list')).toEqual(['superseded', undefined]);
  expect(await early([policy(2)])).toEqual(['loaded', 2]);
  expect(await late([policy(1)])).toEqual(['superseded', 2]);
  expect(await newest([policy(3)])).toEqual(['loaded', 3]);
});

test('a late load refreshes the policy that is open by then', async () => {
  selectPolicy(policy(1));
  const reply = holdReply();
  const load = loadPolicies();
  selectPolicy(policy(2));
  reply([policy(1, 'new'), policy(2, 'new')]);
  await load;
  expect(stored().policyDetails).toEqual(policy(2, 'new'));
});

test('a date-time in place of a day is the day that it names, in every time zone', async () => {
  // The first is still 14 January in Toronto and the second already 21 January in UTC (07:59:59),
  // so converting either one could shift its day.
  const trip = { departure_date: '2030-01-15T00:00:00Z', expiry_date: '2030-01-20 23:59:59-08:00' };
  selectPolicy(policy(1));
  server.mockReturnValueOnce({ body: [{ ...policy(1), ...trip }] });
  await loadPolicies();
  expect(stored().policyDetails).toMatchObject({
    departure_date: '2030-01-15',
    expiry_date: '2030-01-20',
  });
});

test('a document that can’t be asked for falls back to that policy’s last address', async () => {
  server.mockReturnValueOnce({ body: { url: 'https://agency.example/1.pdf' } });
  await loadPolicyDocument(1);
  server.mockReturnValueOnce('none').mockReturnValueOnce('none');
  expect(await loadPolicyDocument(1)).toBe('https://agency.example/1.pdf');
  expect(await loadPolicyDocument(2)).toBe('');
});

test('a day and a reason are kept for their own policy only', async () => {
  prepareCancellation();
  // Selecting the same id again must not reset the request; only a different id does.
  selectPolicy(policy(1));
  expect(stored()).toMatchObject({ cancelEffectiveDate: '2030-01-15', cancelReason: 'not-going' });
  selectPolicy(policy(2));
  expect(stored()).toMatchObject({ cancelEffectiveDate: '', cancelReason: '' });
});

test('a cancellation is sent once, and a corrected one after it; none without a day', async () => {
  prepareCancellation();
  const reply = holdReply();
  server.mockReturnValueOnce({ body: {} });
  // The second call shares the first one's request. The third waits for its end, and as the latest
  // call it alone learns the outcome.
  const requests = [submitCancellation(), submitCancellation()];
  // The first request still carries the 15th, because day and reason are read before
  // `submitCancellation` first waits.
  store.dispatch(updateCancelEffectiveDate('2030-01-16'));
  requests.push(submitCancellation());
  await sleep(0);
  expect(server).toHaveBeenCalledTimes(1);
  reply({});
  expect(await Promise.all(requests)).toEqual(['superseded', 'superseded', 'accepted']);
  store.dispatch(updateCancelEffectiveDate(''));
  expect(await submitCancellation()).toBe('failed');
  expect(server.mock.calls.map(([{ body }]) => body)).toEqual([
    { effective: '2030-01-15', reason: 'not-going' },
    { effective: '2030-01-16', reason: 'not-going' },
  ]);
});

test.each([
  [{ status: 204 }, 'failed', 'danger'],
  [{ body: { id: 1 } }, 'accepted', 'success'],
] as const)(
  'after %j a cancellation has %s, and so has a change of card',
  async (reply, ...ends) => {
    prepareCancellation();
    // One reply is for the cancellation, the other for the change of card, whose toast is the last
    // one.
    server.mockReturnValueOnce(reply).mockReturnValueOnce(reply);
    const outcome = await submitCancellation();
    await changePolicyCard(1, 2);
    expect([outcome, store.getState().ui.toastStatus]).toEqual(ends);
  },
);

test('a new card pays the policy although the saved cards can’t be read', async () => {
  server.mockImplementation(({ method }) =>
    method === 'POST' ? { body: { id: 5 } } : { status: 500, body: {} },
  );
  await addPolicyCard(1, 'token');
  expect(server.mock.calls.map(([{ method, body }]) => method === 'POST' && body)).toContainEqual({
    card: 5,
  });
  expect(store.getState().ui.toastStatus).toBe('success');
});

test('a corrected cancellation isn’t sent for whoever signs in next', async () => {
  HttpClientConfig.setToken('first');
  prepareCancellation();
  const reply = holdReply();
  void submitCancellation();
  store.dispatch(updateCancelReason('other'));
  const corrected = submitCancellation();
  await sleep(0);
  // Ends the session whose signal the corrected call took at its start. Once the first request is
  // answered, that call finds the signal aborted and sends nothing.
  HttpClientConfig.setToken('next');
  reply({});
  expect(await corrected).toBe('failed');
  expect(server).toHaveBeenCalledTimes(1);
});
