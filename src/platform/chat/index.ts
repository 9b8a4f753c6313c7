import type { Chat } from './types';
import { sleep } from '@/domain/sleep';

const kit = (): typeof import('react-native-zendesk-messaging') =>
  require('react-native-zendesk-messaging');

/** Replaces the SDK's error, whose message may contain the key or the token. */
const failedAt = (step: string) => () => {
  throw new Error(`Failed ZD ${step}`);
};

/** A tap on a notification can start the app and ask for the chat while it is still starting. */
let starting = Promise.resolve();

export const chat: Chat = {
  start: (channelKey) => {
    starting = kit().initialize({ channelKey, skipOpenMessaging: true }).catch(failedAt('init'));
    return starting;
  },
  signIn: async (token) => {
    await kit().login(token).catch(failedAt('login'));
  },
  signOut: async () => {
    // A bad line can keep the service from answering. The phone forgets the conversation all the same.
    const answer = kit()
      .logout()
      .catch(() => {});
    await Promise.race([answer, sleep(3000)]);
    kit().reset();
  },
  open: (waiting) =>
    starting
      .then(async () => {
        if (waiting.aborted) return false;
        await kit().openMessagingView();
        return true;
      })
      .catch(() => false),
  close: () =>
    kit()
      .closeMessagingView()
      .catch(() => {}),
  countUnread: () => kit().getUnreadMessageCount(),
  setPushToken: (token) => kit().updatePushNotificationToken(token),
};
