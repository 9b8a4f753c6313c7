import { showFailure } from '@/services/http/httpClient';
import { settings } from '@/config/settings';
import { alert } from '@/platform/alert';
import { signIn } from '@/platform/signIn';
import type { SignedIn } from '@/platform/signIn/types';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

/** What the customer is told after a sign-in dialog that signed nobody in. */
const explanations = {
  cancelled: () => {},
  failed: () => showFailure(),
  unavailable: () => showDanger(strings('p:unavailable')),
  noReply: () => alert.show({ title: 'error' }),
  untracked: () =>
    alert.show({
      title: strings('intro:facebook:p:title'),
      message: strings('intro:facebook:p:text'),
      button: strings('button:got_it'),
    }),
};
type Unsigned = { status: keyof typeof explanations };

const credentialOf = <Credential>(answer: SignedIn<Credential> | Unsigned) => {
  if (answer.status === 'signedIn') return answer;
  explanations[answer.status]();
  return undefined;
};

/** Each opens a sign-in dialog and returns what the agency asks for, or undefined if nobody signed in. */
export const loginFacebook = async () => credentialOf(await signIn.withFacebook());

export const loginGoogle = async () => {
  const { googleClientIdIos: ios, googleClientIdWeb: web } = settings;
  return credentialOf(await signIn.withGoogle({ ios, web }));
};

export const loginApple = async () => {
  const credential = credentialOf(await signIn.withApple());
  return credential?.authorizationCode && credential.identityToken ? credential : undefined;
};

export const logoutGoogle = () => signIn.leaveGoogle();
