import { AuthService } from '@/services/api/authService';
import { explainSilence } from '@/services/http/httpClient';
import { settings } from '@/config/settings';
import { alert } from '@/platform/alert';
import { signIn } from '@/platform/signIn';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

const cancelled = { cancelled: true } as const;

/** Awaits a sign-in dialog. In a browser there is none, and a toast says so. */
const answerOf = async <Answer extends { status: string }>(dialog: Promise<Answer>) => {
  const answer = await dialog;
  if (answer.status === 'unavailable') showDanger(strings('p:unavailable'));
  return answer;
};

/** Signs in with Apple and at the agency. Returns undefined if either fails. */
export const loginApple = async () => {
  const credential = await signIn.withApple();
  if (credential.status === 'cancelled') return cancelled;
  if (credential.status !== 'signedIn') return undefined;
  const { authorizationCode, identityToken, email, givenName, familyName } = credential;
  if (!authorizationCode || !identityToken) return cancelled;
  try {
    const auth = await AuthService.authenticateByApple(authorizationCode, identityToken);
    // A reply in plain text holds no token, and is passed on as it is.
    if (typeof auth === 'string') return auth as string;
    return { auth, user: { email, givenName, familyName } };
  } catch (error) {
    explainSilence(error);
    return undefined;
  }
};

/** Signs in with Google and at the agency. */
export const loginGoogle = async () => {
  const { googleClientIdIos: ios, googleClientIdWeb: web } = settings;
  const account = await answerOf(signIn.withGoogle({ ios, web }));
  if (account.status !== 'signedIn') return { error: account.status };
  try {
    return await AuthService.authenticateByGoogle(account.accessToken);
  } catch (error) {
    explainSilence(error);
    return cancelled;
  }
};

/** Signs in with Facebook only: the screen takes the token to the agency. */
export const loginFacebook = async () => {
  const account = await answerOf(signIn.withFacebook());
  if (account.status === 'signedIn') return { accessToken: account.accessToken };
  if (account.status === 'cancelled') return cancelled;
  if (account.status === 'noReply') alert.show({ title: 'error' });
  return undefined;
};

export const logoutGoogle = () => signIn.leaveGoogle();
