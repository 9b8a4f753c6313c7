import { chat } from './index';

const mockKit = { logout: jest.fn<Promise<void>, []>(), reset: jest.fn() };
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
