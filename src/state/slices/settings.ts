import { createSlice } from '@reduxjs/toolkit';
import { setters } from '../setters';

const initialState = {
  /** "CA" or "US"; empty until the customer has chosen. Country rules and the products on sale follow it. */
  countryResidence: '' as string,
  environment: 'staging' as 'staging' | 'production',
  showModalEnablePush: true as boolean,
};

const slice = createSlice({
  name: 'settings',
  initialState,
  reducers: setters(initialState, {
    updateCountryResidence: 'countryResidence',
    updateEnvironment: 'environment',
    updateShowModalEnablePush: 'showModalEnablePush',
  }),
});

export const { updateCountryResidence, updateEnvironment, updateShowModalEnablePush } =
  slice.actions;
export default slice.reducer;
