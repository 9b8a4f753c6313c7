import { localDay } from '@/domain/dates';
import { tripDays, type TripPeriod } from '@/domain/travellers/tripDates';

const longestProviderName = 20;
const dayInMs = 24 * 60 * 60 * 1000;

/** What the customer has typed about the plan that is topped up. */
export type ExistingPlan = { daysCovered: string; provider: string };

/** Checks the answers about the existing plan against the trip, and counts the days that are left to cover. */
export const checkExistingPlan = (period: TripPeriod, { daysCovered, provider }: ExistingPlan) => {
  // The first and the last day both count.
  const tripLength = tripDays(period) + 1;
  const days = Number(daysCovered);
  const fitsTrip = Number.isInteger(days) && days >= 1 && days < tripLength;
  const isProviderTooLong = provider.length > longestProviderName;
  return {
    tripLength,
    daysNeeded: daysCovered ? tripLength - days : 0,
    areDaysInvalid: daysCovered !== '' && !fitsTrip,
    isProviderTooLong,
    isComplete: fitsTrip && provider.trim() !== '' && !isProviderTooLong,
  };
};

/** A top-up can't be bought once its first day is yesterday or earlier. */
export const isTopUpExpired = (start: string, daysCovered: number, now = Date.now()) =>
  localDay(start).add(daysCovered, 'day').valueOf() <= now - dayInMs;
