import { checkCanadianPostalFormat, formatFullAddress, formatPostal } from './addresses';
import type { PostalAddress } from './people';
import { beginsRegion, regionCode } from './regions';

/** An address as the address form hands it over. The country is always the one where the customer lives. */
export type EnteredAddress = {
  /** Unit or apartment. */
  aptNumber?: string;
  /** Number and street. */
  address: string;
  city: string;
  /** Province or state, as its code or its name. `toAddressRecord` makes the code of it. */
  province: string;
  postal: string;
};
export type AddressField = keyof EnteredAddress;
/** While it is being typed. */
export type AddressDraft = Partial<EnteredAddress>;

const readPostal = (typed: string, country: string) => {
  const code = typed.replace(/\s/g, '').toUpperCase();
  // The last four digits of "78701-1234" only help the post to sort.
  if (country !== 'CA') return code.replace(/^(\d{5})-\d{4}$/, '$1');
  return /^\S{3}\s/.test(typed)
    ? `${code.slice(0, 3)} ${code.slice(3)}`
    : formatPostal(country, code);
};

/** What each field makes of what is typed or pasted. */
export const readAddress: Record<AddressField, (typed: string, country: string) => string> = {
  aptNumber: (typed) => typed.trimStart(),
  address: (typed) => typed.trimStart(),
  city: (typed) => typed.trimStart(),
  province: (typed) => typed.trimStart().toUpperCase(),
  postal: readPostal,
};

const isWholePostal = (postal: string, country: string) =>
  country === 'CA' ? checkCanadianPostalFormat(postal) : /^\d{5}$/.test(postal);

/** What is wrong with a field, as text fields take it. */
export type Judgement = { isUnfinished: boolean; isInvalid?: boolean };

/** Judges the fields that an address needs. An empty one is unfinished too. */
export const judgeAddress = (
  { address = '', city = '', province = '', postal = '' }: AddressDraft,
  country: string,
) => ({
  address: { isUnfinished: address.length < 5 },
  city: { isUnfinished: city.length < 3 },
  province: {
    isUnfinished: regionCode(province, country) === undefined,
    isInvalid: !beginsRegion(province, country),
  },
  postal: {
    isUnfinished: !isWholePostal(postal, country),
    isInvalid:
      country === 'CA'
        ? postal.length > 6 && !checkCanadianPostalFormat(postal)
        : !/^(\d{0,5}|\d{5}-\d{0,4})$/.test(postal),
  },
});

export const isFinished = (judged: Record<string, Judgement>) =>
  Object.values(judged).every(({ isUnfinished }) => !isUnfinished);

export const isCompleteAddress = (
  draft: AddressDraft | undefined,
  country: string,
): draft is EnteredAddress => isFinished(judgeAddress(draft ?? {}, country));

/** "5 - 123 Main" is unit 5 in 123 Main; only the street can be looked up. */
export const splitUnit = (typed: string) => {
  const [, unit = '', street = typed] = /^([^-]*\d[a-z]?)\s*-\s*(\d.*)$/i.exec(typed.trim()) ?? [];
  return { unit, street };
};

/** An entered address as records of people keep it. */
export const toAddressRecord = (
  { aptNumber = '', address, city, province: typed, postal }: EnteredAddress,
  country: string,
): PostalAddress => {
  const province = regionCode(typed, country) ?? typed.toUpperCase();
  return {
    aptNumber,
    address,
    city,
    province,
    postalCode: postal.replace(' ', ''),
    country,
    fullAddress: formatFullAddress(address, aptNumber, city, province, postal, country),
  };
};
