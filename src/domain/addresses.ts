type Text = string | null | undefined;

const symbols = '$&+,:;=?@#|\'<>.^*()%!_-';
const holdsAny = (text: string, characters: string) =>
  [...text].some((character) => characters.includes(character));

/** What doesn't belong into a province code, and into a ZIP code. */
export const checkContainNumberOrSymbol = (text: string) => /\d/.test(text) || holdsAny(text, symbols);
export const checkContainLetterOrSymbol = (text: string) =>
  /[a-z]/i.test(text) || holdsAny(text, symbols);

export const checkCanadianPostalFormat = (postal: string) =>
  /^[a-z]\d[a-z] \d[a-z]\d$/i.test(postal);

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
