/** Where Continue and Back lead on the Canadian coverage screens. */
import { daysOfTripLength } from './multiTrip';
import { dayjs, localDay } from '@/domain/dates';
import type { FlowType } from '@/domain/flowTypes';
import { tripVariant, type Trip } from '@/domain/quoteBodies/trips';
import { hasOver59, tripDays } from '@/domain/travellers/tripDates';

export type CoveredTrip = Trip & { multiTrip: { activeTrip: string } };

/** These screens have a second route for a year of trips. */
type Twin = 'EmergencyMedical' | 'UnstableCondition' | 'TripCanInt' | 'TripInt' | 'Baggage';
export type CoverageRoute = Twin | `MultiTrip${Twin}`;

/** A screen to open, or the quote. */
export type CoverageStep = CoverageRoute | 'quote';

const isMultiTrip = (flowType: FlowType | '' | undefined) =>
  Boolean(tripVariant(flowType).isMultiTrip);

export const twinRoute = (route: Twin, { flowType }: CoveredTrip): CoverageRoute =>
  isMultiTrip(flowType) ? `MultiTrip${route}` : route;

/** The days that this policy covers in one go. */
const coveredDays = (trip: CoveredTrip) => {
  const { isMultiTrip, isTopUp } = tripVariant(trip.flowType);
  if (isMultiTrip) return daysOfTripLength(trip.multiTrip.activeTrip);
  const days = tripDays({ start: trip.departureStartDate, end: trip.departureEndDate });
  return isTopUp ? days - (trip.topUp?.topupDays ?? 0) : days;
};

/** Cover for unstable conditions is included for younger travellers on short trips; everybody else is offered it. */
const isConditionCoverOffered = (trip: CoveredTrip, longestShortTrip = 34) =>
  trip.travellers.length === 0 ||
  hasOver59(trip.travellers) ||
  coveredDays(trip) > longestShortTrip;

export const afterEmergencyMedical = (trip: CoveredTrip): CoverageStep =>
  isConditionCoverOffered(trip) ? twinRoute('UnstableCondition', trip) : 'quote';

/**
 * Cancel for any reason pays only until 10 days before the departure, so it can't pay for a trip that begins sooner. In a year
 * of trips, others follow.
 */
export const canPayForAnyReason = (
  trip: Pick<Trip, 'flowType' | 'departureStartDate'>,
  now = Date.now(),
) =>
  isMultiTrip(trip.flowType) ||
  localDay(trip.departureStartDate).diff(dayjs(now).startOf('day'), 'day') > 10;

const sellsBaggage = ({ flowType }: CoveredTrip) => {
  const { isMultiTrip, isTopUp } = tripVariant(flowType);
  return !isMultiTrip && !isTopUp && flowType !== 'tripcanint';
};

/** Cancellation includes interruption, so interruption is only offered to who took none. */
export const afterCancellation = (
  trip: CoveredTrip,
  isCancellationChosen: boolean,
): CoverageStep => {
  const sellsInterruption = !/post-departure|topup/.test(trip.flowType ?? '');
  if (sellsInterruption && !isCancellationChosen) return twinRoute('TripInt', trip);
  return sellsBaggage(trip) ? 'Baggage' : 'quote';
};

export const beforeCancellation = (trip: CoveredTrip) =>
  twinRoute(isConditionCoverOffered(trip) ? 'UnstableCondition' : 'EmergencyMedical', trip);

export const afterInterruption = ({ flowType = '' }: CoveredTrip): CoverageStep =>
  /topup|multitrip-pre-departure|tripcanint/.test(flowType) ? 'quote' : 'Baggage';

export const beforeInterruption = (trip: CoveredTrip, now = Date.now()): CoverageRoute => {
  const departsLater = localDay(trip.departureStartDate).diff(now, 'day') > 7;
  const medicalRoute = isConditionCoverOffered(trip, 35) ? 'UnstableCondition' : 'EmergencyMedical';
  const route = isMultiTrip(trip.flowType) && departsLater ? 'TripCanInt' : medicalRoute;
  return trip.flowType === 'multitrip-pre-departure' ? `MultiTrip${route}` : route;
};
