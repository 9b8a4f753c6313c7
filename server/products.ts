/*
 * Holds the catalogue of what is sold and the lookups into it. Each provider has a country, a line
 * of insurance and groups of products, and each group lists the plan codes that pricing gives its
 * items. Other code goes both ways: productOf leads from a group to its icon, name and ages, and
 * groupOfPlan from plan codes back to the group. Eligibility needs both, and payments read from
 * here whether a price comes due every month.
 */
import type { ProductCode } from '../src/domain/policies/kinds';
import { words } from './words';

/**
 * The icon is more than a picture: eligibility reads from it whether somebody may hold several
 * policies of the kind. Both ages are included in the range. A product can be listed without
 * codes, as top_up is, but then groupOfPlan never finds it. Names in two languages are written as
 * one text with a bar between them and go through words.
 */
const product = (
  icon: ProductCode,
  name: string,
  ages: [from: number, to: number],
  ...codes: string[]
) => ({ icon, name: words(name), ages, codes });

type Provider = {
  /**
   * Decides whether eligibility looks for a person's home among the states or the provinces.
   */
  country: 'CA' | 'US';
  /**
   * PROPERTY_INSURANCE makes eligibility answer for the home as well as for the people.
   */
  line: 'TRAVEL_INSURANCE' | 'LIFE_INSURANCE' | 'PROPERTY_INSURANCE';
  /**
   * Where this is set, planOf asks for the same total again every month. Where it is left out, the
   * price is paid once, unless the quote is billed in instalments.
   */
  monthly?: boolean;
  /**
   * The keys are the group names that callers pass to productOf. Their order counts: a trip with
   * PL-SMED-3 and PL-SBAG-1 belongs to single_trip, because that group stands before
   * single_trip_baggage. A new group for extras therefore belongs after the main ones.
   */
  products: Record<string, ReturnType<typeof product>>;
};

