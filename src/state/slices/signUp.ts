import { namedSlice } from '@/state/slice';
import { formatPostal } from '@/domain/addresses';
import type { PostalAddress, SignUpForm } from '@/domain/people';

const empty: SignUpForm = {
  id: '',
  firstName: '',
  lastName: '',
  email: '',
  birthday: '',
  phoneNumber: '',
  address: '',
  aptNumber: '',
  city: '',
  province: '',
  postalCode: '',
  country: '',
  fullAddress: '',
  isSubscribed: true,
};
const slice = namedSlice('signUp', empty);

type KnownAtStart = Pick<SignUpForm, 'email'> & Partial<Pick<SignUpForm, 'firstName' | 'lastName'>>;

/** Opens the form for an account. A form that was left half done comes back under its own e-mail only. */
export const openSignUpForm = slice.on('openSignUpForm', (form, account: KnownAtStart) =>
  form.email && form.email.toLowerCase() === account.email.toLowerCase()
    ? form
    : { ...empty, ...account },
);
export const updateUserID = slice.set('updateUserID', 'id');
export const updateFirstName = slice.set('updateFirstName', 'firstName');
export const updateLastName = slice.set('updateLastName', 'lastName');
export const updateEmail = slice.set('updateEmail', 'email');
export const updateBirthday = slice.set('updateBirthday', 'birthday');
export const updatePhoneNumber = slice.set('updatePhoneNumber', 'phoneNumber');
export const updateIsSubscribed = slice.set('updateIsSubscribed', 'isSubscribed');
export const updateSelectedAddress = slice.on(
  'updateSelectedAddress',
  (
    form,
    { address, aptNumber, city, province, postalCode, country, fullAddress }: PostalAddress,
  ) => ({
    ...form,
    address,
    aptNumber,
    city,
    province,
    postalCode: formatPostal(country, postalCode),
    country,
    fullAddress,
  }),
);
export const resetSignUp = slice.reset('resetSignUp');

export default slice.reducer;
