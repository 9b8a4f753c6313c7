import { AxiosError, type AxiosRequestConfig } from 'axios';
import { findBlockingPurchase } from './purchases';
import { strings } from '@/state/translation';

/** Where quotes, their billing, their landlords and carts are made or changed, for every product. */
const lockedPaths = [
  /^\/user\/shopping-cart/,
  /^\/policies\/.*interested-part/,
  /^\/policies\/(?!.*\/pricing\/).*\/(quote|update|update-billing-type)(\/|\?|$)/,
];

/**
 * Throws if a request would make or change a quote or a cart while the customer hasn't seen the outcome of a purchase:
 * they could pay for the same coverage twice. Every request passes here, so no flow has to check for itself. The error
 * has the shape of a server's refusal, which callers already show and stop on.
 */
export const checkQuoteLock = ({ method = 'GET', url = '' }: AxiosRequestConfig) => {
  if (method.toUpperCase() === 'GET' || !lockedPaths.some((path) => path.test(url))) return;
  if (findBlockingPurchase() === undefined) return;
  const data = { velko_errors: [strings('quote_summary:unconfirmed:no_new_quote')] };
  throw Object.assign(new AxiosError('A purchase is unconfirmed.', AxiosError.ERR_BAD_REQUEST), {
    // "Not now". A 4xx would be taken for the insurer's refusal, which ends an application.
    response: { status: 503, data },
  });
};
