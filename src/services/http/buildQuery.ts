import { isCancel, type AxiosRequestConfig, type Method } from 'axios';
import { showFailure, showUnreachable } from './httpClient';
import { errorTexts, send, signatureExpired, type TransportError } from './transport';
import { updateIsLoading } from '@/state/slices/ui';
import { store } from '@/state/store';
import { strings } from '@/state/translation';

/** How a request ended. */
export type Outcome<Reply> =
  /** The server accepted it. A 204 has no body. */
  | { kind: 'done'; body: Reply | undefined }
  /** The server answered with an error status. `texts` are its error messages. */
  | { kind: 'refused'; status: number; texts: string[] }
  /** No readable reply came, or the customer signed out meanwhile. The server may have done the work. */
  | { kind: 'unanswered' };

/** Errors that `buildQuery` returns as a value: the account exists already, or must sign in another way. */
const accountHints = new Map<string | undefined, unknown>([
  ['%(model_name)s with this %(field_label)s already exists. [username]', { acctExists: true }],
  ['Please login using google [error]', 'login-google'],
  ['Please login using apple [error]', 'login-apple'],
  ['Please login using facebook [error]', 'login-facebook'],
  ['Please login using email [error]', 'login-email'],
  ['Facebook account has no email.', 'facebook-no-email'],
]);

/** Removes the tag for developers that an error may end in, such as " [email]". */
const withoutTag = (text: string) => text.replace(/\s*\[[^\]]*\]/, '');

/** The server's error messages as one text; empty if it sent none. */
export const messageOf = (error: TransportError) => errorTexts(error).map(withoutTag).join(', ');

/** Shows a toast that says why a request failed. */
const showError = (error: TransportError) => {
  // Cancelled by a sign-out: the customer isn't waiting for it any more.
  if (isCancel(error)) return;
  if (!error.response) {
    showUnreachable();
    return;
  }
  const text = messageOf(error);
  showFailure(text.includes(signatureExpired) ? strings('error:p:session_expired') : text);
};

type RequestOptions = Pick<AxiosRequestConfig, 'headers'> & {
  /** Returns true for a failure that needs no toast. */
  isExpected?: (error: TransportError) => boolean;
};

/** Options for a request that must not carry the customer's token. Axios leaves out a header that is false. */
export const withoutToken: RequestOptions = { headers: { authorization: false } };

/** What insurers work on while the customer waits: prices, quotes and what belongs to them, looks into health and records. */
const insurersWork =
  /\/(pricing|quote|update|beneficiar(y|ies)|person\/questionnaire|\w+-answers|health-info|tags|mib-rx-\w+)([/?]|$)/;
/** That can take longer than other requests, unless it only reads what is stored. */
const longestWait = 180_000;

/** Sends a request and returns how it ended; never rejects. A failure hides the loading overlay and shows a toast. */
export const request = async <Reply>(
  url: string,
  method: Method = 'GET',
  data?: unknown,
  { headers, isExpected }: RequestOptions = {},
): Promise<Outcome<Reply>> => {
  try {
    const timeout = method !== 'GET' && insurersWork.test(url) ? longestWait : undefined;
    return { kind: 'done', body: await send<Reply>({ url, method, data, headers, timeout }) };
  } catch (caught) {
    const error = caught as TransportError;
    store.dispatch(updateIsLoading(false));
    if (!isExpected?.(error)) showError(error);
    const status = error.response?.status ?? 0;
    return status >= 300
      ? { kind: 'refused', status, texts: errorTexts(error) }
      : { kind: 'unanswered' };
  }
};

/** For requests whose reply nobody reads. Returns true if the server accepted it; after false a toast has said why not. */
export const command = async (...args: Parameters<typeof request>) =>
  (await request(...args)).kind === 'done';

/**
 * For requests whose reply the caller can't do without. Returns what `read` makes of the body. If the request fails or
 * `read` returns undefined, it shows a toast and returns undefined.
 */
export const checkedQuery = async <Reply>(
  read: (body: unknown) => Reply | undefined,
  ...args: Parameters<typeof request>
) => readOutcome(await request(...args), read);

/** The second half of `checkedQuery`, for callers that also look at the outcome. */
export const readOutcome = <Reply>(
  outcome: Outcome<unknown>,
  read: (body: unknown) => Reply | undefined,
) => {
  if (outcome.kind !== 'done') return undefined;
  const reply = read(outcome.body);
  if (reply === undefined) {
    store.dispatch(updateIsLoading(false));
    showFailure();
  }
  return reply;
};

/** A 404 without a message only means that there is nothing yet, such as saved answers. */
const needsNoToast = (error: TransportError) =>
  accountHints.has(errorTexts(error)[0]) || (error.response?.status === 404 && !messageOf(error));

/**
 * Returns the body of the reply, unchecked; never rejects. A failure and an empty reply both return undefined: use
 * `command`, `checkedQuery` or `request` where the difference matters.
 */
export const buildQuery = async <Reply>(url: string, method?: Method, data?: unknown) => {
  const outcome = await request<Reply>(url, method, data, { isExpected: needsNoToast });
  if (outcome.kind === 'done') return outcome.body;
  return outcome.kind === 'refused'
    ? (accountHints.get(outcome.texts[0]) as Reply | undefined)
    : undefined;
};
