import type { Chat } from './types';

export const chat = {
  start: jest.fn(async () => {}),
  signIn: jest.fn(async () => {}),
  signOut: jest.fn(async () => {}),
  open: jest.fn(async (): Promise<boolean> => true),
  close: jest.fn(async () => {}),
  countUnread: jest.fn(async () => 0),
  setPushToken: jest.fn(),
} satisfies Chat;
