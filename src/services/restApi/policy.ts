import { buildQuery, checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList, readPrices } from '@/services/http/replies';
import type { Policy, PolicyPerson } from '@/domain/policies';
import { type PandemicInput, pandemicPricing } from '@/domain/quoteBodies/pandemic';
import { tripPricing, type TripPricing } from '@/domain/quoteBodies/trips';
import { getCountryResidence, getCurrentCountrySettings } from '@/state/rules/countrySettings';
import { store } from '@/state/store';

export const PolicyApi = {
  getPricing: (trip: TripPricing) =>
    checkedQuery(
      readPrices,
      API.GET_PRICING,
      'POST',
      tripPricing(trip, {
        country: getCountryResidence(),
        province: store.getState().user.province,
        deductibles: getCurrentCountrySettings()?.deductibles ?? [],
      }),
    ),
  getCovidPricing: (input: PandemicInput) =>
    checkedQuery(readPrices, API.GET_COVID_PRICING, 'POST', pandemicPricing(input)),

  /** "EXPIRED" asks for what was approved and has ended. */
  getFilteredPolicies: (status: string) => {
    const expired = status === 'EXPIRED';
    return checkedQuery(
      readList<Policy>,
      API.GET_FILTERED_POLICIES(expired ? 'APPROVED' : status, expired),
    );
  },
  getInsuredPerson: (personId: number) =>
    buildQuery<PolicyPerson>(API.GET_INSURED_PERSON(personId)),
  requestCancellation: (policyId: number, effective: string, reason: string) =>
    command(API.REQUEST_CANCELLATION(policyId), 'POST', { effective, reason }),
};
