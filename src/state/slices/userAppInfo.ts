import { namedSlice } from '@/state/slice';

const slice = namedSlice('userAppInfo', {
  token: null as string | null,
  zendeskToken: null as string | null,
  signUpComplete: false,
  pushNotification: null as string | null,
  /** Set when a purchase is done: home then asks for a store review. */
  showInAppReview: false,
  geolocation: undefined as { latitude: number | null; longitude: number | null } | undefined,
});

export const updateToken = slice.set('updateToken', 'token');
export const updateZendeskToken = slice.set('updateZendeskToken', 'zendeskToken');
export const updateSignUpComplete = slice.set('updateSignUpComplete', 'signUpComplete');
export const updatePushNotification = slice.set('updatePushNotification', 'pushNotification');
export const updateShowInAppReview = slice.set('updateShowInAppReview', 'showInAppReview');
export const updateGeolocation = slice.set('updateGeolocation', 'geolocation');

export default slice.reducer;
