import { loginApple, loginFacebook, loginGoogle } from './socialLogin';
import { builtInTranslations } from '@/config/texts';
import { alert } from '@/platform/alert';
import { signIn } from '@/platform/signIn';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

setActiveTranslation('en-CA', builtInTranslations);

test.each([
  ['cancelled', ''],
  ['failed', 'Something went wrong'],
  ['unavailable', 'Unavailable'],
] as const)('A dialog that ends as "%s" signs nobody in and says "%s"', async (status, message) => {
  jest.mocked(signIn.withApple).mockResolvedValueOnce({ status });
  jest.mocked(signIn.withGoogle).mockResolvedValueOnce({ status });
  jest.mocked(signIn.withFacebook).mockResolvedValueOnce({ status });
  for (const login of [loginApple, loginGoogle, loginFacebook]) {
    store.dispatch(closeToastStatus());
    expect(await login()).toBeUndefined();
    expect(store.getState().ui.toastMessage).toBe(message);
  }
});

test.each([
  ['can close without any answer', 'noReply', /error/],
  ['refuses who can’t be tracked, and the other ways are named', 'untracked', /Apple, Google/],
] as const)('Facebook %s', async (_, status, message) => {
  jest.mocked(signIn.withFacebook).mockResolvedValueOnce({ status });
  expect(await loginFacebook()).toBeUndefined();
  expect(JSON.stringify(jest.mocked(alert.show).mock.lastCall)).toMatch(message);
});

test('Apple’s credential is of no use without an identity', async () => {
  jest.mocked(signIn.withApple).mockResolvedValueOnce({
    status: 'signedIn',
    identityToken: '',
    authorizationCode: 'code',
  });
  expect(await loginApple()).toBeUndefined();
});
