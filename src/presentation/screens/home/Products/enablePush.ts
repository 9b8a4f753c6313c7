import { location } from '@/platform/location';
import { push } from '@/platform/push';
import { CleverTapTracker } from '@/services/analytics';
import { getSessionSignal } from '@/services/http/session';
import { updateGeolocation, updatePushNotification } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

/** Has the phone ask for both permissions, one after the other, and keeps what the customer allows. */
export const enablePush = async () => {
  const session = getSessionSignal();
  const token = await push.requestToken();
  store.dispatch(updatePushNotification(token));
  if (token) CleverTapTracker.pushNotification(token);
  const position = await location.find();
  if (position && !session.aborted) store.dispatch(updateGeolocation(position));
};
