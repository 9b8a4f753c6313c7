import { server } from './fakeServer';
import { HttpClient } from './httpClient';
import { leaveLoadingStep } from './loadingStep';
import { DeleteAccountService } from '@/services/api/deleteAccountService';
import { sleep } from '@/domain/sleep';
import { holdLoading, releaseLoading } from '@/state/slices/ui';
import { store } from '@/state/store';

const prices = () => HttpClient.post('/policies/travel/pricing/quote');
const health = () => HttpClient.post('/user/health-info');
const quote = () => HttpClient.post('/policies/travel/quote/');

test.each([
  ['only reads ends, and sends nothing more', [prices, quote], ['left', 'left'], 1],
  ['quotes goes on to its end', [quote, prices], ['answered', 'answered'], 2],
  ['saves who smokes goes on to its end', [health, prices], ['answered', 'answered'], 2],
  ['has the account deleted goes on', [DeleteAccountService.deleteAccount], ['answered'], 1],
])('a step that %s when the customer stops waiting', async (_, requests, outcomes, sent) => {
  let answer = (_reply: object) => {};
  server.mockClear();
  server.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const step = async () => {
    const results: string[] = [];
    for (const send of requests) {
      // A step may shrug off what fails.
      results.push(
        await send().then(
          () => 'answered',
          () => 'left',
        ),
      );
    }
    return results;
  };
  store.dispatch(holdLoading());
  const end = step();
  await sleep(0);
  leaveLoadingStep();
  await sleep(0);
  answer({ body: {} });
  expect(await end).toEqual(outcomes);
  expect(server).toHaveBeenCalledTimes(sent);

  store.dispatch(releaseLoading());
  store.dispatch(holdLoading());
  await expect(prices()).resolves.toEqual({});
  store.dispatch(releaseLoading());
});
