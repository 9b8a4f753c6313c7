import { classicSlice } from '@/state/slice';
import { formateAddress, formatPostal, getCountryNameByCode } from '@/domain/addresses';
import type { InsuredAddress, PostalAddress } from '@/domain/people';
import type { PersonPricing } from '@/domain/pricing';
import type { QuoteResponse } from '@/domain/quotes';

/** Read only by requests that no screen calls: the renters flow keeps its answers in `answers`. */
const initialRenter = {
  /** Addresses offered for insurance. */
  insuredAddress: [] as InsuredAddress[],
  renterQuote: {} as Partial<QuoteResponse>,
  /** The address becomes the customer's own. */
  isNewAddress: false,
  renterPricing: {} as Partial<PersonPricing>,
  selectedPolicyStartDate: '',
  newProperty: {
    aptNumber: '',
    address: '',
    city: '',
    province: '',
    postalCode: '',
    country: '',
    fullAddress: '',
  } as PostalAddress,
};

const slice = classicSlice('renter', initialRenter);
const property = slice.at('newProperty');

/** The country can be written out already. */
const countryName = (country = '') =>
  country.length > 2 ? country : getCountryNameByCode(country);

export const updateNewRenterAddress = property.on(
  'UPDATE_NEW_RENTER_ADDRESS',
  ['address'],
  (
    _,
    {
      address,
      aptNumber = '',
      city,
      province,
      postalCode,
      country,
    }: Omit<PostalAddress, 'aptNumber' | 'fullAddress'> & { aptNumber?: string },
  ) => {
    const postal = formatPostal(country, postalCode);
    const street = formateAddress(address, aptNumber);
    const name = countryName(country);
    return {
      address,
      aptNumber,
      city,
      province,
      postalCode: postal,
      country,
      fullAddress:
        country === 'CA'
          ? `${street} ${city}, ${province} ${postal} ${name}`
          : [street, city, province, postal, name].join(', '),
    };
  },
);
export const updateNewRenterAddrText = property.set(
  'UPDATE_NEW_RENTER_ADDR_TEXT',
  'fullAddress',
  'text',
);
export const updateNewRenterStreetAddr = property.set('UPDATE_NEW_RENTER_STREET_ADDR', 'address');
export const updateNewRenterAptNumber = property.set('UPDATE_NEW_RENTER_APT_NUMBER', 'aptNumber');
export const updateNewRenterCity = property.set('UPDATE_NEW_RENTER_CITY', 'city');
export const updateNewRenterProvince = property.set('UPDATE_NEW_RENTER_PROVINCE', 'province');
export const updateNewRenterPostalCode = property.set(
  'UPDATE_NEW_RENTER_POSTAL_CODE',
  'postalCode',
);
export const updateNewRenterCountry = property.set('UPDATE_NEW_RENTER_COUNTRY', 'country');
export const resetAddress = property.reset(
  'RESET_ADDRESS',
  'address',
  'aptNumber',
  'city',
  'province',
  'postalCode',
  'fullAddress',
);

export const updatePolicyStartDate = slice.set(
  'UPDATE_POLICY_START_DATE',
  'selectedPolicyStartDate',
  'date',
);
export const updateRenterPricing = slice.set('UPDATE_RENTER_PRICING', 'renterPricing', 'pricing');
export const updateRenterQuote = slice.set('UPDATE_QUOTE_SUMMARY', 'renterQuote');
export const updateIsNewAddress = slice.set('UPDATE_IS_NEW_ADDRESS', 'isNewAddress', 'isNew');
export const updateInsuredAddress = slice.set('UPDATE_INSURED_ADDRESS_LIST', 'insuredAddress');

const replaceRenter = slice.on(
  'RESET_RENTER',
  ['renter'],
  (_, renter: typeof initialRenter) => renter,
);
export const resetRenter = () => replaceRenter(initialRenter);

export const renterReducers = slice.reducer;
