import type { Chat } from './types';

export const chat: Chat = {
  start: async () => {},
  signIn: async () => {},
  open: async () => false,
  countUnread: async () => 0,
  setPushToken: () => {},
};
