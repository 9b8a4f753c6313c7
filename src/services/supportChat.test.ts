import { Platform } from 'react-native';
import { server } from './http/fakeServer';
import { leaveLoadingStep } from './http/loadingStep';
import { HttpClientConfig } from './http/session';
import { logout } from './account/signOut';
import { SupportChat } from './supportChat';
import { sleep } from '@/domain/sleep';
import { chat } from '@/platform/chat/fake';
import { push } from '@/platform/push/fake';
import {
  closeToastStatus,
  holdLoading,
  releaseLoading,
  updateMissedMessageCount,
} from '@/state/slices/ui';
import { updateZendeskToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

const { dispatch } = store;
const chatToken = () => store.getState().userAppInfo.zendeskToken;
const unread = () => store.getState().ui.missedMessageCount;
const after = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  HttpClientConfig.setToken('marie');
  dispatch(updateZendeskToken(null));
  dispatch(updateMissedMessageCount(0));
  server.mockReturnValue({ body: { messaging_token: 'chat-1' } });
  chat.countUnread.mockResolvedValue(4);
});
afterEach(() => jest.restoreAllMocks());

test('signs in with a new token, and a second later knows what is unread', async () => {
  SupportChat.init(dispatch);
  await after(999);
  expect([chatToken(), chat.signIn.mock.calls, unread()]).toEqual(['chat-1', [['chat-1']], 0]);
  await after(1);
  expect(unread()).toBe(4);
});

test.each([
  ['the agency refuses', { status: 400 }, 3, 0],
  ['the chat refuses', { body: { messaging_token: 'chat-1' } }, 3, 3],
  ['there is no token', { body: {} }, 1, 0],
])('when %s, the chat stays signed out', async (_, reply, requests, signIns) => {
  server.mockReturnValue(reply);
  chat.signIn.mockRejectedValue(new Error('no'));
  SupportChat.init(dispatch);
  await after(9_999);
  expect(server).toHaveBeenCalledTimes(Math.min(requests, 2));
  await after(60_000);
  expect(server).toHaveBeenCalledTimes(requests);
  expect(chat.signIn).toHaveBeenCalledTimes(signIns);
  expect(chatToken()).toBeNull();
  chat.signIn.mockReset();
});

test('a known token is used as it is', async () => {
  SupportChat.init(dispatch, 'chat-0');
  await after(1000);
  expect(server).not.toHaveBeenCalled();
  expect([chat.signIn.mock.calls, unread()]).toEqual([[['chat-0']], 4]);
});

test('a token that comes after sign-out is dropped', async () => {
  server.mockImplementation(async () => {
    logout();
    HttpClientConfig.setToken('paul');
    dispatch(updateZendeskToken('chat-of-paul'));
    return { body: { messaging_token: 'chat-of-marie' } };
  });
  SupportChat.init(dispatch);
  await after(60_000);
  expect(server).toHaveBeenCalledTimes(1);
  expect([chatToken(), chat.signIn.mock.calls]).toEqual(['chat-of-paul', []]);
  expect(chat.signOut).toHaveBeenCalledTimes(1);
});

test('a customer who leaves while the chat signs in is signed out there too', async () => {
  chat.signIn.mockImplementationOnce(async () => {
    logout();
    await sleep(10);
    chat.signOut.mockClear();
  });
  SupportChat.init(dispatch, 'chat-0');
  await after(1000);
  expect(chat.signOut).toHaveBeenCalled();
});

test('a conversation that was left without a connection is closed before the next customer’s chat', async () => {
  chat.start.mockRejectedValueOnce(new Error('No connection.'));
  logout();
  await after(0);
  expect(chat.signOut).not.toHaveBeenCalled();

  HttpClientConfig.setToken('paul');
  SupportChat.init(dispatch, 'chat-of-paul');
  await after(1000);
  SupportChat.init(dispatch, 'chat-of-paul');
  await after(1000);
  expect(chat.signOut).toHaveBeenCalledTimes(1);
  const [signedOut, signedIn] = [chat.signOut, chat.signIn].map(
    ({ mock }) => mock.invocationCallOrder[0],
  );
  expect(signedOut).toBeLessThan(Number(signedIn));
});

