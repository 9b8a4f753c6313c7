import { validateEmail } from '@/domain/emails';
import type { Relationship, Traveller, TravellerInput, User } from '@/domain/people';
import { isWholePhone } from '@/domain/phoneNumbers';

/** Both are the highest age allowed, in whole years. */
type AgeLimit = { condition: number; labelError: string };

/** Who can be added to the account from a screen. */
export type MyFamilyProps = {
  maxAge: AgeLimit;
  /** The stricter of the two, despite its name. */
  minAge?: AgeLimit;
  /** The only relationship that will do. */
  relationshipSelected?: Relationship | null;
};

export const isPossibleAge = (age: number) => age >= 0 && age < 100;

export const ageErrors = (age: number, { maxAge, minAge }: MyFamilyProps) =>
  [maxAge, minAge].flatMap((limit) => (limit && age > limit.condition ? [limit.labelError] : []));

export const isAllowedAge = (age: number, limits: MyFamilyProps) =>
  isPossibleAge(age) && ageErrors(age, limits).length === 0;

/** Neither is needed, but what is there must be whole. */
export const hasValidContact = ({ email, mobile }: Pick<TravellerInput, 'email' | 'mobile'>) =>
  (email === '' || validateEmail(email)) && (mobile === '' || isWholePhone(mobile));

/**
 * The record to show and save: a spouse lives where the customer does. `entered` keeps the typed address, which counts again
 * if "Spouse" was a slip.
 */
export const withHome = <Person extends Traveller>(entered: Person, customer: User): Person => {
  // The agency may know only the customer's city.
  if (entered.relationship !== 'SPOUSE' || !customer.address) return entered;
  const { address, address2, city, province, postal, country } = customer;
  const home = { address, address2, city, province, postal, country };
  return { ...entered, ...home, full_address: customer.fullAddress };
};
