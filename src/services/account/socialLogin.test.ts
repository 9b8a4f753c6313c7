import { loginApple, loginFacebook, loginGoogle } from './socialLogin';
import { server } from '@/services/http/fakeServer';
import { alert } from '@/platform/alert';
import { signIn } from '@/platform/signIn';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

const good = { body: { key: 'jwt' } };
const refused = { status: 400, body: { velko_errors: ['No.'] } };
const cancelled = { cancelled: true };
const apple = { status: 'signedIn', identityToken: 'id', authorizationCode: 'code' } as const;
const google = { status: 'signedIn', accessToken: 'google' } as const;

test.each([
  [
    'signed in',
    { ...apple, givenName: 'Marie' },
    good,
    { auth: good.body, user: { givenName: 'Marie' } },
  ],
  ['refused by the agency', apple, refused, undefined],
  ['answered in plain text', apple, { body: '"Wait"' }, 'Wait'],
  ['without an identity', { ...apple, identityToken: '' }, good, cancelled],
  ['cancelled', { status: 'cancelled' }, good, cancelled],
  ['failed', { status: 'failed' }, good, undefined],
] as const)('Apple: %s', async (_, credential, reply, result) => {
  jest.mocked(signIn.withApple).mockResolvedValueOnce(credential);
  server.mockClear().mockReturnValue(reply);
  expect(await loginApple()).toEqual(result);
  expect(server).toHaveBeenCalledTimes(credential === apple || 'givenName' in credential ? 1 : 0);
});

test.each([
  ['signed in', google, good, good.body],
  ['refused by the agency', google, refused, cancelled],
  ['cancelled', { status: 'cancelled' }, good, { error: 'cancelled' }],
] as const)('Google: %s', async (_, account, reply, result) => {
  jest.mocked(signIn.withGoogle).mockResolvedValueOnce(account);
  server.mockReturnValue(reply);
  expect(await loginGoogle()).toEqual(result);
});

test.each([
  ['signed in', google, { accessToken: 'google' }, 0],
  ['cancelled', { status: 'cancelled' }, cancelled, 0],
  ['without a permission', { status: 'failed' }, undefined, 0],
  ['without any answer', { status: 'noReply' }, undefined, 1],
] as const)('Facebook: %s', async (_, account, result, alerts) => {
  jest.mocked(alert.show).mockClear();
  jest.mocked(signIn.withFacebook).mockResolvedValueOnce(account);
  expect(await loginFacebook()).toEqual(result);
  expect(alert.show).toHaveBeenCalledTimes(alerts);
});

test.each([loginApple, loginGoogle])('%p says when the connection is lost', async (login) => {
  store.dispatch(closeToastStatus());
  jest.mocked(signIn.withApple).mockResolvedValue(apple);
  jest.mocked(signIn.withGoogle).mockResolvedValue(google);
  server.mockReturnValue('none');
  await login();
  expect(store.getState().ui).toMatchObject({
    toastActive: true,
    toastMessage: 'Network request failed',
  });
});
