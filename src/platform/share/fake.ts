import type { Share } from './types';

export const share = {
  text: jest.fn(async () => {}),
  document: jest.fn(async (): Promise<boolean> => true),
  removeDocuments: jest.fn(async () => {}),
} satisfies Share;
