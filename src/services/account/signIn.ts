import { loadAccount, settleCountry } from './accountLoads';
import { logout } from './signOut';
import { loginApple, loginFacebook, loginGoogle } from './socialLogin';
import { AuthService, type SocialReply } from '@/services/api/authService';
import { HttpClientConfig } from '@/services/http/session';
import { UserService } from '@/services/api/userService';
import type { SignUpForm, UserProfile } from '@/domain/people';
import { openSignUpForm, updateUserID } from '@/state/slices/signUp';
import { updateUserRecord } from '@/state/slices/user';
import { updateToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

const { dispatch } = store;

/**
 * The result of a sign-in. The signed-in area shows by itself once token and user are stored. After "profileUnfinished"
 * the caller opens the sign-up form, which already holds what is known.
 */
export type Arrival = 'signedIn' | 'profileUnfinished' | 'refused';

/** A reply without a token signs nobody in, whatever its status says. */
const refuse = (): Arrival => {
  showDanger(strings('error:modal:p:title'));
  return 'refused';
};

/**
 * Loads the account that the token belongs to, once `settle` has set its country and language. The user is stored last,
 * because that shows the signed-in area. A failed load signs out, or the next customer on this phone would find this
 * account's cards and family.
 */
const openAccount = async (
  settle: (user: UserProfile) => void,
  fillForm: (user: UserProfile) => void,
): Promise<Arrival> => {
  try {
    const user = await UserService.retrieve();
    if (!user.birthday || !user.hasAddress) {
      fillForm(user);
      return 'profileUnfinished';
    }
    settle(user);
    await loadAccount();
    dispatch(updateUserRecord(user));
    return 'signedIn';
  } catch (error) {
    logout();
    throw error;
  }
};

let signIns = 0;

/** Call it as a sign-in or sign-up begins. It returns a function that tells whether no other has begun since. */
export const beginSignIn = () => {
  const signIn = ++signIns;
  return () => signIn === signIns;
};

/** Signs in with e-mail and password, and switches the app to the account's language. */
export const signInByEmail = async (email: string, password: string): Promise<Arrival> => {
  beginSignIn();
  const { key } = await AuthService.authenticateByEmailPassword(email, password);
  if (!key) return refuse();
  HttpClientConfig.setToken(key);
  const arrival = await openAccount(
    (user) => settleCountry(user.country, user.language),
    (user) => {
      dispatch(openSignUpForm({ email: user.email }));
      dispatch(updateUserID(user.id));
    },
  );
  dispatch(updateToken(key));
  return arrival;
};

type Person = Pick<SignUpForm, 'id' | 'email' | 'firstName' | 'lastName'>;

/** What a Facebook, Google or Apple sign-in returns. */
type Entrant = {
  token?: string;
  /** From the sign-in reply. Without it the user record is used. */
  person?: Person;
  /** Apple gives the name at the first sign-in only. */
  newName?: { givenName?: string; familyName?: string };
};

const entrantOf = ({ token, user }: SocialReply): Entrant => ({
  token,
  person: user && {
    id: user.pk,
    // Not everybody has told these.
    email: user.email ?? '',
    firstName: user.first_name ?? '',
    lastName: user.last_name ?? '',
  },
});

/** Each opens its dialog. Unless that signed nobody in, it returns the request that takes the credential to the agency. */
const socialSignIns = {
  facebook: async () => {
    const login = await loginFacebook();
    return (
      login && (async () => entrantOf(await AuthService.authenticateByFacebook(login.accessToken)))
    );
  },
  google: async () => {
    const login = await loginGoogle();
    return (
      login && (async () => entrantOf(await AuthService.authenticateByGoogle(login.accessToken)))
    );
  },
  apple: async () => {
    const login = await loginApple();
    if (!login) return undefined;
    const { authorizationCode, identityToken } = login;
    return async () => {
      const { key } = await AuthService.authenticateByApple(authorizationCode, identityToken);
      return { token: key, newName: login };
    };
  },
} satisfies Record<string, () => Promise<(() => Promise<Entrant>) | undefined>>;

export type SocialKit = keyof typeof socialSignIns;

/**
 * Opens a dialog and returns the request for `enterBySocialSignIn`, if any. A dialog can end long after its customer has gone
 * back and signed in another way: then it signs nobody in.
 */
export const openSocialSignIn = async (kit: SocialKit) => {
  const isLatest = beginSignIn();
  const enter = await socialSignIns[kit]();
  return isLatest() ? enter : undefined;
};

/** Finishes a social sign-in after its dialog has closed. Switches the app to the English of the customer's country. */
export const enterBySocialSignIn = async (enter: () => Promise<Entrant>): Promise<Arrival> => {
  const { token, person, newName } = await enter();
  if (!token) return refuse();
  dispatch(updateToken(token));
  HttpClientConfig.setToken(token);
  if (newName?.givenName || newName?.familyName) {
    // A name can be typed later; it is no reason to turn anybody away.
    await UserService.updateFirstAndLastName(newName.givenName, newName.familyName).catch(() => {});
  }
  return openAccount(
    (user) => settleCountry(user.country === 'CA' ? 'CA' : 'US', 'en'),
    (user) => {
      const { id, email, firstName, lastName } = person ?? user;
      dispatch(openSignUpForm({ email, firstName, lastName }));
      dispatch(updateUserID(id));
    },
  );
};
