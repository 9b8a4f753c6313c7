import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { chat } from '@/platform/chat';

let leaving = Promise.resolve();

/** Waits for a sign-out that is still under way: it would end the next customer's chat. */
export const startSupportChat = () =>
  leaving.then(() =>
    chat.start(Platform.OS === 'ios' ? settings.chatKeyIos : settings.chatKeyAndroid),
  );

/**
 * Leaves no conversation open for the next customer. The chat remembers its customer between two starts of the app, so
 * it has to run even where nobody has opened it since.
 */
export const leaveSupportChat = () => {
  // Without a chat there is nothing to leave.
  leaving = startSupportChat()
    .then(chat.signOut)
    .catch(() => {});
  return leaving;
};
