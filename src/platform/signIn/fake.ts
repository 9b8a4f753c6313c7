import type { SignIn } from './types';

export const signIn: jest.Mocked<SignIn> = {
  withApple: jest.fn(async () => ({
    status: 'signedIn',
    identityToken: 'apple-identity',
    authorizationCode: 'apple-code',
  })),
  withGoogle: jest.fn(async () => ({ status: 'signedIn', accessToken: 'google-token' })),
  withFacebook: jest.fn(async () => ({ status: 'signedIn', accessToken: 'facebook-token' })),
  leaveGoogle: jest.fn(async () => {}),
};
