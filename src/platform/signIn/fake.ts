import type { SignIn } from './types';

export const signIn = {
  withApple: jest.fn<ReturnType<SignIn['withApple']>, []>(async () => ({
    status: 'signedIn',
    identityToken: 'apple-identity',
    authorizationCode: 'apple-code',
  })),
  withGoogle: jest.fn<ReturnType<SignIn['withGoogle']>, Parameters<SignIn['withGoogle']>>(
    async () => ({ status: 'signedIn', accessToken: 'google-token' }),
  ),
  withFacebook: jest.fn<ReturnType<SignIn['withFacebook']>, []>(async () => ({
    status: 'signedIn',
    accessToken: 'facebook-token',
  })),
  leaveGoogle: jest.fn(async () => {}),
} satisfies SignIn;
