import { calculateAge } from '@/domain/ages';
import { dayIn, daysBetween, localDay } from '@/domain/dates';
import type { TravelFlowType } from '@/domain/flowTypes';
import type { PolicyTraveller } from '@/domain/people';
import { daysAfter } from '@/domain/quoteBodies/days';

/** "YYYY-MM-DD"; empty while not chosen. */
export type TripPeriod = { start: string; end: string };

export const noPeriod: TripPeriod = { start: '', end: '' };

/** The longest trips of a country's plans, in days. */
export type TripCountry = {
  key: string;
  tripLength: {
    singleTripUnderSixy?: number;
    usaPlus?: number;
    international?: number;
    tripProtection?: number;
  };
};

const zones: Record<string, string> = { CA: 'America/Vancouver', US: 'America/New_York' };
export const zoneOf = (country: string) => zones[country] ?? 'America/Vancouver';

const written = 'YYYY-MM-DD';
const later = (one: string, other: string) => (one > other ? one : other);

/** A year from a day, without the last of its days. */
export const yearFrom = (day: string, lessDays = 1) =>
  localDay(day).add(1, 'year').subtract(lessDays, 'day').format(written);

/** Cover of a year that begins on the day chosen: there is no end to choose. */
export const lastsOneYear = (flowType: string) =>
  flowType === 'covid-insurance' || flowType.startsWith('multitrip');

type Limits = { first: string; last: string };
type Today = {
  /** Where the insurer is. */
  today: string;
  /** In UTC, where a new day begins while it is still afternoon in Canada. */
  utcToday: string;
};

const inTheComingYear = ({ today }: Today): Limits => ({ first: today, last: yearFrom(today, 2) });
const fromTomorrow = ({ today }: Today): Limits => ({
  first: daysAfter(today, 1),
  last: yearFrom(today, 2),
});
const inTheLastWeek = ({ today, utcToday }: Today): Limits => ({
  first: daysAfter(today, -6),
  last: daysAfter(utcToday, -1),
});
const inTheLastMonth = ({ today }: Today): Limits => ({
  first: localDay(today).subtract(1, 'month').format(written),
  last: daysAfter(today, -1),
});

type End = (start: string, today: string, longest: TripCountry['tripLength']) => Limits;

const upTo = (first: string, from: string, days = 0): Limits => ({
  first,
  last: daysAfter(from, days),
});
const within90Days: End = (start) => upTo(start, start, 90);
/** Cover that is bought for the rest of a trip ends after today, and never before the trip begins. */
const afterOtherCover: End = (start, today, { singleTripUnderSixy }) =>
  upTo(later(daysAfter(today, 1), start), daysAfter(start, -1), singleTripUnderSixy);
const noEnd: End = () => ({ first: '', last: '' });

const oneYear = { start: inTheComingYear, end: noEnd };

/** When a trip of each kind can begin, and when it can end once its beginning is chosen. */
const trips: Partial<Record<TravelFlowType, { start: (now: Today) => Limits; end: End }>> = {
  tripcanint: {
    start: ({ today }) => ({ first: daysAfter(today, 7), last: yearFrom(today, 2) }),
    end: within90Days,
  },
  tripint: { start: inTheComingYear, end: within90Days },
  'pre-departure': {
    start: inTheComingYear,
    end: (start, _, { singleTripUnderSixy }) => upTo(start, start, singleTripUnderSixy),
  },
  'post-departure': {
    start: inTheLastWeek,
    end: (start, today, { singleTripUnderSixy }) =>
      upTo(today, daysAfter(start, -1), singleTripUnderSixy),
  },
  'topup-pre-departure': { start: inTheComingYear, end: afterOtherCover },
  'topup-post-departure': { start: inTheLastWeek, end: afterOtherCover },
  'multitrip-pre-departure': oneYear,
  'multitrip-post-departure': { start: inTheLastWeek, end: noEnd },
  'covid-insurance': oneYear,

  'velko-usa-plus': {
    start: fromTomorrow,
    end: (start, _, { usaPlus }) => upTo(daysAfter(start, 1), daysAfter(start, 1), usaPlus),
  },
  'trip-protection': {
    start: fromTomorrow,
    end: (start, _, { tripProtection }) =>
      upTo(daysAfter(start, 1), daysAfter(start, 1), tripProtection),
  },
  'velko-international': {
    start: fromTomorrow,
    end: (start, _, { international }) =>
      upTo(daysAfter(start, 1), daysAfter(start, 1), international),
  },
  'velko-international-post-departure': {
    start: inTheLastMonth,
    end: (_, today, { international }) =>
      upTo(daysAfter(today, 2), daysAfter(today, 2), international),
  },
};

/** The days that can be chosen next. A kind of trip that nobody has described can't be dated. */
export const limits = (
  country: TripCountry,
  flowType: string,
  start: string,
  now = Date.now(),
): Limits => {
  const trip = trips[flowType as TravelFlowType];
  const today = dayIn(zoneOf(country.key), now);
  if (!trip) return noEnd(start, today, {});
  return start
    ? trip.end(start, today, country.tripLength)
    : trip.start({ today, utcToday: dayIn('UTC', now) });
};

/** The days of a period that can still be chosen. The others have passed meanwhile, and are asked for again. */
export const withoutPassedDays = (
  country: TripCountry,
  flowType: string,
  { start, end }: TripPeriod,
  now = Date.now(),
): TripPeriod => {
  const isOpen = (day: string, after = '') => day >= limits(country, flowType, after, now).first;
  if (!isOpen(start)) return noPeriod;
  return { start, end: isOpen(end, start) ? end : '' };
};

export const tripDays = ({ start, end }: TripPeriod) => daysBetween(start, end);

export const hasOver59 = (travellers: readonly Pick<PolicyTraveller, 'birthday'>[]) =>
  travellers.some(({ birthday }) => calculateAge(birthday) > 59);

/** The number of days that a Canadian trip must stay below. */
export const tooManyDays = (travellers: readonly Pick<PolicyTraveller, 'birthday'>[]) =>
  hasOver59(travellers) ? 212 : 365;

export type PlanRoute =
  | 'PandemicSmokingQuestion'
  | 'MultiTripCoverage'
  | 'TripCanIntCoverage'
  | 'TripIntCoverage'
  | 'TopUpCoverage'
  | 'EmergencyMedical'
  | 'TripProtection'
  | 'TravelMedical';

const planRoutes: Partial<Record<TravelFlowType, PlanRoute>> = {
  'covid-insurance': 'PandemicSmokingQuestion',
  'multitrip-pre-departure': 'MultiTripCoverage',
  'multitrip-post-departure': 'MultiTripCoverage',
  tripcanint: 'TripCanIntCoverage',
  tripint: 'TripIntCoverage',
  'topup-pre-departure': 'TopUpCoverage',
  'topup-post-departure': 'TopUpCoverage',
  'trip-protection': 'TripProtection',
};

/** Once the dates are known, the customer chooses the plan. */
export const planRoute = (country: string, flowType: string): PlanRoute =>
  planRoutes[flowType as TravelFlowType] ??
  (country === 'US' ? 'TravelMedical' : 'EmergencyMedical');
