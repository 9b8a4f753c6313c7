import { location } from '@/platform/location';
import { push } from '@/platform/push';
import { registerDevice } from '@/services/account/accountLoads';
import { CleverTapTracker } from '@/services/analytics';
import { getSessionSignal } from '@/services/http/session';
import { updateWantsPush } from '@/state/slices/settings';
import { updateGeolocation, updatePushNotification } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

/** Has the phone ask for both permissions, one after the other, and keeps what the customer allows. */
export const enablePush = async () => {
  const session = getSessionSignal();
  store.dispatch(updateWantsPush(true));
  const token = await push.requestToken();
  store.dispatch(updatePushNotification(token));
  if (token) CleverTapTracker.pushNotification(token);
  const position = await location.find();
  if (position && !session.aborted) store.dispatch(updateGeolocation(position));
};

/**
 * The stored push token. A missing one is fetched without a dialog, and the agency hears of it: the phone may have had no
 * connection when the customer allowed notifications, or they did so later in its settings.
 */
export const findPushToken = async () => {
  const { userAppInfo, settings } = store.getState();
  if (userAppInfo.pushNotification) return userAppInfo.pushNotification;
  const session = getSessionSignal();
  const token = await push.findToken(settings.wantsPush);
  if (!token || session.aborted) return null;
  store.dispatch(updatePushNotification(token));
  registerDevice(token);
  return token;
};
