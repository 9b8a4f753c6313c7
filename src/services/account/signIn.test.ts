import { enterBySocialSignIn, openSocialSignIn, signInByEmail, type SocialKit } from './signIn';
import { logout } from './signOut';
import { server } from '@/services/http/fakeServer';
import { getAuthorization } from '@/services/http/session';
import { signIn } from '@/platform/signIn';
import { updateCountryResidence } from '@/state/slices/settings';
import { updateFirstName } from '@/state/slices/signUp';
import { store } from '@/state/store';

const marie = {
  id: 7,
  email: 'marie@example.com',
  first_name: 'Marie',
  last_name: 'Roy',
  address: '1 Main Street',
  city: 'Toronto',
  province: 'ON',
  country: 'CA',
  birthday: '1985-04-12',
  language: 'fr',
};

/** The agency, with one customer; `replies` takes the place of its own. */
const play = (user: object, replies: Record<string, unknown> = {}) =>
  server.mockClear().mockImplementation(({ url = '' }) => {
    const path = url.replace(/\?.*/, '');
    if (path in replies) return { status: 500, body: replies[path] as string };
    if (path === '/auth/jwt' || path === '/auth/jwt/apple/') return { body: { key: 'jwt' } };
    if (path.startsWith('/auth/jwt/')) {
      return { body: { token: 'jwt', user: { pk: 7, email: 'm@fb.com', first_name: 'M' } } };
    }
    if (path === '/user/') return { body: [user] };
    if (path === '/travellers') return { body: [{ id: 1, first_name: 'Luc' }] };
    return { body: /^.(card|property)/.test(path) ? [] : {} };
  });

const enterBy = (kit: SocialKit) => async () => {
  const enter = await openSocialSignIn(kit);
  return enter && enterBySocialSignIn(enter);
};
const byEmail = () => signInByEmail('marie@example.com', 'password');

beforeEach(() => {
  logout();
  store.dispatch(updateCountryResidence('US'));
});

test.each([
  ['e-mail', byEmail, {}, 'CA', 'fr-CA'],
  ['e-mail, in a language without texts', byEmail, { country: 'US' }, 'US', 'en-US'],
  ['e-mail, without a country', byEmail, { country: null }, 'US', 'en-US'],
  ['e-mail, without a city', byEmail, { city: null }, 'CA', 'fr-CA'],
  ['Facebook', enterBy('facebook'), {}, 'CA', 'en-CA'],
  ['Google', enterBy('google'), { country: 'FR' }, 'US', 'en-US'],
  ['Apple', enterBy('apple'), {}, 'CA', 'en-CA'],
])('%s opens a finished account', async (_, enter, changes, country, locale) => {
  play({ ...marie, ...changes });
  expect(await enter()).toBe('signedIn');
  const { user, userAppInfo, settings, internationalization, products } = store.getState();
  expect([user.firstName, user.hasAddress, userAppInfo.token, getAuthorization()]).toEqual([
    'Marie',
    true,
    'jwt',
    'JWT jwt',
  ]);
  expect([settings.countryResidence, internationalization.languages.activeLanguage]).toEqual([
    country,
    locale,
  ]);
  expect(products.productLines).not.toEqual([]);
});

test.each([
  ['e-mail', byEmail, { city: '' }, { email: 'marie@example.com', firstName: '' }],
  ['e-mail', byEmail, { birthday: null }, { email: 'marie@example.com', firstName: '' }],
  ['e-mail', byEmail, { address: null, city: null, province: null }, { firstName: '' }],
  ['Google', enterBy('google'), { city: '' }, { email: 'm@fb.com', firstName: 'M' }],
  ['Apple', enterBy('apple'), { city: '' }, { email: 'marie@example.com', firstName: 'Marie' }],
])('%s leads a profile with %j back to the sign-up', async (_, enter, unknown, known) => {
  play({ ...marie, ...unknown });
  // Somebody else's sign-up, left half done.
  store.dispatch(updateFirstName('Paul'));
  expect(await enter()).toBe('profileUnfinished');
  const { user, userAppInfo, signUp } = store.getState();
  expect([user.id, userAppInfo.token]).toEqual(['', 'jwt']);
  expect(signUp).toMatchObject({ id: 7, ...known });
});

test('What Apple tells of a name reaches the agency, and a refusal of it stops nobody', async () => {
  jest.mocked(signIn.withApple).mockResolvedValueOnce({
    status: 'signedIn',
    identityToken: 'id',
    authorizationCode: 'code',
    givenName: 'Marie',
  });
  play(marie, { '/users/profile': {} });
  expect(await enterBy('apple')()).toBe('signedIn');
  expect(server).toHaveBeenCalledWith(
    expect.objectContaining({ method: 'PUT', body: { first_name: 'Marie' } }),
  );
});

test.each([
  ['the card list', { '/card': { velko_errors: ['Closed.'] } }],
  ['the customer', { '/user/': {} }],
])('Without %s nobody is signed in, and nothing of the account stays', async (_, replies) => {
  for (const enter of [byEmail, enterBy('facebook')]) {
    play(marie, replies);
    await expect(enter()).rejects.toThrow();
    const { user, userAppInfo, travellers } = store.getState();
    expect([user.id, userAppInfo.token, getAuthorization()]).toEqual(['', null, '']);
    expect(travellers.travellersOnAccount).toEqual([]);
  }
});

test('A reply without a token is a refusal that the customer reads', async () => {
  server.mockReturnValue({ body: {} });
  expect(await byEmail()).toBe('refused');
  expect(store.getState().userAppInfo.token).toBeNull();
  expect(store.getState().ui).toMatchObject({ toastActive: true, toastStatus: 'danger' });
});

test('A customer who closes the window of a kit is left where they were', async () => {
  jest.mocked(signIn.withFacebook).mockResolvedValueOnce({ status: 'cancelled' });
  play(marie);
  expect(await enterBy('facebook')()).toBeUndefined();
  expect(server).not.toHaveBeenCalled();
});

test('The next person to sign up is not offered the name of who logged out', async () => {
  play({ ...marie, address: '' });
  await enterBy('facebook')();
  expect(store.getState().signUp.firstName).toBe('M');
  logout();
  expect(store.getState().signUp).toMatchObject({ firstName: '', email: '' });
});

test.each([
  ['is signing in', () => {}],
  ['has signed in', (entered: Promise<unknown>) => entered],
  ['has signed in and out', (entered: Promise<unknown>) => entered.then(logout)],
])('A dialog that ends when somebody %s by e-mail signs nobody in', async (_, meanwhile) => {
  play(marie);
  let end = () => {};
  jest.mocked(signIn.withGoogle).mockReturnValueOnce(
    new Promise((resolve) => {
      end = () => resolve({ status: 'signedIn', accessToken: 'google' });
    }),
  );
  const late = enterBy('google')();
  const entered = byEmail();
  await meanwhile(entered);
  end();
  expect(await late).toBeUndefined();
  await entered;
  expect(server).not.toHaveBeenCalledWith(
    expect.objectContaining({ url: expect.stringContaining('google') }),
  );
});
