import axios, { AxiosError, type AxiosRequestConfig } from 'axios';
import { Platform } from 'react-native';
import { joinLoadingStep } from './loadingStep';
import { getAuthorization, getSessionSignal } from './session';
import { checkQuoteLock } from '@/services/checkout/quoteLock';
import { settings } from '@/config/settings';
import { dropNullEntries } from '@/domain/records';
import { device } from '@/platform/device';

/** The error of a failed request. Its code is "ERR_NETWORK" when the phone has no connection. */
export type TransportError = AxiosError<{ velko_errors?: unknown; error?: unknown }>;

const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
};

/** The server's error messages, whether it sent one text, a list, or a record by field. Some errors have only an `error`. */
export const errorTexts = ({ response }: TransportError) => {
  const texts = textsIn(response?.data?.velko_errors);
  const error = response?.data?.error;
  return texts.length > 0 || typeof error !== 'string' ? texts : [error];
};

/** Marks a body that nobody meant to send: a gateway's page, or JSON that was cut off. */
const unreadable = Symbol('unreadable');

const parse = (text: string): unknown => {
  try {
    return text ? dropNullEntries(JSON.parse(text)) : undefined;
  } catch {
    // Any other text, such as a plain OK, does where nobody reads the reply.
    return /^\s*[<[{"]/.test(text) ? unreadable : text;
  }
};

export const client = axios.create({
  baseURL: settings.apiUrl,
  timeout: 30_000,
  headers: { 'Content-Type': 'application/json' },
  responseType: 'text',
  transformResponse: parse,
});

/** Whether a URL points at another server than the agency's, "//host" included. */
const isForeign = (url = '') =>
  /^([a-z][a-z\d+.-]*:)?\/\//i.test(url) && !url.startsWith(`${settings.apiUrl}/`);

/** URL-encodes the fields and joins them with ":". */
const joined = (...fields: (string | number)[]) => fields.map(encodeURIComponent).join(':');

client.interceptors.request.use((request) => {
  // Replies may hold URLs of other servers, which must not get the token or device details.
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

/** Sends one request and returns the parsed body, if any. Rejects on an error status, no reply or a body that isn't JSON. */
export const send = async <Reply>(request: AxiosRequestConfig) => {
  checkQuoteLock(request);
  const signal = joinLoadingStep(request);
  const response = await client.request<Reply | undefined | typeof unreadable>({
    signal,
    ...request,
  });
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

/** The server's error message for an expired token. */
export const signatureExpired = 'Error decoding signature.';
