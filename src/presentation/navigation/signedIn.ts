import type { RootState } from '@/state/store';

/** Who has signed up but not finished is still asked for the rest in the signed-out area. */
export const isSignedIn = ({ userAppInfo, user }: Pick<RootState, 'userAppInfo' | 'user'>) =>
  userAppInfo.token !== null &&
  (userAppInfo.signUpComplete || ![user.address, user.city, user.province].includes(''));
