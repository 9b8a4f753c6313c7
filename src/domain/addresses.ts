type Text = string | null | undefined;

const holdsSymbol = (text: string) => /[$&+,:;=?@#|'<>.^*()%!_-]/.test(text);
export const checkContainNumber = (text: string) => /\d/.test(text);
export const checkContainLetter = (text: string) => /[a-z]/i.test(text);

/** What no province code holds, and what no ZIP code holds. */
export const checkContainNumberOrSymbol = (text: string) =>
  checkContainNumber(text) || holdsSymbol(text);
export const checkContainLetterOrSymbol = (text: string) =>
  checkContainLetter(text) || holdsSymbol(text);

/** Accepts any letters; `postCheck` only those that Canada Post uses. */
export const checkCanadianPostalFormat = (postal: string) =>
  /^[a-z]\d[a-z] \d[a-z]\d$/i.test(postal);

export const postCheck = /^[ABCEGHJ-NPRSTVXY]\d[ABCEGHJ-NPRSTV-Z] \d[ABCEGHJ-NPRSTV-Z]\d$/;
export const zipCheck = /^\d{5}(-\d{4})?$/;

export const validatePostal = (country: string, code: string) =>
  (country === 'CA' ? postCheck : zipCheck).test(code);
/** The maximum length of the postal code field. */
export const postalLength = (country: string) => (country === 'CA' ? 7 : 10);
export const validatePostalLength = (country: string, code: Text) =>
  (country === 'CA' ? [7] : [5, 10]).includes(code?.length ?? 0);

/** "M5V2T6" as "M5V 2T6". */
export const formatPostal = (country: Text, postal: Text) =>
  country === 'CA' && postal && postal.length > 5
    ? postal.replace(/^(...)(?=\w)/, '$1 ')
    : (postal ?? '');

const countryNames: Partial<Record<string, string>> = { CA: 'Canada', US: 'United States' };

export const getCountryNameByCode = (country: Text) =>
  countryNames[country?.toUpperCase() ?? ''] ?? '';

export const formateAddress = (address: Text, apartment?: Text) =>
  apartment ? `${apartment} - ${address ?? ''}` : (address ?? '');

/** An address on one line, as each country writes it. */
export const formatFullAddress = (
  address: Text,
  apartment: Text,
  city: Text,
  province: Text,
  postal: Text,
  country: Text,
) => {
  if (!address && !city && !country) return '';
  const street = formateAddress(address, apartment);
  return country === 'CA'
    ? `${street} ${city ?? ''}, ${province ?? ''} ${formatPostal(country, postal)} Canada`
    : [street, city, province, postal, getCountryNameByCode(country)].join(', ');
};

type AddressRecord = Partial<
  Record<'address' | 'address2' | 'city' | 'province' | 'postal' | 'country', Text>
>;

/** The start of a person's address followed by "...", for a row of a form. */
export const shortAddress = ({
  address,
  address2,
  city,
  province,
  postal,
  country,
}: AddressRecord) => {
  const line = formatFullAddress(address, address2, city, province, postal, country);
  return line && `${line.slice(0, 30)}...`;
};

/** An address in three lines. `afterUnit` stands between the apartment, if there is one, and the street. */
export const addressLinesOf = (
  {
    address,
    address2,
    city,
    province,
    postal,
  }: Partial<Record<'address' | 'address2' | 'city' | 'province' | 'postal', Text>>,
  afterUnit = ', ',
) => [
  [address2?.trim(), address?.trim()].filter(Boolean).join(afterUnit),
  [city, province].filter(Boolean).join(', '),
  postal ?? '',
];
