import type { Push } from './types';

export const push = {
  requestToken: jest.fn(async (): Promise<string | null> => 'push-token'),
  findToken: jest.fn(async (_hasAgreed: boolean): Promise<string | null> => null),
  onReceived: jest.fn<() => void, Parameters<Push['onReceived']>>(() => () => {}),
  onOpened: jest.fn<() => void, Parameters<Push['onOpened']>>(() => () => {}),
  getLaunchLink: jest.fn((): string | null => null),
  showWhileClosed: jest.fn(),
} satisfies Push;
