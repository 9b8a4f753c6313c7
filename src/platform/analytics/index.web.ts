import type { Analytics } from './types';

/** The browser serves development and tests, which aren't to be counted. */
export const analytics: Analytics = {
  firebase: { setUser: () => {}, trackEvent: () => {}, trackScreen: () => {} },
  cleverTap: { start: () => {}, trackEvent: () => {}, registerForPush: () => {} },
};
