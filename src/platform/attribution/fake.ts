import type { Attribution } from './types';

export const attribution = {
  start: jest.fn(() => () => {}),
  trackEvent: jest.fn(),
} satisfies Attribution;