/** What the agency sells: by insurer, the groups of products with their plan codes. */
export const providers: Record<string, Provider> = {
  TUGO: {
    country: 'CA',
    line: 'TRAVEL_INSURANCE',
    products: {
      single_trip: product(
        'SINGLE_TRIP',
        'Single Trip Medical | Soins médicaux, voyage unique',
        [0, 89],
        'PL-SMED-3',
        'PL-SMED-4',
      ),
      multi_trip: product(
        'MULTI_TRIP',
        'Multi Trip Medical | Soins médicaux, voyages multiples',
        [0, 89],
        'PL-MMED-3',
        'PL-MMED-18',
      ),
      single_trip_cancellation_interruption: product(
        'TRIPCAN_TRIPINT',
        'Trip Cancellation & Trip Interruption | Annulation et interruption de voyage',
        [0, 89],
        'PL-STCAN-1',
      ),
      multi_trip_cancellation_interruption: product(
        'TRIPCAN_TRIPINT',
        'Trip Cancellation & Trip Interruption | Annulation et interruption de voyage',
        [0, 89],
        'PL-MTCAN-1',
      ),
      single_trip_interruption: product(
        'TRIPCAN_TRIPINT',
        'Trip Interruption | Interruption de voyage',
        [0, 89],
        'PL-STI-1',
      ),
      multi_trip_interruption: product(
        'TRIPCAN_TRIPINT',
        'Trip Interruption | Interruption de voyage',
        [0, 89],
        'PL-MTI-1',
      ),
      top_up: product(
        'TOP_UP',
        'Single Trip Top-up | Complément de voyage unique (top-up)',
        [0, 89],
      ),
      single_trip_baggage: product('TRAVEL', 'Baggage | Bagages', [0, 89], 'PL-SBAG-1'),
    },
  },
  MSH_CANADA: {
    country: 'CA',
    line: 'TRAVEL_INSURANCE',
    products: {
      pandemic: product('PANDEMIC', 'Pandemic | Pandémie', [0, 75], 'MSHCA_PAN_1'),
    },
  },
  LLOYDS_VTC: {
    country: 'CA',
    line: 'TRAVEL_INSURANCE',
    products: {
      visitors_to_canada: product(
        'TRAVEL',
        'Visitors to Canada | Visiteurs au Canada',
        [0, 84],
        'VTC_1',
      ),
    },
  },
  LLOYDS_SUPER_VISA: {
    country: 'CA',
    line: 'TRAVEL_INSURANCE',
    products: {
      super_visa: product('TRAVEL', 'Super Visa | Super visa', [0, 84], 'SUPER_VISA_1'),
    },
  },
  IA: {
    country: 'CA',
    line: 'LIFE_INSURANCE',
    monthly: true,
    products: {
      life: product('LIFE', 'Life Insurance | Assurance vie', [18, 68], 'IA_LIFE'),
      ci: product('CI', 'Critical Illness | Assurance maladies graves', [18, 68], 'IA_CI'),
      cancer: product('CANCER', 'Cancer Insurance | Assurance cancer', [18, 68], 'IA_CANCER'),
      add: product('ADD', 'AD&D Insurance | Assurance D&MA', [18, 84], 'IA_ADD'),
    },
  },
  TEACHERS_LIFE: {
    country: 'CA',
    line: 'LIFE_INSURANCE',
    monthly: true,
    products: {
      term_life: product(
        'TERM_LIFE',
        'Term Life Insurance | Assurance vie temporaire',
        [18, 60],
        'TERM_LIFE_CA_10',
        'TERM_LIFE_CA_15',
        'TERM_LIFE_CA_20',
        'TERM_LIFE_CA_25',
      ),
    },
  },
  MSH_KIDS_CANADA: {
    country: 'CA',
    line: 'LIFE_INSURANCE',
    products: {
      kids: product('KIDS', 'Kids Insurance | Assurance enfants', [0, 26], 'MSHCA_KID_1'),
    },
  },
  AIG_CANADA: {
    country: 'CA',
    line: 'LIFE_INSURANCE',
    monthly: true,
    products: {
      hospital_cash: product(
        'HOSPITAL_CASH',
        'Hospital Cash | Prestation hospitalière',
        [18, 68],
        'HOSPITAL_CASH_1',
      ),
      income_protection: product(
        'INCOME_PROTECTION',
        'Income Protection | Protection du revenu',
        [18, 65],
        'INCOME_PROTECTION_1',
      ),
    },
  },
  IMG: {
    country: 'US',
    line: 'TRAVEL_INSURANCE',
    products: {
      domestic: product(
        'TRAVEL',
        // One plan, sold both as medical cover inside the USA and as trip protection.
        'Single Trip Medical, Trip Cancellation & Trip Interruption',
        [0, 99],
        'TCSEG',
        'TCSG2',
        'TCSEH',
        '101',
      ),
      international: product('SINGLE_TRIP', 'Single Trip Medical', [0, 99], 'PPLIG'),
    },
  },
  MSH_USA: {
    country: 'US',
    line: 'TRAVEL_INSURANCE',
    products: { pandemic: product('PANDEMIC', 'Pandemic', [0, 75], 'MSHUS_PAN_1') },
  },
  OCCIDENTAL_LIFE: {
    country: 'US',
    line: 'LIFE_INSURANCE',
    monthly: true,
    products: {
      term_life: product(
        'TERM_LIFE',
        'Term Life Insurance',
        [18, 64],
        'TERM_LIFE_US_10',
        'TERM_LIFE_US_20',
        'TERM_LIFE_US_30',
      ),
    },
  },
  AIG_USA: {
    country: 'US',
    line: 'LIFE_INSURANCE',
    monthly: true,
    products: { add: product('ADD', 'AD&D Insurance', [18, 70], 'AIG_US_ADD') },
  },
  MSI: {
    country: 'US',
    line: 'PROPERTY_INSURANCE',
    monthly: true,
    products: { renter: product('RENTER', 'Renter Insurance', [18, 120], 'MSI_RENTER_1') },
  },
  BOOST_PET: {
    country: 'US',
    line: 'PROPERTY_INSURANCE',
    monthly: true,
    products: { accident_illness: product('PET', 'Pet Insurance', [18, 120]) },
  },
};

export const productOf = (provider: string, group: string) =>
  providers[provider]?.products[group] ?? product('TRAVEL', group, [0, 120]);

/** The group of a plan. Of several plans, such as a trip's with baggage cover, it is the one listed first above. */
export const groupOfPlan = (provider: string, ...planCodes: string[]) =>
  Object.entries(providers[provider]?.products ?? {}).find(([, { codes }]) =>
    codes.some((code) => planCodes.includes(code)),
  )?.[0];
