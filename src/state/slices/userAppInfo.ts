import { createSlice } from '@reduxjs/toolkit';
import { setters } from '../setters';

const initialState = {
  token: null as string | null,
  zendeskToken: null as string | null,
  signUpComplete: false as boolean,
  pushNotification: null as string | null,
  /** Set when a purchase is done: home then asks for a store review. */
  showInAppReview: false as boolean,
  geolocation: undefined as { latitude: number | null; longitude: number | null } | undefined,
};

const slice = createSlice({
  name: 'userAppInfo',
  initialState,
  reducers: setters(initialState, {
    updateToken: 'token',
    updateZendeskToken: 'zendeskToken',
    updateSignUpComplete: 'signUpComplete',
    updatePushNotification: 'pushNotification',
    updateShowInAppReview: 'showInAppReview',
    updateGeolocation: 'geolocation',
  }),
});

export const {
  updateToken,
  updateZendeskToken,
  updateSignUpComplete,
  updatePushNotification,
  updateShowInAppReview,
  updateGeolocation,
} = slice.actions;
export default slice.reducer;
