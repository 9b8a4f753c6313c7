import { waitForAll } from './lists';

test('Waiting for all goes on after one of them has failed', async () => {
  let isDone = false;
  const slow = new Promise<void>((resolve) => setTimeout(resolve, 10)).then(() => {
    isDone = true;
  });
  await waitForAll([Promise.reject(new Error('failed')), slow]);
  expect(isDone).toBe(true);
});
