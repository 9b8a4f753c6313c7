import { namedSlice } from '@/state/slice';

const slice = namedSlice('settings', {
  /** "CA" or "US"; empty until the customer has chosen. Country rules and the products on sale follow it. */
  countryResidence: '',
  environment: 'staging' as 'staging' | 'production',
  showModalEnablePush: true,
  /** Whether the customer agreed to notifications in that modal. */
  wantsPush: false,
});

export const updateCountryResidence = slice.set('updateCountryResidence', 'countryResidence');
export const updateEnvironment = slice.set('updateEnvironment', 'environment');
export const updateShowModalEnablePush = slice.set(
  'updateShowModalEnablePush',
  'showModalEnablePush',
);
export const updateWantsPush = slice.set('updateWantsPush', 'wantsPush');

export default slice.reducer;
