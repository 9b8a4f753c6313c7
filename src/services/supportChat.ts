import { Platform } from 'react-native';
import { Analytics } from './analytics';
import { AuthService } from './api/authService';
import { showFailure } from './http/httpClient';
import { joinLoadingStep } from './http/loadingStep';
import { getReadingSignal, getSessionSignal } from './http/session';
import { leaveSupportChat, openSupportChat, startSupportChat } from './supportChatSession';
import { sleep } from '@/domain/sleep';
import { chat } from '@/platform/chat';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import {
  holdLoading,
  releaseLoading,
  resetMissedMessagedCount,
  updateMissedMessageCount,
} from '@/state/slices/ui';
import { updateZendeskToken } from '@/state/slices/userAppInfo';
import { store, type AppDispatch } from '@/state/store';

export type ChatMessage = { name: string; text: string };

const attempts = 3;
const pauseBetweenAttempts = 5000;
const pauseBeforeCount = 1000;
/** One tap can be reported twice. */
const shortestTimeBetweenTaps = 500;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Returns undefined for a push message that isn't from the chat. */
const readChatMessage = ({ message }: PushMessage): ChatMessage | undefined => {
  const { name, text, source } = Object(message) as Record<string, unknown>;
  const { type } = Object(source) as Record<string, unknown>;
  return textOf(type).includes('zd') ? { name: textOf(name), text: textOf(text) } : undefined;
};

const signIn = async (dispatch: AppDispatch, token: string, session: AbortSignal) => {
  await startSupportChat();
  await chat.signIn(token);
  if (session.aborted) return leaveSupportChat();
  setTimeout(() => {
    if (!session.aborted) void SupportChat.getUnreadMessageCount(dispatch);
  }, pauseBeforeCount);
};

const signInWithNewToken = async (dispatch: AppDispatch, session: AbortSignal) => {
  const { messaging_token: token } = await AuthService.getZendeskToken();
  dispatch(updateZendeskToken(token ?? null));
  if (token) await signIn(dispatch, token, session);
};

const keepSigningIn = async (dispatch: AppDispatch, session: AbortSignal) => {
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    if (attempt > 1) await sleep(pauseBetweenAttempts);
    if (session.aborted) return;
    try {
      await signInWithNewToken(dispatch, session);
      return;
    } catch {
      // By now the stored token may be the next customer's.
      if (!session.aborted) dispatch(updateZendeskToken(null));
    }
  }
};

let lastTap = -Infinity;

/** Opens the chat window while the customer waits for it, or says that it can't. */
const connect = async (dispatch: AppDispatch, waiting: AbortSignal) => {
  if ((await openSupportChat(waiting)) || waiting.aborted) return;
  // The chat can't start without a connection, and the app may have had none when it started.
  await signInWithNewToken(dispatch, getSessionSignal()).catch(() => {});
  if (!waiting.aborted && !(await openSupportChat(waiting))) showFailure();
};

/** The chat with the agency's agents. No call throws or rejects. */
export const SupportChat = {
  /** Signs the customer in, with a new token from the agency where none is given. */
  init: (dispatch: AppDispatch, token?: string | null) => {
    const session = getSessionSignal();
    if (token) signIn(dispatch, token, session).catch(() => {});
    else void keepSigningIn(dispatch, session);
  },

  /** Shows the loading overlay until the chat is open. Who stops waiting doesn't get it later, over another page. */
  openChat: async (dispatch: AppDispatch) => {
    Analytics.trackEvent('show_live_chat', undefined, true);
    dispatch(resetMissedMessagedCount());
    const waiting = getReadingSignal();
    if (store.getState().ui.isLoading) {
      // A notification was tapped during a purchase, say, whose result mustn't be hidden until the chat has connected.
      await openSupportChat(waiting);
      return;
    }
    dispatch(holdLoading());
    // The customer can leave the chat's own requests like those to the agency.
    joinLoadingStep({});
    const stopped = new Promise((stop) => waiting.addEventListener('abort', stop));
    await Promise.race([connect(dispatch, waiting), stopped]);
    dispatch(releaseLoading());
  },

  getUnreadMessageCount: async (dispatch: AppDispatch) => {
    const session = getSessionSignal();
    try {
      const count = await chat.countUnread();
      if (!session.aborted) dispatch(updateMissedMessageCount(count));
    } catch {
      // The last count stays.
    }
  },

  /** Calls `onMessage` for chat messages that arrive while the app is open. Returns the unsubscribe function. */
  registerNotificationReceivedForeground: (
    onMessage: (message: ChatMessage) => void,
    dispatch: AppDispatch,
  ) =>
    push.onReceived((received) => {
      const message = readChatMessage(received);
      if (message) onMessage(message);
      // On Android a message of the chat may not be readable as one.
      if (message || Platform.OS === 'android') void SupportChat.getUnreadMessageCount(dispatch);
    }),

  /** Opens the chat when the customer taps one of its notifications. Returns the unsubscribe function. */
  registerNotificationReceivedBackground: (dispatch: AppDispatch) =>
    push.onOpened((opened) => {
      const now = Date.now();
      if (now - lastTap < shortestTimeBetweenTaps) return;
      lastTap = now;
      if (readChatMessage(opened)) void SupportChat.openChat(dispatch);
    }),
};
