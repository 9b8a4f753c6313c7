import type { AxiosRequestConfig } from 'axios';
import { getAuthorization } from './session';
import { logout } from './signOut';
import { send, sessionExpired, signatureExpired, type TransportError } from './transport';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

/** Tells the customer why a call failed. Without a reply, screens say so themselves. */
const explain = ({ response, config }: TransportError) => {
  if (!response) return;
  const text = response.data?.velko_errors?.[0];
  if (response.status < 500 || text !== signatureExpired) {
    showDanger(String(text || strings('error:modal:p:title')));
    return;
  }
  // A late reply to a request of an earlier session says nothing about this one.
  if (config?.headers.get('authorization') !== getAuthorization()) return;
  logout();
  setTimeout(() => showDanger(sessionExpired), 1000);
};

const call = async <Reply>(request: AxiosRequestConfig) => {
  try {
    return (await send<Reply>(request)) ?? ({} as Reply);
  } catch (error) {
    explain(error as TransportError);
    throw error;
  }
};

/**
 * The way to the agency's server. A call gives the reply's body; one that fails has shown the customer why and rejects
 * with the transport error.
 */
export const HttpClient = {
  get: <Reply>(url: string, options?: AxiosRequestConfig) =>
    call<Reply>({ ...options, method: 'GET', url }),
  post: <Reply>(url: string, data?: unknown, options?: AxiosRequestConfig) =>
    call<Reply>({ ...options, method: 'POST', url, data }),
  put: <Reply>(url: string, data?: unknown, options?: AxiosRequestConfig) =>
    call<Reply>({ ...options, method: 'PUT', url, data }),
  delete: <Reply>(url: string, options?: AxiosRequestConfig) =>
    call<Reply>({ ...options, method: 'DELETE', url }),
};
