import { travelAmounts } from '@/domain/planLines/travelAmounts';

/** What the insurers of a country offer, and whom they insure. Amounts are whole dollars. */
export type CountryAvailability = {
  key: 'CA' | 'US';
  /** The travel insurer. */
  provider: string;
  lifeProvider?: string;
  termLifeProvider: string;
  kidsProvider?: string;
  deductibles: readonly number[];
  cancellationAmounts?: readonly number[];
  interruptionAmounts?: readonly number[];
  /** Ages are whole years, but for the US `lifeMaxAge`. */
  overAge: number;
  covidMaxAge: number;
  termLifeOverAge?: number;
  lifeOverAge?: number;
  /** In the USA written as years and months: 64.6 is 64 years and 6 months. */
  lifeMaxAge: number;
  lifeADDMaxAge?: number;
  lifeUnderAge: number;
  incomeProtectionMaxAge?: number;
  lifeUADDUnderAge?: number;
  lifeUADDMaxAge?: number;
  specialStates?: readonly string[];
  /** Who lives there is only offered the plan for trips inside the USA. */
  internationalRestrictedStates?: readonly string[];
  /** The longest trip of each kind, in days. */
  tripLength: {
    singleTripUnderSixy?: number;
    multiTripPreDeparture?: number;
    usaPlus?: number;
    international?: number;
    tripProtection?: number;
  };
  minBMI?: number;
  maxBMI?: number;
  maxTermLifeBMI?: number;
  /** "None of the above" in each health question of Canadian life insurance. */
  allNoneAboveAnswerCodes?: readonly string[];
};

const canada = {
  key: 'CA',
  provider: 'TUGO',
  lifeProvider: 'IA',
  termLifeProvider: 'TEACHERS_LIFE',
  kidsProvider: 'MSH_KIDS_CANADA',
  ...travelAmounts.CA,
  overAge: 59,
  covidMaxAge: 75,
  termLifeOverAge: 60,
  lifeOverAge: 55,
  lifeMaxAge: 69,
  lifeADDMaxAge: 84,
  lifeUnderAge: 18,
  incomeProtectionMaxAge: 65,
  tripLength: { singleTripUnderSixy: 365, multiTripPreDeparture: 365 },
  minBMI: 18,
  maxBMI: 33,
  maxTermLifeBMI: 35,
  allNoneAboveAnswerCodes: ['q1a3', 'q2a5', 'q3a5', 'q4a9', 'q5a4', 'q6a5'],
} as const satisfies CountryAvailability;

const usa = {
  key: 'US',
  provider: 'IMG',
  termLifeProvider: 'OCCIDENTAL_LIFE',
  ...travelAmounts.US,
  overAge: 79,
  covidMaxAge: 75,
  lifeMaxAge: 64.6,
  lifeUnderAge: 18,
  lifeUADDUnderAge: 18,
  lifeUADDMaxAge: 70,
  specialStates: ['KS', 'FL', 'MO', 'VA', 'WA'],
  internationalRestrictedStates: ['NY'],
  tripLength: { usaPlus: 87, international: 362, tripProtection: 87 },
} as const satisfies CountryAvailability;

/** Screens of one country's products read their limits here, whatever country the customer lives in. */
export const countries = { CA: canada, US: usa };

export const COUNTRY_AVAILABILITY: readonly CountryAvailability[] = [canada, usa];

/** So many days before its end a multi-trip policy counts as running out, where the server names no number. */
export const MULTI_TRIP_EXPIRY_OFFSET = 400;
