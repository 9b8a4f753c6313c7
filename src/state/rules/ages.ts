import { getCurrentCountrySettings } from './countrySettings';
import { ageAtNearestBirthday, calculateAge } from '@/domain/ages';
import type { Day } from '@/domain/dates';

type Limit =
  | 'overAge'
  | 'covidMaxAge'
  | 'lifeUnderAge'
  | 'lifeMaxAge'
  | 'lifeOverAge'
  | 'termLifeOverAge'
  | 'lifeADDMaxAge'
  | 'incomeProtectionMaxAge';

const below = (age: number, limit: number) => age < limit;
const from = (age: number, limit: number) => age >= limit;
const above = (age: number, limit: number) => age > limit;

/** Compares an age with a limit of the customer's country. False if the country has no such limit. */
const age =
  (compare: typeof below, limit: Limit, measure = calculateAge) =>
  (birth: Day) => {
    const years = getCurrentCountrySettings()?.[limit];
    return years !== undefined && compare(measure(birth), years);
  };

export const isOverAge = age(above, 'overAge');
export const isCovidOverMaxAge = age(above, 'covidMaxAge');
export const isLifeUnderAge = age(below, 'lifeUnderAge');
export const isLifeOverMaxAge = age(from, 'lifeMaxAge');
export const isHospitalCashOverMaxAge = isLifeOverMaxAge;
export const isIncomeProtectionOverMaxAge = age(above, 'incomeProtectionMaxAge');
export const isTermLifeOverAge = age(above, 'termLifeOverAge');
export const isLifeOverAge = age(from, 'lifeOverAge', ageAtNearestBirthday);
export const isLifeADDOverMaxAge = age(above, 'lifeADDMaxAge', ageAtNearestBirthday);
