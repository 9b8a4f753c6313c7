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

/** What a new relationship changes in somebody's record: a spouse lives where the customer does. */
export const withRelationship = (
  relationship: Relationship,
  person: Traveller,
  customer: User,
): Partial<Traveller> => {
  const isSpouse = relationship === 'SPOUSE';
  const { address, address2, city, province, postal, country } = isSpouse ? customer : person;
  const full_address = isSpouse ? customer.fullAddress : person.full_address;
  return { relationship, address, address2, city, province, postal, country, full_address };
};
