import axios, { AxiosError, type AxiosRequestConfig } from 'axios';
import { Platform } from 'react-native';
import { getAuthorization, getSessionSignal } from './session';
import { checkQuoteLock } from '@/services/checkout/quoteLock';
import { settings } from '@/config/settings';
import { device } from '@/platform/device';

/** What a failed call rejects with. Its code is "ERR_NETWORK" when the phone has no connection. */
export type TransportError = AxiosError<{ velko_errors?: (string | string[])[]; error?: string }>;

/** Stands for a body that isn't JSON, such as a page that says the server is closed. */
const unreadable = Symbol('unreadable');

const parse = (text: string): unknown => {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return unreadable;
  }
};

export const client = axios.create({
  baseURL: settings.apiUrl,
  timeout: 30_000,
  headers: { 'Content-Type': 'application/json' },
  responseType: 'text',
  transformResponse: parse,
});

/** Anything with a host of its own, "//host" included. */
const isForeign = (url = '') =>
  /^([a-z][a-z\d+.-]*:)?\/\//i.test(url) && !url.startsWith(`${settings.apiUrl}/`);

/** Fields joined by ":", each safe inside a query. */
const joined = (...fields: (string | number)[]) => fields.map(encodeURIComponent).join(':');

client.interceptors.request.use((request) => {
  // Replies hold addresses of other servers: they hear nothing of the customer or the phone.
  if (isForeign(request.url)) return request;
  request.withCredentials = true;
  request.signal ??= getSessionSignal();
  const about = `device=${joined(device.brand, device.model, device.systemVersion, device.pixelRatio)}&client=${joined(Platform.OS, device.appVersion, device.buildNumber)}`;
  request.url += `${request.url?.includes('?') ? '&' : '?'}${about}`;
  const authorization = getAuthorization();
  if (authorization !== undefined && !request.headers.has('authorization')) {
    request.headers.set('authorization', authorization);
  }
  return request;
});

/** Sends one request. Gives the body of a good reply, if it has one; anything else rejects. */
export const send = async <Reply>(request: AxiosRequestConfig) => {
  checkQuoteLock(request);
  const response = await client.request<Reply | undefined | typeof unreadable>(request);
  if (response.data === unreadable) {
    throw new AxiosError(
      'The reply can’t be read.',
      AxiosError.ERR_BAD_RESPONSE,
      response.config,
      response.request,
      response,
    );
  }
  return response.data || undefined;
};

export const signatureExpired = 'Error decoding signature.';
