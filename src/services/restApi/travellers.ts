import { buildQuery, checkedQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList } from '@/services/http/replies';
import type { ProductEligibility } from '@/domain/eligibility';
import { toTraveller, type Traveller } from '@/domain/people';

const getTravellers = async () =>
  (await checkedQuery(readList<Traveller>, API.GET_TRAVELLERS))?.map(toTraveller);

/** What this group's calls send of a person. The family wizard and the profile send everything, with `TravellerService`. */
const personalDetails = [
  'first_name',
  'last_name',
  'email',
  'mobile',
  'address',
  'province',
  'city',
  'postal',
  'country',
  'birthday',
] as const;

export type PersonalDetails = Pick<Traveller, (typeof personalDetails)[number]>;

export const detailsOf = (traveller: PersonalDetails) =>
  Object.fromEntries(personalDetails.map((name) => [name, traveller[name]]));

export const TravellersApi = {
  getTravellers,
  /** By person; the account holder is 0. */
  getActiveCoverages: () => buildQuery<Record<string, unknown>>(API.GET_ACTIVE_COVERAGE),
  getProductEligibility: () => buildQuery<ProductEligibility>(API.GET_ELIGIBLE_PRODUCT),
  updateInsurerRelationship: (traveller: Traveller) =>
    buildQuery<Traveller>(API.EDIT_TRAVELLER(traveller.id), 'PUT', {
      ...detailsOf(traveller),
      birthday: traveller.birthday || null,
      relationship: traveller.relationship,
    }),
};
