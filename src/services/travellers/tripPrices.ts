import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { isWorthComparing, yearOfTrips, yearPrice } from '@/domain/travellers/multiTripUpsell';
import type { TripPeriod } from '@/domain/travellers/tripDates';
import { getCountryResidence } from '@/state/rules/countrySettings';
import { generateCAPolicies, generateUSPolicies } from '@/state/rules/planLines';
import {
  calcPolicyTotalCost,
  updateIsOver59UpsellQualified,
  updateTravellerList,
  updateUpsellPreQuote,
  updateUpsellRecommendedTrip,
} from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const { dispatch } = store;
const { getPricing } = RestApi.policy;

export const recordGotPricing = () => {
  CleverTapService(EventName.GOT_PRICING);
  trackPurchaseStep('af_got_pricing');
};

/** Gives every traveller the plans of the trip with their prices. Tells whether that went well; if not, it says why. */
export const priceTrip = async ({ start, end }: TripPeriod) => {
  const { flowType, travel } = store.getState().newPolicy;
  const { travellers, attendUSA, familyPlan, usFlow } = travel;
  const isCanadian = getCountryResidence() === 'CA';
  const reply = await getPricing({
    travellers,
    flowType,
    startDate: start,
    endDate: end,
    ...(isCanadian
      ? { attendUsa: attendUSA, familyPlan }
      : { outsideUSA: usFlow.outsideUSA, totalCost: usFlow.totalCost }),
  });
  const { departureStartDate, departureEndDate } = store.getState().newPolicy.travel;
  // The customer may have taken the dates back or left meanwhile.
  const isWanted = departureStartDate === start && departureEndDate === end;
  if (!reply || !isWanted) return false;
  try {
    const generate = isCanadian ? generateCAPolicies : generateUSPolicies;
    dispatch(updateTravellerList(await generate(travellers, reply)));
  } catch {
    // Without every price, the next screens would sell the trip for less.
    showFailure();
    return false;
  }
  dispatch(calcPolicyTotalCost());
  return true;
};

let latest = 0;

/** Looks up, while the customer goes on, what a year of trips would cost in place of this one. */
export const priceYearOfTrips = async (period: TripPeriod) => {
  const request = ++latest;
  const { flowType = '', travel } = store.getState().newPolicy;
  const { travellers, familyPlan, multiTrip } = travel;
  const trip = {
    period,
    flowType,
    travellers,
    familyPlan,
    lengths: { family: multiTrip.longestTrip, others: multiTrip.upsellLongestTrip },
  };
  if (getCountryResidence() !== 'CA' || !isWorthComparing(trip)) return;

  const { isOlderQualified, recommendedTrip, pricing } = yearOfTrips(trip);
  dispatch(updateIsOver59UpsellQualified(isOlderQualified));
  if (!pricing) return;
  dispatch(updateUpsellRecommendedTrip(recommendedTrip));
  const reply = await getPricing(pricing);
  const price = reply && yearPrice(travellers, reply);
  // The customer may have chosen other dates or left meanwhile.
  if (request === latest && price !== undefined) dispatch(updateUpsellPreQuote(price));
};

/** Dates that were taken back need no price. */
export const forgetYearOfTrips = () => {
  latest += 1;
};
