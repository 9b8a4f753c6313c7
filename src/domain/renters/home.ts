import type { EligibilityResponse } from '@/domain/eligibility';
import type { InsuredAddress, User } from '@/domain/people';

type HomeEligibility = NonNullable<EligibilityResponse['properties']>[number];

export type HomeStanding = 'insurable' | 'insured' | 'unavailable';

/** Whether the customer's own address can be insured. It can't unless the server says so. */
export const homeStandingOf = (home?: HomeEligibility): HomeStanding => {
  if (home?.is_already_covered) return 'insured';
  return home?.is_eligible ? 'insurable' : 'unavailable';
};

export type Home = Pick<User, 'address' | 'address2' | 'city' | 'province' | 'postal' | 'country'>;

/** The address of a customer's record as the insured home. The account's address is changed by a request of its own. */
export const insuredAddressOf = ({
  address,
  address2,
  city,
  province,
  postal,
}: Home): InsuredAddress => ({
  update_primary_address: false,
  address,
  address2: address2 || '',
  city,
  province,
  postal,
  country: 'US',
});
