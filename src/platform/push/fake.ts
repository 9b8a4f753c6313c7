import type { Push } from './types';

export const push = {
  requestToken: jest.fn(async (): Promise<string | null> => 'push-token'),
  onReceived: jest.fn<() => void, Parameters<Push['onReceived']>>(() => () => {}),
  onOpened: jest.fn<() => void, Parameters<Push['onOpened']>>(() => () => {}),
  showWhileClosed: jest.fn(),
} satisfies Push;
