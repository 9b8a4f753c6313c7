import { buildQuery, checkedQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList } from '@/services/http/replies';
import type { ProductEligibility } from '@/domain/eligibility';
import type { Traveller } from '@/domain/people';

const getTravellers = () => checkedQuery(readList<Traveller>, API.GET_TRAVELLERS);

/** What the flows add to a person beside these stays in the app. */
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
  'relationship',
] as const;

export const TravellersApi = {
  getTravellers,
  getInsurers: getTravellers,
  /** By person; the account holder is 0. */
  getActiveCoverages: () => buildQuery<Record<string, unknown>>(API.GET_ACTIVE_COVERAGE),
  getProductEligibility: () => buildQuery<ProductEligibility>(API.GET_ELIGIBLE_PRODUCT),
  updateInsurerRelationship: (traveller: Traveller) =>
    buildQuery<Traveller>(
      API.EDIT_TRAVELLER(traveller.id),
      'PUT',
      Object.fromEntries(personalDetails.map((name) => [name, traveller[name]])),
    ),
};
