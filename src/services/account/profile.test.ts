import { toggleMarketingEmails } from './preferences';
import { changeMember, changeProfile, saveProfile } from './profile';
import type { Traveller } from '@/domain/people';
import { withHome } from '@/domain/travellers/familyMember';
import { server } from '@/services/http/fakeServer';
import { HttpClientConfig } from '@/services/http/session';
import { updateTravellersOnAccount } from '@/state/slices/travellers';
import { updateSubscribed } from '@/state/slices/user';
import { store } from '@/state/store';

/** The agency with one customer, who has moved since this phone last read the record. */
const play = () => {
  const customer: Record<string, unknown> = { id: 7, city: 'Ottawa', is_subscribed: false };
  server.mockClear().mockImplementation(({ method, body }) => {
    if (method === 'GET') return { body: [{ ...customer }] };
    return { body: Object.assign(customer, body) };
  });
  return customer;
};

test('changes leave the rest of the record, and each other, as they are', async () => {
  const customer = play();
  const changes = [toggleMarketingEmails(), changeProfile({ firstName: 'Marie' })];
  // A record arrives that was read before the press.
  store.dispatch(updateSubscribed(false));
  await Promise.all(changes);
  expect(customer).toMatchObject({ city: 'Ottawa', is_subscribed: true, first_name: 'Marie' });
  expect(store.getState().user.is_subscribed).toBe(true);
});

test('a record that can’t be read isn’t written, and the next change is made', async () => {
  const customer = play();
  server.mockReturnValueOnce('none');
  await expect(changeProfile({ firstName: 'Marie' })).rejects.toThrow('Network Error');
  await changeProfile({ lastName: 'Roy' });
  expect(customer.first_name).toBeUndefined();
  expect(customer.last_name).toBe('Roy');
});

test('a change that waits when the customer leaves isn’t made to the next one’s record', async () => {
  HttpClientConfig.setToken('marie');
  const customer = play();
  void changeProfile({ firstName: 'Marie' }).catch(() => undefined);
  const waiting = changeProfile({ lastName: 'Roy' });
  HttpClientConfig.setToken('luc');
  await expect(waiting).rejects.toThrow('canceled');
  expect(customer).not.toHaveProperty('last_name');
});

test.each([
  ['two presses without a connection', 2, false],
  ['a press whose reply gets lost', 1, true],
])('after %s the switch shows what the agency has', async (_, presses, isOnline) => {
  const customer = play();
  store.dispatch(updateSubscribed(false));
  const answer = server.getMockImplementation()!;
  server.mockImplementation((request) => {
    const reply = isOnline ? answer(request) : 'none';
    return request.method === 'GET' ? reply : 'none';
  });
  await Promise.all(Array.from({ length: presses }, toggleMarketingEmails));
  expect(store.getState().user.is_subscribed).toBe(customer.is_subscribed);
});

/** The same with a family, whose records can't be changed if `isRefused`. */
const playFamily = (isRefused = false) => {
  const family = [
    { id: 1, relationship: 'PARENT', address: '8 Elm Street' },
    { id: 2, relationship: 'SPOUSE', address: '10 Main Street' },
  ];
  const customer = play();
  const answer = server.getMockImplementation()!;
  server.mockImplementation((request) => {
    if (!request.url?.includes('/travellers')) return answer(request);
    if (request.method === 'GET') return { body: family };
    return isRefused ? { status: 500 } : { body: request.body };
  });
  store.dispatch(updateTravellersOnAccount(family as Traveller[]));
  return customer;
};

test.each([
  ['along', false, '25 King Street'],
  ['alone, if the spouse’s record can’t be changed', true, '10 Main Street'],
])('a customer moves %s', async (_, isRefused, home) => {
  playFamily(isRefused);
  await saveProfile({ address: '25 King Street' });
  const { user, travellers } = store.getState();
  expect([user, ...travellers.travellersOnAccount].map(({ address }) => address)).toEqual([
    '25 King Street',
    '8 Elm Street',
    home,
  ]);
});

test('a spouse who is corrected here lives where the customer has moved on another phone', async () => {
  playFamily().address = '77 Lake Road';
  expect(await changeMember(2, withHome)).toMatchObject({ address: '77 Lake Road' });
});
