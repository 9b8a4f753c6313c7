import { buildQuery, checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList, readStored } from '@/services/http/replies';
import type { ProductEligibility } from '@/domain/eligibility';
import { toTraveller, type PersonId, type Traveller } from '@/domain/people';
import { dayOf } from '@/domain/quoteBodies/days';

const getTravellers = async () =>
  (await checkedQuery(readList<Traveller>, API.GET_TRAVELLERS))?.map(toTraveller);

/** The fields that are sent to the server. What the flows add to a person stays in the app. */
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

type PersonalDetails = Pick<Traveller, (typeof personalDetails)[number]>;

const detailsOf = (traveller: PersonalDetails) =>
  Object.fromEntries(personalDetails.map((name) => [name, traveller[name]]));

const saveTraveller = (url: string, method: 'POST' | 'PUT', traveller: PersonalDetails) =>
  checkedQuery(readStored<Traveller>, url, method, {
    ...detailsOf(traveller),
    postal: traveller.postal.replace(/\s/g, ''),
    birthday: dayOf(traveller.birthday),
  });

export const TravellersApi = {
  getTravellers,
  getInsurers: getTravellers,
  getTraveller: (id: PersonId) => checkedQuery(readStored<Traveller>, API.GET_TRAVELLER(id)),
  addTraveller: (traveller: PersonalDetails) => saveTraveller(API.ADD_TRAVELLER, 'POST', traveller),
  editTraveller: (traveller: PersonalDetails & { id: PersonId }) =>
    saveTraveller(API.EDIT_TRAVELLER(traveller.id), 'PUT', traveller),
  deleteTraveller: (id: PersonId) => command(API.DELETE_TRAVELLER(id), 'DELETE'),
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
