import { AuthService } from '@/services/api/authService';
import { settings } from '@/config/settings';
import { alert } from '@/platform/alert';
import { signIn } from '@/platform/signIn';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

const cancelled = { cancelled: true } as const;

/** A browser shows the buttons of the phone, and has nothing behind them. */
const answerOf = async <Answer extends { status: string }>(window: Promise<Answer>) => {
  const answer = await window;
  if (answer.status === 'unavailable') showDanger(strings('p:unavailable'));
  return answer;
};

/** Signs in with Apple and at the agency. Nothing comes back when that failed. */
export const loginApple = async () => {
  const credential = await signIn.withApple();
  if (credential.status === 'cancelled') return cancelled;
  if (credential.status !== 'signedIn') return undefined;
  const { authorizationCode, identityToken, email, givenName, familyName } = credential;
  if (!authorizationCode || !identityToken) return cancelled;
  try {
    const auth = await AuthService.authenticateByApple(authorizationCode, identityToken);
    return { auth, user: { email, givenName, familyName } };
  } catch {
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
  } catch {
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
