import { hasOver59, tripDays, yearFrom, zoneOf, type TripPeriod } from './tripDates';
import { dayIn } from '@/domain/dates';
import type { FlowType } from '@/domain/flowTypes';
import { cents } from '@/domain/money';
import type { PolicyTraveller } from '@/domain/people';
import { TravelPlanCodes } from '@/domain/planLines/travelNames';
import type { PersonPricing } from '@/domain/pricing';
import type { TripPricing } from '@/domain/quoteBodies/trips';
import { getClosetHigherValueInArray } from '@/domain/tripLengths';

type SingleTrip = {
  period: TripPeriod;
  flowType: FlowType | '';
  travellers: readonly PolicyTraveller[];
  familyPlan: boolean;
  /** Lengths of the trips that a year's cover is sold for, in days. */
  lengths: { family: readonly number[]; others: readonly number[] };
};

const longestOffered = 60;

/** Somebody who buys a single trip may be better off with a year of trips. */
export const isWorthComparing = ({ period, flowType, familyPlan }: SingleTrip) => {
  const days = tripDays(period);
  return (
    (flowType === 'pre-departure' || flowType === 'post-departure') &&
    days < 183 &&
    (!familyPlan || days <= longestOffered)
  );
};

/** The pricing request for a multi-trip plan in place of this trip. People over 59 get none for a long trip. */
export const yearOfTrips = (trip: SingleTrip, now = Date.now()) => {
  const { period, flowType, travellers, familyPlan, lengths } = trip;
  const days = tripDays(period);
  const isOlder = hasOver59(travellers);
  const isOlderQualified = isOlder && days <= longestOffered;
  if (isOlder && !isOlderQualified) return { isOlderQualified };

  const offered = familyPlan ? lengths.family : lengths.others;
  const length = getClosetHigherValueInArray(offered, days) ?? longestOffered;
  const today = dayIn(zoneOf('CA'), now);
  const isPast = flowType.includes('post');
  const pricing: TripPricing = {
    travellers,
    familyPlan,
    attendUsa: true,
    startDate: period.start,
    endDate: yearFrom(period.start > today && !isPast ? period.start : today),
    flowType: isPast ? 'multitrip-post-departure' : 'multitrip-pre-departure',
    others: { longestTrip: [days <= longestOffered ? length : longestOffered] },
  };
  return { isOlderQualified, recommendedTrip: `${length}-days`, pricing };
};

/** What the year costs for everybody, or nothing when somebody has no price. */
export const yearPrice = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
) => {
  const prices = travellers.map(
    ({ id }) =>
      reply
        .find(({ personId, prex }) => String(personId) === String(id) && prex === true)
        ?.pricing.find(({ planCode }) => TravelPlanCodes.pricedYear.includes(planCode))?.price,
  );
  return prices.reduce<number | undefined>(
    (sum, price) => (sum === undefined || price === undefined ? undefined : cents(sum + price)),
    0,
  );
};