test('a tap on the chat never shows the conversation of the customer before', async () => {
  let customer = 'marie';
  chat.signOut.mockImplementationOnce(async () => {
    await sleep(3000);
    customer = 'nobody';
  });
  chat.signIn.mockImplementationOnce(async () => void (customer = 'paul'));
  const shown: string[] = [];
  chat.open.mockImplementation(async () => shown.push(customer) > 0);
  logout();
  HttpClientConfig.setToken('paul');
  void SupportChat.openChat(dispatch);
  await after(3000);
  expect(shown).toEqual(['paul']);
  chat.open.mockReset().mockResolvedValue(true);
});

test('a notification that starts the app opens the chat without another sign-in', async () => {
  chat.open.mockImplementation(async () => chat.start.mock.calls.length > 0);
  SupportChat.init(dispatch, 'chat-0');
  void SupportChat.openChat(dispatch);
  await after(0);
  expect([chat.open.mock.calls.length, server.mock.calls.length]).toEqual([1, 0]);
  chat.open.mockReset().mockResolvedValue(true);
});

test.each([
  ['has its connection back', true, ''],
  ['still has none', false, 'Something went wrong'],
])('who %s opens a chat that could not start with the app', async (_, canStart, message) => {
  dispatch(closeToastStatus());
  chat.open.mockImplementation(async () => canStart && chat.signIn.mock.calls.length > 0);
  void SupportChat.openChat(dispatch);
  void SupportChat.openChat(dispatch);
  await after(0);
  expect(chat.signIn).toHaveBeenCalledWith('chat-1');
  // Once for each tap, and one window.
  expect(chat.open).toHaveBeenCalledTimes(3);
  expect(store.getState().ui.toastMessage).toBe(message);
  chat.open.mockReset().mockResolvedValue(true);
});

test('who stops waiting for the chat doesn’t get it later', async () => {
  const isLoading = () => store.getState().ui.isLoading;
  chat.open.mockResolvedValueOnce(false);
  chat.signIn.mockImplementationOnce(() => sleep(12_000));
  void SupportChat.openChat(dispatch);
  await after(11_000);
  expect(isLoading()).toBe(true);
  leaveLoadingStep();
  await after(0);
  expect(isLoading()).toBe(false);
  await after(2000);
  expect(chat.open).toHaveBeenCalledTimes(1);
});

test('a purchase during which the chat was asked for shows its result', async () => {
  chat.open.mockResolvedValueOnce(false);
  chat.signIn.mockImplementationOnce(() => sleep(12_000));
  dispatch(holdLoading());
  void SupportChat.openChat(dispatch);
  await after(0);
  dispatch(releaseLoading());
  expect(store.getState().ui.isLoading).toBe(false);
});

const fromChat = { message: { name: 'Anna', text: 'Hello', source: { type: 'zd:agent' } } };
const fromOthers = { message: { name: 'Shop', text: 'Sale', source: { type: 'campaign' } } };

test.each([
  ['ios', 'a chat message', fromChat, [[{ name: 'Anna', text: 'Hello' }]], 4],
  ['ios', 'another message', fromOthers, [], 0],
  ['ios', 'a message that can’t be read', { message: null }, [], 0],
  ['android', 'a chat message', fromChat, [[{ name: 'Anna', text: 'Hello' }]], 4],
  ['android', 'another message', fromOthers, [], 4],
  ['android', 'a message that can’t be read', {}, [], 4],
] as const)('%s: %s arrives while the app is open', async (system, _, message, shown, count) => {
  jest.replaceProperty(Platform, 'OS', system);
  const show = jest.fn();
  SupportChat.registerNotificationReceivedForeground(show, dispatch);
  push.onReceived.mock.lastCall?.[0](message);
  await after(0);
  expect([show.mock.calls, unread()]).toEqual([shown, count]);
});

test('a tapped chat message opens the chat once, however often it is reported', () => {
  SupportChat.registerNotificationReceivedBackground(dispatch);
  const tap = push.onOpened.mock.lastCall?.[0];
  dispatch(updateMissedMessageCount(4));
  tap?.(fromChat);
  expect(unread()).toBe(0);
  jest.advanceTimersByTime(300);
  tap?.(fromChat);
  expect(chat.open).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(600);
  tap?.(fromOthers);
  expect(chat.open).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(600);
  tap?.(fromChat);
  expect(chat.open).toHaveBeenCalledTimes(2);
});
