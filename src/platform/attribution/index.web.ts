import type { Attribution } from './types';

/** Does nothing: a web page has no installs to attribute. */
export const attribution: Attribution = { start: () => () => {}, trackEvent: () => {} };
