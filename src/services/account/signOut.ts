import { cookies } from '@/platform/cookies';
import { pdf } from '@/platform/pdf';
import { share } from '@/platform/share';
import { Analytics } from '@/services/analytics';
import { HttpClientConfig } from '@/services/http/session';
import { leaveSupportChat } from '@/services/supportChatSession';
import { forgetCustomer, persistor, store } from '@/state/store';

/**
 * Forgets the account on this phone; country, language and settings stay. The signed-out area shows as soon as the token
 * is gone.
 */
export const logout = () => {
  Analytics.leave();
  store.dispatch(forgetCustomer());
  // At once: an app that is closed now must not start signed in.
  persistor.flush();
  HttpClientConfig.clearToken();
  cookies.clear();
  void pdf.clearCache();
  void share.removeDocuments();
  void leaveSupportChat();
};
