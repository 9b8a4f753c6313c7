import { isCancel, type Method } from 'axios';
import { showFailure, showUnreachable } from './httpClient';
import { send, signatureExpired, type TransportError } from './transport';
import { updateIsLoading } from '@/state/slices/ui';
import { store } from '@/state/store';
import { strings } from '@/state/translation';

/** An account that exists already, or that has to sign in another way. */
const accountHints: Record<string, unknown> = {
  '%(model_name)s with this %(field_label)s already exists. [username]': { acctExists: true },
  'Please login using google [error]': 'login-google',
  'Please login using apple [error]': 'login-apple',
  'Please login using facebook [error]': 'login-facebook',
  'Please login using email [error]': 'login-email',
  'Facebook account has no email.': 'facebook-no-email',
};

/** Errors may end in a tag for developers, such as " [email]". */
const withoutTag = (text: string) => text.replace(/\s*\[[^\]]*\]/, '');

const explain = (error: TransportError) => {
  const { response } = error;
  // Whoever asked has signed out.
  if (isCancel(error)) return;
  if (!response) {
    showUnreachable();
    return;
  }
  const { status, data } = response;
  const text = data?.velko_errors?.flat().map(withoutTag).join(', ') || data?.error;
  // Nothing was there to be found, such as answers that nobody has given yet.
  if (!text && status === 404) return;
  showFailure(text?.includes(signatureExpired) ? strings('error:p:session_expired') : text);
};

/**
 * The way to the server for callers that go on with what they have when a call fails: it never rejects. A failure has
 * shown the customer why, taken away the loading overlay, and gives nothing.
 */
export const buildQuery = async <Reply>(
  url: string,
  method: Method = 'GET',
  data?: unknown,
): Promise<Reply | undefined> => {
  try {
    return await send<Reply>({ url, method, data });
  } catch (caught) {
    const error = caught as TransportError;
    store.dispatch(updateIsLoading(false));
    const hint = accountHints[String(error.response?.data?.velko_errors?.[0])];
    if (hint) return hint as Reply;
    explain(error);
    return undefined;
  }
};
