import { AxiosError, isAxiosError, isCancel, type AxiosRequestConfig } from 'axios';
import { errorTexts, send, signatureExpired, type TransportError } from './transport';
import { logout } from '@/services/account/signOut';
import { isRecord, withoutNullFields } from '@/domain/records';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

/** Shows an error toast with this text, or with "Something went wrong". */
export const showFailure = (text?: unknown) =>
  showDanger(String(text || strings('error:modal:p:title')));

/** Shows the toast for a lost connection. */
export const showUnreachable = () => showDanger(strings('error:p:network'));

/** Whether a request got no reply. The server may still have done the work. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && !error.response && !isCancel(error);

/** Shows the toast for a lost connection if that is what the error is. `HttpClient` shows one only for error replies. */
export const explainSilence = (error: unknown) => {
  if (isUnanswered(error)) showUnreachable();
};

/** Says why a step failed, whatever it was. Anything but a failed request is a mistake in our code, and is thrown again. */
export const explainFailure = (error: unknown) => {
  if (isAxiosError(error)) {
    explainSilence(error);
    return;
  }
  showFailure();
  throw error;
};

let isSilent = false;

/** Begins requests that the customer hasn't asked for: no toast tells why one fails. An expired session still ends. */
export const silently = <Result>(begin: () => Result) => {
  isSilent = true;
  try {
    return begin();
  } finally {
    isSilent = false;
  }
};

/**
 * Reads something that the phone has as well, perhaps older. A failure gives undefined without a word; it rejects only once
 * the customer has left.
 */
export const readIfPossible = <Reply>(read: () => Promise<Reply>) =>
  silently(read).catch((error: unknown) => {
    if (isCancel(error)) throw error;
    return undefined;
  });

/** To be asked for before the first `await`: by then, `silently` has ended. */
const failureToast = () => (isSilent ? () => undefined : showFailure);

/** Shows the server's error message, and signs out if the token has expired. */
const explain = (error: TransportError, tell: typeof showFailure) => {
  const { response } = error;
  if (!response) return;
  const [text] = errorTexts(error);
  if (response.status < 500 || text !== signatureExpired) {
    tell(text);
    return;
  }
  logout();
  setTimeout(() => showDanger(strings('error:p:session_expired')), 1000);
};

const call = async <Reply>(request: AxiosRequestConfig) => {
  const tell = failureToast();
  try {
    return (await send<Reply>(request)) ?? ({} as Reply);
  } catch (error) {
    explain(error as TransportError, tell);
    throw error;
  }
};

/**
 * Sends requests to the agency's server and returns the body, or `{}` if there is none. A failed request rejects with a
 * `TransportError`; if the server replied, a toast has shown its message.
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

/** Deletes a record. "Not found" counts as deleted: the reply to an earlier attempt may have been lost. */
export const ensureDeleted = async (url: string) => {
  await HttpClient.delete(url, { validateStatus: (status) => status < 300 || status === 404 });
};

/** Returns what `read` makes of the reply. If that is undefined, it shows a toast and rejects like a failed request. */
export const checked = async <Body, Reply>(
  call: Promise<Body>,
  read: (body: Body) => Reply | undefined,
) => {
  const tell = failureToast();
  const body = await call;
  const reply = read(body);
  if (reply !== undefined) return reply;
  tell();
  // With a `response`, `isUnanswered` doesn't take it for a lost connection.
  throw Object.assign(new AxiosError('The reply can’t be used.', AxiosError.ERR_BAD_RESPONSE), {
    response: { data: body },
  });
};

/** Rejects, after a toast, unless the reply passes `isUsable`. */
export const usable = <Reply>(
  call: Promise<Reply>,
  isUsable: (reply: NonNullable<Reply>) => boolean,
) => checked(call, (reply) => (reply && isUsable(reply) ? reply : undefined));

/** Rejects, after a toast, unless the reply is a list. An empty reply is an empty list. */
export const ensureArray = <Item>(call: Promise<Item[]>) =>
  checked(call, (body) => {
    if (Array.isArray(body)) return body;
    return Object.keys(body).length ? undefined : [];
  });

/** For what the server creates or changes: it has accepted what was `sent`, so whatever its reply leaves out is as sent. */
export const updated = async <Entry extends object>(
  call: Promise<Partial<Entry> | undefined>,
  sent: Entry,
): Promise<Entry> => {
  const reply: unknown = await call;
  return isRecord(reply) ? { ...sent, ...withoutNullFields(reply, []) } : sent;
};

/** Rejects, after a toast, unless the reply is a record with an id. For what the server has just created. */
export const saved = <Entry extends { id?: number | string }>(call: Promise<Entry | undefined>) =>
  usable(call, ({ id }) => Boolean(id));
