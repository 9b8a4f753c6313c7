import type { NotSignedIn, SignIn } from './types';

const unavailable = async (): Promise<NotSignedIn> => ({ status: 'unavailable' });

export const signIn: SignIn = {
  withApple: unavailable,
  withGoogle: unavailable,
  withFacebook: unavailable,
  leaveGoogle: async () => {},
};
