import { AxiosError, isAxiosError, isCancel, type AxiosRequestConfig } from 'axios';
import { send, signatureExpired, type TransportError } from './transport';
import { logout } from '@/services/account/signOut';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

/** Tells the customer why something failed, as far as anybody knows. */
export const showFailure = (text?: unknown) =>
  showDanger(String(text || strings('error:modal:p:title')));

export const showUnreachable = () => showDanger(strings('error:p:network'));

/** The line broke: nobody knows whether the server did what it was asked. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && !error.response && !isCancel(error);

/** For screens whose call failed: the client has told what the server said, but without a reply nobody has told anything yet. */
export const explainSilence = (error: unknown) => {
  if (isUnanswered(error)) showUnreachable();
};

/** Tells the customer why a call failed. Without a reply, screens say so themselves. */
const explain = ({ response }: TransportError) => {
  if (!response) return;
  const text = response.data?.velko_errors?.[0];
  if (response.status < 500 || text !== signatureExpired) {
    showFailure(text);
    return;
  }
  logout();
  setTimeout(() => showDanger(strings('error:p:session_expired')), 1000);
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

/** A reply that lacks what its caller needs is a failed call. */
export const usable = async <Reply>(
  call: Promise<Reply>,
  isUsable: (reply: NonNullable<Reply>) => boolean,
) => {
  const reply = await call;
  if (reply && isUsable(reply)) return reply;
  showFailure();
  // With the reply at hand nobody takes it for a lost connection.
  throw Object.assign(new AxiosError('The reply can’t be used.', AxiosError.ERR_BAD_RESPONSE), {
    response: { data: reply },
  });
};

/** For lists that get stored. */
export const ensureArray = <Item>(call: Promise<Item[]>) => usable(call, Array.isArray);

/** For records that get stored: what the server has saved has an id. */
export const saved = <Entry extends { id?: number | string }>(call: Promise<Entry | undefined>) =>
  usable(call, ({ id }) => Boolean(id));
