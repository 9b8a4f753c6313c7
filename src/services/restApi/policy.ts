import { checkedQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readPrices, readTripPrices } from '@/services/http/replies';
import { type PandemicInput, pandemicPricing } from '@/domain/quoteBodies/pandemic';
import { tripPricing, type TripPricing } from '@/domain/quoteBodies/trips';
import { getCountryResidence, getCurrentCountrySettings } from '@/state/rules/countrySettings';
import { store } from '@/state/store';

export const PolicyApi = {
  /** With `isSilent` no toast says why there are no prices. It is for those that the customer hasn't asked for. */
  getPricing: (trip: TripPricing, { isSilent = false } = {}) =>
    checkedQuery(
      (body) => readTripPrices(body) ?? (isSilent ? [] : undefined),
      API.GET_PRICING,
      'POST',
      tripPricing(trip, {
        country: getCountryResidence(),
        province: store.getState().user.province,
        deductibles: getCurrentCountrySettings()?.deductibles ?? [],
      }),
      { isExpected: () => isSilent },
    ),
  getCovidPricing: (input: PandemicInput) =>
    checkedQuery(readPrices, API.GET_COVID_PRICING, 'POST', pandemicPricing(input)),
  /** Without a reply, no agent will see the request. */
  requestCancellation: (policyId: number, effective: string, reason: string) =>
    checkedQuery((reply) => reply, API.REQUEST_CANCELLATION(policyId), 'POST', {
      effective,
      reason,
    }),
};
