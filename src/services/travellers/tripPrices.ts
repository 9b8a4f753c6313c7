import { CleverTapService, EventName, trackGotPricing } from '@/services/analytics';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import type { FlowType } from '@/domain/flowTypes';
import type { PolicyTraveller } from '@/domain/people';
import { withIncluded } from '@/domain/planLines/lines';
import type { PersonPricing } from '@/domain/pricing';
import type { TripPricing } from '@/domain/quoteBodies/trips';
import {
  keepingSingleTrip,
  tripLengthPrices,
  withMultiTripPricing,
} from '@/domain/travel/multiTrip';
import { isWorthComparing, yearOfTrips, yearPrice } from '@/domain/travellers/multiTripUpsell';
import type { TripPeriod } from '@/domain/travellers/tripDates';
import { getCountryResidence } from '@/state/rules/countrySettings';
import { pandemicInput } from '@/state/rules/pandemic';
import { chooseTripLength } from '@/state/rules/travelCover';
import {
  generateCAPolicies,
  generateCovidPolicies,
  generateTopUpPolicies,
  generateUSPolicies,
} from '@/state/rules/planLines';
import {
  updateTotalMultiTripPricing,
  updateIsOver59UpsellQualified,
  updateTravellerList,
  updateUpsellPreQuote,
  updateUpsellRecommendedTrip,
} from '@/state/slices/newPolicy';
import { store } from '@/state/store';
import { strings } from '@/state/translation';

const { dispatch } = store;
const { getPricing } = RestApi.policy;

type PricingOptions = {
  /** Prices the trip as another product than the one being bought. */
  flowType?: FlowType;
  /** Prices only the days that this other plan doesn't cover. */
  topUp?: { existingProvider: string; topupDays: number };
};

type BuildLines = (reply: PersonPricing[]) => PolicyTraveller[] | Promise<PolicyTraveller[]>;

/** Stores the travellers that `build` makes from a reply. Returns whether that worked; if not, a toast says so. */
const storePrices = async (reply: PersonPricing[], build: BuildLines) => {
  try {
    dispatch(updateTravellerList(await build(reply)));
  } catch {
    // Without every price, the next screens would sell the trip for less.
    showFailure();
    return false;
  }
  return true;
};

/** Asks for prices and stores them. Returns whether that worked; if not, the customer has been told why. */
const priceTravellers = async (trip: TripPricing, build: BuildLines) => {
  const reply = await getPricing(trip);
  const { departureStartDate, departureEndDate } = store.getState().newPolicy.travel;
  // The customer may have taken the dates back or left meanwhile.
  const isWanted = departureStartDate === trip.startDate && departureEndDate === trip.endDate;
  if (!reply || !isWanted) return false;
  return storePrices(trip.familyPlan ? withIncluded(trip.travellers, reply) : reply, build);
};

/** Gives every traveller the plans of the trip with their prices. Tells whether that went well; if not, it says why. */
export const priceTrip = async ({ start, end }: TripPeriod, options: PricingOptions = {}) => {
  const { newPolicy } = store.getState();
  const { flowType = newPolicy.flowType, topUp } = options;
  const { travellers, attendUSA, familyPlan, usFlow } = newPolicy.travel;
  const isCanadian = getCountryResidence() === 'CA';
  const generateCanadian = topUp ? generateTopUpPolicies : generateCAPolicies;
  const generate = isCanadian ? generateCanadian : generateUSPolicies;
  return priceTravellers(
    {
      travellers,
      flowType,
      startDate: start,
      endDate: end,
      others: topUp,
      ...(isCanadian
        ? { attendUsa: attendUSA, familyPlan }
        : { outsideUSA: usFlow.outsideUSA, totalCost: usFlow.totalCost }),
    },
    (reply) => generate(travellers, reply),
  );
};

/** Prices pandemic cover with the answers given so far. Returns whether that worked; if not, a toast says why. */
export const pricePandemicCover = async () => {
  const input = pandemicInput(store.getState());
  const reply = await RestApi.policy.getCovidPricing(input);
  // The customer may have left meanwhile.
  if (!reply || store.getState().newPolicy.travel.travellers !== input.travellers) return false;
  trackGotPricing();
  return storePrices(reply, () => generateCovidPolicies(input.travellers, reply));
};

/** Prices a year of trips for every length of its longest trip. The chosen one stays while it is offered. */
export const priceMultiTrip = async () => {
  const { flowType, travel } = store.getState().newPolicy;
  const { familyPlan, upsellActive, departureStartDate, departureEndDate } = travel;
  const { longestTrip, activeTrip, recommendedTrip } = travel.multiTrip;
  const travellers = upsellActive ? keepingSingleTrip(travel.travellers) : travel.travellers;

  CleverTapService(EventName.GOT_PRICING);
  const isPriced = await priceTravellers(
    {
      travellers,
      flowType,
      familyPlan,
      attendUsa: true,
      startDate: departureStartDate,
      endDate: departureEndDate,
      others: { longestTrip },
    },
    (reply) => withMultiTripPricing(travellers, reply, longestTrip, strings),
  );
  if (!isPriced) return;
  const priced = store.getState().newPolicy.travel.travellers;
  const offered = tripLengthPrices(priced, longestTrip);
  dispatch(updateTotalMultiTripPricing(offered));
  const lengths = offered.map(({ tripLength }) => tripLength);
  const chosen = [activeTrip, recommendedTrip, ...lengths].find((one) => lengths.includes(one));
  if (chosen) chooseTripLength(chosen);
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
  const reply = await getPricing(pricing, { isSilent: true });
  const price = reply && yearPrice(travellers, reply);
  // The customer may have chosen other dates or left meanwhile.
  if (request === latest && price !== undefined) dispatch(updateUpsellPreQuote(price));
};

/** Dates that were taken back need no price. */
export const forgetYearOfTrips = () => {
  latest += 1;
};
