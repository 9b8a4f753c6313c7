import type { Chat } from './types';

const kit = (): typeof import('react-native-zendesk-messaging') =>
  require('react-native-zendesk-messaging');

/** The kit's own words may quote what it was given. */
const failedAt = (step: string) => () => {
  throw new Error(`Failed ZD ${step}`);
};

export const chat: Chat = {
  start: (channelKey) =>
    kit().initialize({ channelKey, skipOpenMessaging: true }).catch(failedAt('init')),
  signIn: async (token) => {
    await kit().login(token).catch(failedAt('login'));
  },
  open: () =>
    kit()
      .openMessagingView()
      .then(() => true)
      .catch(() => false),
  countUnread: () => kit().getUnreadMessageCount(),
  setPushToken: (token) => kit().updatePushNotificationToken(token),
};
