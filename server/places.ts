/**
 * These lists of places decide where insurance can be sold and what visitors choose from. The
 * codes in provinces and the keys of states are what eligibility checks a home against, and
 * isServed then takes out the few regions left uncovered.
 */
export const provinces = 'AB BC MB NB NL NS NT NU ON PE QC SK YT'.split(' ');

/**
 * Renters' pricing looks for its codes among these keys too, so a state without an entry here
 * can't be sold to.
 */
export const states = {
  AL: 'Alabama',
  AK: 'Alaska',
  AZ: 'Arizona',
  AR: 'Arkansas',
  CA: 'California',
  CO: 'Colorado',
  CT: 'Connecticut',
  DE: 'Delaware',
  DC: 'District of Columbia',
  FL: 'Florida',
  GA: 'Georgia',
  HI: 'Hawaii',
  ID: 'Idaho',
  IL: 'Illinois',
  IN: 'Indiana',
  IA: 'Iowa',
  KS: 'Kansas',
  KY: 'Kentucky',
  LA: 'Louisiana',
  ME: 'Maine',
  MD: 'Maryland',
  MA: 'Massachusetts',
  MI: 'Michigan',
  MN: 'Minnesota',
  MS: 'Mississippi',
  MO: 'Missouri',
  MT: 'Montana',
  NE: 'Nebraska',
  NV: 'Nevada',
  NH: 'New Hampshire',
  NJ: 'New Jersey',
  NM: 'New Mexico',
  NY: 'New York',
  NC: 'North Carolina',
  ND: 'North Dakota',
  OH: 'Ohio',
  OK: 'Oklahoma',
  OR: 'Oregon',
  PA: 'Pennsylvania',
  RI: 'Rhode Island',
  SC: 'South Carolina',
  SD: 'South Dakota',
  TN: 'Tennessee',
  TX: 'Texas',
  UT: 'Utah',
  VT: 'Vermont',
  VA: 'Virginia',
  WA: 'Washington',
  WV: 'West Virginia',
  WI: 'Wisconsin',
  WY: 'Wyoming',
};

/** The few places without travel insurance: there a customer learns that we don't serve the region yet. */
export const unserved = ['NU', 'AK'];

/**
 * Tells only that a place isn't on the list above. An unknown code passes as well, so callers also
 * look it up in provinces or states.
 */
export const isServed = (place = '') => !unserved.includes(place);

const visitorsCountries =
  'AR AU BD BR CL CN CO CU DE DZ EG ES FR GB GH GR HK HT ID IE IL IN IR IT JM JO JP KE KR LB LK MA MX MY NG NL NP NZ PE PH PK PL PT RO RU SA SG SN SY TH TN TR TT TW UA US VE VN ZA'.split(
    ' ',
  );

/** Where visitors to Canada can come from, in the order of their names. */
export const countriesIn = (language: string) => {
  // Names and sorting share one language, so the order changes with it: DE stands under G as
  // Germany, but under A as Allemagne in French.
  const names = new Intl.DisplayNames(language, { type: 'region' });
  return visitorsCountries
    .map((code) => ({ code, name: names.of(code) ?? code }))
    .sort((one, other) => one.name.localeCompare(other.name, language));
};
