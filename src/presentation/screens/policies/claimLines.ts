import { contacts } from '@/config/contacts';
import type { Policy } from '@/domain/policies';
import { kindOf } from '@/domain/policies/kinds';

/** An insurer's claim numbers by where the caller is. `page` lists the codes that `elsewhere` is dialled after. */
type ClaimLines = {
  northAmerica: string;
  mexico?: string;
  international?: string;
  elsewhere?: string;
  page?: string;
};

const americanTravel: ClaimLines = {
  northAmerica: contacts.usTravelClaimsPhoneNorthAmerica,
  mexico: contacts.usTravelClaimsPhoneMexico,
  international: contacts.usTravelClaimsPhoneCollect,
  elsewhere: `*${contacts.usTravelClaimsPhoneElsewhere}`,
  page: contacts.usTravelClaimsPage,
};

const americanPandemic: ClaimLines = {
  northAmerica: contacts.usPandemicClaimsPhoneNorthAmerica,
  international: contacts.usPandemicClaimsPhoneElsewhere,
};

/** Those who moved to the USA can still have a policy from Canada. */
const canadianInsurers: Partial<Record<string, ClaimLines>> = {
  TUGO: {
    northAmerica: contacts.travelClaimsPhoneNorthAmerica,
    mexico: contacts.travelClaimsPhoneMexico,
    international: contacts.travelClaimsPhoneCollect,
    elsewhere: `*${contacts.travelClaimsPhoneElsewhere}`,
    page: contacts.travelClaimsPage,
  },
  MSH_CANADA: {
    northAmerica: contacts.kidsAndPandemicClaimsPhoneNorthAmerica,
    international: contacts.kidsAndPandemicClaimsPhoneCollect,
  },
};

/** The numbers of the insurer that a travel or pandemic policy is with. */
export const claimLinesOf = (policy: Policy) =>
  canadianInsurers[policy.provider] ??
  (kindOf(policy) === 'pandemic' ? americanPandemic : americanTravel);
