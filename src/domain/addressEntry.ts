import {
  checkCanadianPostalFormat,
  checkContainLetterOrSymbol,
  checkContainNumberOrSymbol,
  formatFullAddress,
  formatPostal,
} from './addresses';
import type { PostalAddress } from './people';

/** An address as the address form hands it over. The country is always the one where the customer lives. */
export type EnteredAddress = {
  /** Unit or apartment. */
  aptNumber?: string;
  /** Number and street. */
  address: string;
  city: string;
  /** Province or state, two letters. */
  province: string;
  postal: string;
};
export type AddressField = keyof EnteredAddress;
/** While it is being typed. */
export type AddressDraft = Partial<EnteredAddress>;

const beginsWithText = (typed: string) => (/^\s/.test(typed) ? undefined : typed);

const readPostal = (typed: string, country: string) => {
  // A postal code has one blank, in its middle; a ZIP code has none.
  const blanks = country === 'CA' ? typed.slice(0, 3) + typed.slice(4) : typed;
  if (/\s/.test(blanks)) return undefined;
  return country === 'CA' ? formatPostal(country, typed.toUpperCase()) : typed;
};

/** What each field makes of what is typed; nothing where it refuses the change. */
const readers: Record<AddressField, (typed: string, country: string) => string | undefined> = {
  aptNumber: beginsWithText,
  address: beginsWithText,
  city: beginsWithText,
  province: (typed) => (/\s/.test(typed) ? undefined : typed.toUpperCase()),
  postal: readPostal,
};

export const changeAddress = (
  draft: AddressDraft | undefined,
  field: AddressField,
  typed: string,
  country: string,
): AddressDraft | undefined => {
  const read = readers[field](typed, country);
  return read === undefined ? draft : { ...draft, [field]: read };
};

const isWholePostal = (postal: string, country: string) =>
  country === 'CA'
    ? checkCanadianPostalFormat(postal)
    : postal.length === 5 && !checkContainLetterOrSymbol(postal);

export const isCompleteAddress = (
  draft: AddressDraft | undefined,
  country: string,
): draft is EnteredAddress => {
  const { address = '', city = '', province = '', postal = '' } = draft ?? {};
  return (
    address.length > 4 &&
    city.length > 2 &&
    province.length > 1 &&
    !checkContainNumberOrSymbol(province) &&
    isWholePostal(postal, country)
  );
};

/** Something in it can't be right, however it goes on. */
export const needsReview = ({ province = '', postal = '' }: AddressDraft, country: string) =>
  checkContainNumberOrSymbol(province) ||
  (postal.length > 6 && !checkCanadianPostalFormat(postal)) ||
  (country === 'US' && checkContainLetterOrSymbol(postal));

/** "5 - 123 Main" is unit 5 in 123 Main; only the street can be looked up. */
export const splitUnit = (typed: string) => {
  const [, unit = '', street = typed] = /^([^-]*\d[a-z]?)\s*-\s*(\d.*)$/i.exec(typed.trim()) ?? [];
  return { unit, street };
};

/** An entered address as records of people keep it. */
export const toAddressRecord = (
  { aptNumber = '', address, city, province, postal }: EnteredAddress,
  country: string,
): PostalAddress => ({
  aptNumber,
  address,
  city,
  province: province.toUpperCase(),
  postalCode: postal.replace(' ', ''),
  country,
  fullAddress: formatFullAddress(address, aptNumber, city, province.toUpperCase(), postal, country),
});
