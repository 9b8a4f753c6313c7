import type { Attribution } from './types';

/** Nobody installs a web page. */
export const attribution: Attribution = { start: () => () => {}, trackEvent: () => {} };
