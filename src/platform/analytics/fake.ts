import type { Analytics } from './types';

export const analytics = {
  firebase: { setUser: jest.fn(), trackEvent: jest.fn(), trackScreen: jest.fn() },
  cleverTap: {
    start: jest.fn(),
    identify: jest.fn(),
    trackEvent: jest.fn(),
    registerForPush: jest.fn(),
  },
} satisfies Analytics;
