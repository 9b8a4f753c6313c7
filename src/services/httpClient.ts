import axios, { type AxiosError, type AxiosRequestConfig } from 'axios';
import { Platform } from 'react-native';
import { getAuthorization } from './session';
import { logout } from './signOut';
import { settings } from '@/config/settings';
import { device } from '@/platform/device';
import { updateToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

export type TransportError = AxiosError<{ velko_errors?: string[] }>;

const client = axios.create({
  baseURL: settings.apiUrl,
  timeout: 30_000,
  withCredentials: true,
  headers: { 'Content-Type': 'application/json' },
});

/** Fields joined by ":", each safe inside a query. */
const joined = (...fields: (string | number)[]) => fields.map(encodeURIComponent).join(':');

client.interceptors.request.use((request) => {
  const about = `device=${joined(device.brand, device.model, device.systemVersion, device.pixelRatio)}&client=${joined(Platform.OS, device.appVersion, device.buildNumber)}`;
  request.url += `${request.url?.includes('?') ? '&' : '?'}${about}`;
  const authorization = getAuthorization();
  if (authorization !== undefined && !request.headers.has('authorization')) {
    request.headers.set('authorization', authorization);
  }
  return request;
});

const danger = (toastMessage: string) =>
  store.dispatch(updateToastStatus({ toastActive: true, toastMessage, toastStatus: 'danger' }));

const signatureExpired = 'Error decoding signature.';

client.interceptors.response.use(undefined, (error: TransportError) => {
  const { response, config } = error;
  if (response) {
    const text = response.data?.velko_errors?.[0] ?? '';
    if (response.status >= 500 && text === signatureExpired) {
      // A late reply to a request of an earlier session says nothing about this one.
      if (config?.headers.get('authorization') === getAuthorization()) {
        logout();
        setTimeout(() => danger('Session expired, please login again.'), 1000);
      }
    } else {
      danger(text);
    }
  }
  return Promise.reject(error);
});

const send = async <Reply>(request: AxiosRequestConfig) =>
  ((await client.request<Reply>(request)).data || {}) as Reply;

/**
 * The one way to the agency's server. A call gives the reply's body; one that fails has shown the customer why and
 * rejects with the transport error.
 */
export const HttpClient = {
  get: <Reply>(url: string, options?: AxiosRequestConfig) =>
    send<Reply>({ ...options, method: 'GET', url }),
  post: <Reply>(url: string, data?: unknown, options?: AxiosRequestConfig) =>
    send<Reply>({ ...options, method: 'POST', url, data }),
  put: <Reply>(url: string, data?: unknown, options?: AxiosRequestConfig) =>
    send<Reply>({ ...options, method: 'PUT', url, data }),
  delete: <Reply>(url: string, options?: AxiosRequestConfig) =>
    send<Reply>({ ...options, method: 'DELETE', url }),
};
