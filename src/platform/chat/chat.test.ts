import { chat } from './index';
import { sleep } from '@/domain/sleep';

const mockKit = {
  initialize: () => sleep(5000),
  openMessagingView: jest.fn(async () => {}),
  logout: jest.fn<Promise<void>, []>(),
  reset: jest.fn(),
};
jest.mock('react-native-zendesk-messaging', () => mockKit);

test.each([
  ['answers', () => Promise.resolve()],
  ['refuses', () => Promise.reject(new Error('No connection.'))],
  ['never answers', () => new Promise<void>(() => {})],
])('the phone forgets the conversation when the service %s', async (_, logout) => {
  jest.useFakeTimers();
  mockKit.reset.mockClear();
  mockKit.logout.mockImplementation(logout);
  const left = chat.signOut();
  await jest.advanceTimersByTimeAsync(3000);
  await left;
  expect(mockKit.reset).toHaveBeenCalledTimes(1);
});

test.each([
  ['waits until the chat has started', true],
  ['stops waiting before', false],
])('who %s sees its window: %j', async (_, waits) => {
  jest.useFakeTimers();
  mockKit.openMessagingView.mockClear();
  const waiting = new AbortController();
  void chat.start('key');
  const opened = chat.open(waiting.signal);
  if (!waits) waiting.abort();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await opened).toBe(waits);
  expect(mockKit.openMessagingView).toHaveBeenCalledTimes(Number(waits));
});
