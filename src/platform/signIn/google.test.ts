import { signIn } from './index';

jest.mock('@react-native-google-signin/google-signin', () => {
  let account: string | undefined;
  return {
    GoogleSignin: {
      configure: () => {},
      hasPlayServices: async () => true,
      /** As on Android: only a phone without an account asks for one. */
      signIn: async () => {
        account ??= mockChosen;
        return { type: 'success' };
      },
      signOut: async () => {
        account = undefined;
      },
      getTokens: async () => ({ accessToken: account }),
    },
  };
});
let mockChosen = '';

test('each customer signs in with the Google account they choose, whoever did so before', async () => {
  for (const name of ['marie', 'paul']) {
    mockChosen = name;
    expect(await signIn.withGoogle({ ios: '', web: '' })).toMatchObject({ accessToken: name });
  }
});
