import { namedSlice } from '@/state/slice';

const slice = namedSlice('settings', {
  /** "CA" or "US"; empty until the customer has chosen. Country rules and the products on sale follow it. */
  countryResidence: '',
  environment: 'staging' as 'staging' | 'production',
  showModalEnablePush: true,
});

export const updateCountryResidence = slice.set('updateCountryResidence', 'countryResidence');
export const updateEnvironment = slice.set('updateEnvironment', 'environment');
export const updateShowModalEnablePush = slice.set(
  'updateShowModalEnablePush',
  'showModalEnablePush',
);

export default slice.reducer;
