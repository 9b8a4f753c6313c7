import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { chat } from '@/platform/chat';

export const startSupportChat = () =>
  chat.start(Platform.OS === 'ios' ? settings.chatKeyIos : settings.chatKeyAndroid);

/**
 * Leaves no conversation open for the next customer. The chat remembers its customer between two starts of the app, so
 * it has to run even where nobody has opened it since.
 */
export const leaveSupportChat = async () => {
  try {
    await startSupportChat();
    await chat.signOut();
  } catch {
    // Without a chat there is nothing to leave.
  }
};
