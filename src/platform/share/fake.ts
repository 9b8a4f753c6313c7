import type { Share } from './types';

export const share = {
  text: jest.fn(async () => {}),
  document: jest.fn(async () => {}),
} satisfies Share;
