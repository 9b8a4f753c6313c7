import type { SignUpForm } from '@/domain/people';

/** The filled-in form as the customer's record has it. */
export const profileOf = (
  {
    email,
    firstName,
    lastName,
    address,
    aptNumber,
    city,
    province,
    country,
    postalCode,
    phoneNumber,
    birthday,
    isSubscribed,
  }: SignUpForm,
  language: string,
) => ({
  email,
  firstName,
  lastName,
  address,
  address2: aptNumber,
  city,
  province,
  country,
  postal: postalCode.replace(/ /g, ''),
  language,
  mobile: phoneNumber,
  birthday,
  is_subscribed: isSubscribed,
});
