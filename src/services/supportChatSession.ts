import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { chat } from '@/platform/chat';
import { storage } from '@/platform/storage';

/** Noted from a sign-out until the chat has ended: without a connection, that must wait for the next start. */
const oldCustomerKey = '@CHAT_OF_OLD_CUSTOMER';

let leaving = Promise.resolve();

const start = () =>
  chat.start(Platform.OS === 'ios' ? settings.chatKeyIos : settings.chatKeyAndroid);

/** The chat remembers its customer between two starts of the app, so it has to run even where nobody has opened it since. */
const leave = async () => {
  await start();
  await chat.signOut();
  storage.remove(oldCustomerKey);
};

/** Starts the chat without the conversation of a customer who has signed out. */
export const startSupportChat = async () => {
  // A sign-out that is still under way would end the next customer's chat.
  await leaving;
  if (storage.read(oldCustomerKey)) await leave();
  await start();
};

/** Leaves no conversation open for the next customer. */
export const leaveSupportChat = () => {
  storage.write(oldCustomerKey, 'yes');
  leaving = leaving.then(leave).catch(() => {});
  return leaving;
};
