import type { Chat } from './types';

export const chat: Chat = {
  start: async () => {},
  signIn: async () => {},
  signOut: async () => {},
  open: async () => false,
  close: async () => {},
  countUnread: async () => 0,
  setPushToken: () => {},
};
