import { emailAddress, phoneNumber, read, webAddress } from './buildSetting';

/** How customers reach the agency and the insurers: every telephone number and address that a text or button shows. */
export const contacts = {
  claimsPhone: read(
    'CLAIMS_PHONE',
    process.env.EXPO_PUBLIC_CLAIMS_PHONE,
    '+1 800 555 0100',
    phoneNumber,
  ),
  claimsPage: read(
    'CLAIMS_PAGE',
    process.env.EXPO_PUBLIC_CLAIMS_PAGE,
    'https://claims.velko.example',
    webAddress,
  ),
  supportEmail: read(
    'SUPPORT_EMAIL',
    process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
    'support@velko.example',
    emailAddress,
  ),
  supportPhoneTollFree: read(
    'SUPPORT_PHONE_TOLL_FREE',
    process.env.EXPO_PUBLIC_SUPPORT_PHONE_TOLL_FREE,
    '+1 800 555 0101',
    phoneNumber,
  ),
  supportPhoneInternational: read(
    'SUPPORT_PHONE_INTERNATIONAL',
    process.env.EXPO_PUBLIC_SUPPORT_PHONE_INTERNATIONAL,
    '+1 604 555 0102',
    phoneNumber,
  ),
};
