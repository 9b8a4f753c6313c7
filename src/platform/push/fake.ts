import type { Push } from './types';

export const push = {
  requestToken: jest.fn(async (): Promise<string | null> => 'push-token'),
  onReceived: jest.fn(() => () => {}),
  onOpened: jest.fn(() => () => {}),
  showWhileClosed: jest.fn(),
} satisfies Push;
