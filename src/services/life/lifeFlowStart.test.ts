import { makeSpouse } from './lifeFlowStart';
import type { Traveller } from '@/domain/people';
import { sleep } from '@/domain/sleep';
import { server } from '@/services/http/fakeServer';
import { leaveLoadingStep } from '@/services/http/loadingStep';
import { updateSelectedInsurer } from '@/state/slices/newPolicy';
import { holdLoading, releaseLoading } from '@/state/slices/ui';
import { store } from '@/state/store';

test.each([
  ['becomes the spouse', () => {}, 'SPOUSE', 1],
  ['doesn’t, once the customer has stopped waiting', leaveLoadingStep, 'OTHER', 0],
])('a relative %s', async (_, meanwhile, relationship, sent) => {
  const paul = { id: 3, first_name: 'Paul', relationship: 'OTHER' } as Traveller;
  server.mockClear().mockImplementation(() => sleep(10).then(() => ({ body: [paul] })));
  store.dispatch(updateSelectedInsurer(paul));
  store.dispatch(holdLoading());
  const named = makeSpouse(paul);
  await sleep(0);
  meanwhile();
  await named;
  store.dispatch(releaseLoading());
  expect(store.getState().newPolicy.life.selectedInsurer).toMatchObject({ id: 3, relationship });
  expect(server.mock.calls.filter(([{ method }]) => method === 'PUT')).toHaveLength(sent);
});
