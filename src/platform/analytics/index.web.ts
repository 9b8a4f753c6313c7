import type { Analytics } from './types';

/** Does nothing: the browser build is only for development and tests. */
export const analytics: Analytics = {
  firebase: { setUser: () => {}, trackEvent: () => {}, trackScreen: () => {} },
  cleverTap: {
    start: () => {},
    identify: () => {},
    trackEvent: () => {},
    registerForPush: () => {},
  },
};
