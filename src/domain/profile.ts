import { toAddressRecord, type EnteredAddress } from './addressEntry';
import { validateEmail } from './emails';
import type { Traveller, TravellerAddress, UserProfile } from './people';
import { digitsOf, isWholePhone } from './phoneNumbers';

type Home = Partial<Record<'address' | 'city' | 'province', string | null>>;

/** An empty text was left unfinished. Null only says that the server doesn't know that part, unless it knows none. */
export const isAddressFinished = ({ address, city, province }: Home) => {
  const parts = [address, city, province];
  return parts.some(Boolean) && !parts.includes('');
};

type Contact = 'email' | 'mobile';

/** A number from abroad may be on file, and is marked: it is no reason to keep anybody from correcting the rest. */
const isPhoneRight = (phone: string, onFile?: string | null) =>
  digitsOf(phone) === digitsOf(onFile ?? '') || isWholePhone(phone);

export const canSaveProfile = (
  user: Pick<UserProfile, 'firstName' | 'lastName' | Contact>,
  phoneOnFile?: string,
) =>
  Boolean(user.firstName && user.lastName && user.mobile) &&
  validateEmail(user.email) &&
  isPhoneRight(user.mobile, phoneOnFile);

type Member = Pick<Traveller, 'first_name' | 'last_name'> &
  Partial<Pick<Traveller, 'address' | 'birthday' | 'relationship' | Contact>>;

/** E-mail and phone are optional. Visitors from abroad have no address field at all, and can be saved without. */
export const canSaveMember = (
  { email, mobile, ...member }: Member,
  phoneOnFile?: Member['mobile'],
) =>
  Boolean(member.first_name && member.last_name) &&
  Boolean(member.birthday && member.relationship) &&
  member.address !== '' &&
  (!email || validateEmail(email)) &&
  (!mobile || isPhoneRight(mobile, phoneOnFile));

/** An entered address under the field names that the customer's and the family's records share. */
export const addressFieldsOf = (entered: EnteredAddress, country: string) => {
  const { aptNumber, postalCode, fullAddress, ...address } = toAddressRecord(entered, country);
  return { ...address, address2: aptNumber, postal: postalCode };
};

/** The same with the line that only the family's records have. */
export const memberAddressOf = (entered: EnteredAddress, country: string): TravellerAddress => ({
  ...addressFieldsOf(entered, country),
  full_address: toAddressRecord(entered, country).fullAddress,
});
