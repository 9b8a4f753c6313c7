import type { PlanLine, ProductPlanLine } from './pricing';
import type { ServerForm } from './serverForm';

/** The account holder is 0; everybody else has the id that the server gave them. */
export type PersonId = number;

/** An address as the account holder's forms write it. */
export type PostalAddress = {
  address: string;
  aptNumber: string;
  city: string;
  province: string;
  postalCode: string;
  country: string;
  fullAddress: string;
};

/** An address as family members have it. */
export type TravellerAddress = {
  address: string;
  address2: string;
  city: string;
  province: string;
  postal: string;
  country: string;
  full_address: string;
};

/** The home that renters insurance covers. */
export type InsuredAddress = Omit<TravellerAddress, 'full_address'> & {
  update_primary_address: boolean;
};

/** The landlord, who is notified of changes to the policy. */
export type InterestedParty = {
  /** Present once saved. */
  id?: number;
  relationship: 'PROPERTY_MANAGER';
  country: 'US';
  name?: string;
  email?: string;
  address?: string;
  city?: string;
  state?: string;
  postal?: string;
};

/** What the travel and life flows add to a person before they offer a product. */
type PersonStanding = {
  /** Codes of the products that the person may buy. Empty: none. Absent: the server hasn't said yet. */
  eligibleProducts?: string[];
  /** Kept as the server sends it. */
  activeCoverages?: unknown;
  /** The travel health questions have no saved answers yet. */
  questionsIncomplete?: boolean;
};

/** What the server knows of the account holder. */
export type UserProfile = {
  id: number | string;
  email: string;
  firstName: string;
  lastName: string;
  address: string;
  address2: string;
  city: string;
  province: string;
  /** "CA" or "US". */
  country: string;
  postal: string;
  /** "YYYY-MM-DD". */
  birthday: string;
  mobile: string;
  is_phone_verified: boolean;
  /** As the server has it. */
  branch_id: number | string | null;
  creditBalance: number;
  /** Language and country, as "fr-CA"; the server has the language alone. */
  language: string;
  age: number;
  is_subscribed: boolean;
};
export type UserDTO = ServerForm<UserProfile>;

export type User = UserProfile &
  PersonStanding & {
    fullAddress: string;
    /**
     * Whether the address is finished. The texts above can't tell: what the server has as null is empty there too. Absent in
     * what an older version of the app has saved.
     */
    hasAddress?: boolean;
  };

export type Relationship = 'SPOUSE' | 'PARENT' | 'CHILD' | 'OTHER';

/** A family member or friend on the account. */
export type Traveller = TravellerAddress &
  PersonStanding & {
    id: PersonId;
    owner: number;
    first_name: string;
    last_name: string;
    relationship: Relationship;
    email: string;
    mobile: string;
    apt_number: string;
    birthday: string;
    age: number;
    health_info: string;
  };

/**
 * Reads a family member as the server has them, who may lack what was never told. Whether they have answered for their health
 * isn't in their record: there it is only what the form for a new person has sent.
 */
export const toTraveller = ({ questionsIncomplete, ...record }: Traveller): Traveller => ({
  ...record,
  first_name: record.first_name ?? '',
  last_name: record.last_name ?? '',
  email: record.email ?? '',
  mobile: record.mobile ?? '',
  birthday: record.birthday ?? '',
  relationship: record.relationship ?? 'OTHER',
});

/** The person being entered. */
export type TravellerInput = Traveller & {
  social_signup_active: boolean;
  isLoading: boolean;
  questionsIncomplete: boolean;
};

export type SignUpForm = PostalAddress & {
  /** Of an account whose profile was never finished. */
  id: number | string;
  firstName: string;
  lastName: string;
  email: string;
  birthday: string;
  phoneNumber: string;
  /** To news and offers. */
  isSubscribed: boolean;
};

type InsuredPerson = {
  id: PersonId;
  birthday: string;
  firstName: string;
  lastName: string;
  province: string;
};

/** One person of a travel purchase. */
export type PolicyTraveller = InsuredPerson & {
  /** Present once priced. */
  pricing?: PlanLine[];
  /** Kept while the customer compares the single trip with a year of trips. */
  singleTripPricing?: PlanLine[];
  /** The lines for each longest trip of a year of trips, by a key such as "20-days". */
  multiTripPricing?: Partial<Record<string, PlanLine[]>>;
  /** The server's id of this person in the quote. */
  insuredId?: number;
  questionsIncomplete?: boolean;
};

/** One person of a life, health or kids purchase. */
export type PolicyInsurer = InsuredPerson & {
  /** Anybody but the account holder. */
  isSpouse?: boolean;
  /** Asked for the health questions, to get more coverage than the campaign gives without them. */
  isIgnoreCampaignPeriod: boolean;
  isHealthCheckPassed: boolean;
  bmi?: number;
  /** Present once priced. */
  pricing?: ProductPlanLine[];
};

/** The person picked on the who-is-insured screen: the holder's own record or a family member's. */
export type SelectedInsurer = Partial<User> | Partial<Traveller> | Partial<PolicyInsurer>;

export type PolicyBeneficiary = {
  /** Empty until the server has saved it. */
  id: number | string;
  /** Made in the app: finds a beneficiary whether it is saved or not. */
  appId: string;
  name: string;
  email: string;
  relationship: string;
  /** Share in percent, as typed. Missing after an edit, until it is typed again. */
  disbursement?: number | string;
  isSelected: boolean;
};

/** The beneficiary in the form. */
export type BeneficiaryInput = Pick<PolicyBeneficiary, 'id' | 'email' | 'relationship'> & {
  fullName: string;
  appId?: string;
  isSelected?: boolean;
};

export type HealthInfo = {
  height: number;
  weight: number;
  gender: string;
  isSmoker: boolean;
  isCovid?: boolean;
};

export type Named = { firstName: string; lastName: string };

export const fullName = ({ firstName, lastName }: Named) => `${firstName} ${lastName}`;

/** The full name, cut after 20 characters. */
export const shortName = (person: Named) => {
  const characters = [...fullName(person)];
  return characters.length > 20 ? `${characters.slice(0, 20).join('')}...` : fullName(person);
};
