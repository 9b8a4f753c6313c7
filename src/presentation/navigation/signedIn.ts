import { isAddressFinished } from '@/domain/profile';
import type { RootState } from '@/state/store';

/** A customer with a token but an unfinished profile stays in the signed-out area to finish it. */
export const isSignedIn = ({ userAppInfo, user }: Pick<RootState, 'userAppInfo' | 'user'>) =>
  userAppInfo.token !== null &&
  (userAppInfo.signUpComplete || (user.hasAddress ?? isAddressFinished(user)));
