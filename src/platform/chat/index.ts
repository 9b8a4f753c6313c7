import type { Chat } from './types';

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
  signOut: () => kit().logout().catch(failedAt('logout')),
  open: () =>
    starting
      .then(() => kit().openMessagingView())
      .then(() => true)
      .catch(() => false),
  countUnread: () => kit().getUnreadMessageCount(),
  setPushToken: (token) => kit().updatePushNotificationToken(token),
};
