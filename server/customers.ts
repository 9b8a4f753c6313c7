import { dayjs } from '../src/domain/dates';
import type { CreditCard } from '../src/domain/payments';
import { keep, newId, openAccount, type Accounts, type Person, type User } from './accounts';

/** A family member: a first name, an age and any other field of the record, such as `province` or `residence`. */
export type FamilyMember = { first_name: string; age: number } & Partial<Person>;

/** A made-up customer. With nothing given: Marie Roy, 41, of Toronto, with one card and no family. */
export type CustomerProfile = {
  country?: 'CA' | 'US';
  /** The code of a province or state. */
  province?: string;
  age?: number;
  /** They share the customer's last name and province, unless they have their own or a `residence` abroad. */
  family?: readonly FamilyMember[];
  /** The last four digits of each saved card. A card ending in 0002 is declined. */
  cards?: readonly string[];
  /** Gets the guaranteed offer of group life and critical illness cover, without health questions. */
  isInCampaign?: boolean;
  /** Any other field of the customer's record. */
  user?: Partial<User>;
};

export const login = { email: 'marie@velko.example', password: 'velko-2027' };

const homes = {
  CA: { city: 'Toronto', province: 'ON', postal: 'M5V 1A1', mobile: '4165550123' },
  US: { city: 'Austin', province: 'TX', postal: '78703', mobile: '5125550123' },
};

/** The birthday of somebody who reached this age a month ago, so that no time zone changes the age. */
export const birthdayAt = (age: number) =>
  dayjs().subtract(age, 'year').subtract(1, 'month').format('YYYY-MM-DD');

export const homeOf = ({
  country = 'CA',
  province = homes[country].province,
}: CustomerProfile) => ({
  ...homes[country],
  address: '10 Main Street',
  province,
  country,
});

/** Opens the account of a made-up customer, for `npm start` and for tests. */
export const addCustomer = (accounts: Accounts, profile: CustomerProfile = {}) => {
  const { age = 41, family = [], cards = ['4242'], user } = profile;
  const account = openAccount(accounts, user?.email ?? login.email, login.password, {
    first_name: 'Marie',
    last_name: 'Roy',
    birthday: birthdayAt(age),
    ...homeOf(profile),
    ...user,
  });
  account.isInCampaign = profile.isInCampaign;
  const { id: owner, last_name, province } = account.user;
  for (const { age: memberAge, ...member } of family) {
    keep<Person>(account, 'travellers', {
      id: newId(),
      owner,
      last_name,
      birthday: birthdayAt(memberAge),
      relationship: 'OTHER',
      ...(!member.residence && { province }),
      ...member,
    });
  }
  for (const last4 of cards) {
    const id = newId();
    keep<CreditCard>(account, 'cards', {
      id,
      last4,
      brand: 'Visa',
      stripe_obj: { id: `card_${id}`, exp_month: 12, exp_year: 2040, tokenization_method: null },
    });
  }
  return account;
};
