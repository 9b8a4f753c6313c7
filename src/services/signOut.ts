import { HttpClientConfig } from './session';
import { updateToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

/** Forgets the account on this phone; country, language and settings stay. */
export const logout = () => {
  store.dispatch(updateToken(null));
  HttpClientConfig.clearToken();
};
