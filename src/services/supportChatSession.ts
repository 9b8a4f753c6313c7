import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { chat } from '@/platform/chat';
import { storage } from '@/platform/storage';

/** Noted from a sign-out until the chat has ended: without a connection, that must wait for the next start. */
const oldCustomerKey = '@CHAT_OF_OLD_CUSTOMER';

let leaving = Promise.resolve();
/** How many sign-outs are under way. */
let leavings = 0;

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
  // A sign-out that is still under way would end the next customer's chat. Without one the chat starts at once: a tapped
  // notification that starts the app asks for it in the same moment.
  if (leavings > 0) await leaving;
  if (storage.read(oldCustomerKey)) await leave();
  await start();
};

/** Leaves no conversation open for the next customer. */
export const leaveSupportChat = async () => {
  storage.write(oldCustomerKey, 'yes');
  leavings += 1;
  leaving = leaving.then(leave).catch(() => {});
  await leaving;
  leavings -= 1;
};

/** False where the chat can't open, or would still show the conversation of a customer who has signed out. */
export const openSupportChat = async (waiting: AbortSignal) =>
  !storage.read(oldCustomerKey) && chat.open(waiting);
