import type { Connectivity } from './types';

export const connectivity = {
  isConnected: jest.fn(async () => true),
  subscribe: jest.fn(() => () => {}),
} satisfies Connectivity;
