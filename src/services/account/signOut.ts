import { HttpClientConfig } from '@/services/http/session';
import { leaveSupportChat } from '@/services/supportChatSession';
import {
  resetCardInputs,
  resetCreditCard,
  updateCardSelectedForPayment,
} from '@/state/slices/payment';
import { resetNewPet, resetPetsOnAccount } from '@/state/slices/pet';
import { resetPolicies } from '@/state/slices/policies';
import { resetSignUp } from '@/state/slices/signUp';
import { resetTravellersOnAccount } from '@/state/slices/travellers';
import { resetUser } from '@/state/slices/user';
import { updateGeolocation, updateToken, updateZendeskToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

/**
 * Forgets the account on this phone; country, language and settings stay. The signed-out area shows as soon as the token
 * is gone.
 */
export const logout = () => {
  for (const action of [
    updateToken(null),
    resetUser(),
    resetSignUp(),
    resetCreditCard(),
    resetCardInputs(),
    updateCardSelectedForPayment(null),
    resetTravellersOnAccount(),
    resetPetsOnAccount(),
    resetNewPet(),
    resetPolicies(),
    updateGeolocation({ latitude: null, longitude: null }),
    updateZendeskToken(null),
  ]) {
    store.dispatch(action);
  }
  HttpClientConfig.clearToken();
  void leaveSupportChat();
};
