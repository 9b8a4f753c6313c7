import { customersToday, dayOf, daysAfter, insurersToday, insurersTomorrow } from './days';
import { insuredPersons, priceGroup } from './persons';
import type { FlowType } from '@/domain/flowTypes';
import type { PolicyTraveller } from '@/domain/people';
import type { PlanLine } from '@/domain/pricing';
import type { InsuredPersonEntry, PricingRequest, QuoteRequest } from '@/domain/quotes';

/** Cover from another insurer for the first days of a trip. */
type TopUp = { existingProvider?: string; topupDays?: number };

type TripVariant = {
  isMultiTrip?: boolean;
  isTopUp?: boolean;
  /** Trip cancellation or interruption alone. */
  isWithoutMedical?: boolean;
  /** The first day that is covered, where it isn't the first day of the trip. */
  coveredFrom?: (start: string, topUp: TopUp) => string;
  /** When the policy begins, where that is before the first covered day. */
  effectiveFrom?: () => string;
  /** The quote also says when the customer leaves or left. */
  tellsDeparture?: boolean;
};

const afterOtherCover = (start: string, { topupDays }: TopUp) => daysAfter(start, topupDays);

const variants: Partial<Record<FlowType, TripVariant>> = {
  'multitrip-pre-departure': { isMultiTrip: true },
  'multitrip-post-departure': { isMultiTrip: true, coveredFrom: insurersToday },
  'topup-pre-departure': { isTopUp: true, coveredFrom: afterOtherCover, tellsDeparture: true },
  'topup-post-departure': { isTopUp: true, coveredFrom: afterOtherCover },
  tripcanint: { isWithoutMedical: true },
  tripint: { isWithoutMedical: true },
  'post-departure': { coveredFrom: customersToday, tellsDeparture: true },
  'velko-international-post-departure': {
    coveredFrom: insurersTomorrow,
    effectiveFrom: customersToday,
    tellsDeparture: true,
  },
};

const plainTrip: TripVariant = {};

export const tripVariant = (flowType: FlowType | '' = ''): TripVariant =>
  (flowType && variants[flowType]) || plainTrip;

/** A trip as the purchase in progress holds it. */
export type Trip = {
  flowType?: FlowType | '';
  travellers: readonly PolicyTraveller[];
  departureStartDate: string;
  departureEndDate: string;
  topUp?: TopUp;
};

export const tripPersons = (
  { flowType, travellers }: Pick<Trip, 'flowType' | 'travellers'>,
  entryOf?: (traveller: PolicyTraveller) => Partial<InsuredPersonEntry>,
) =>
  insuredPersons(travellers, (traveller) => ({
    in_home_province: !flowType?.includes('post-departure'),
    ...entryOf?.(traveller),
  }));

/** Where nobody chose a deductible it is 300, in the USA too. */
export const deductibleOf = (chosen: readonly PlanLine[], name: string) =>
  chosen.find((line) => line.name.startsWith(name))?.deductible ?? 300;

const otherCover = ({ existingProvider, topupDays }: TopUp) => ({
  top_up_provider: existingProvider,
  top_up_days: topupDays,
});

/** When a quoted trip is covered, and by whom else. */
export const quotedTrip = (trip: Trip): Partial<QuoteRequest> => {
  const { isTopUp, coveredFrom, effectiveFrom, tellsDeparture } = tripVariant(trip.flowType);
  const { topUp = {} } = trip;
  const start = dayOf(trip.departureStartDate);
  const end = dayOf(trip.departureEndDate);
  const firstDay = coveredFrom?.(start, topUp) ?? start;
  return {
    effective_date: effectiveFrom?.() ?? firstDay,
    expiry_date: end,
    ...(tellsDeparture && { departure_date: start }),
    trip_start_date: firstDay,
    trip_end_date: end,
    ...(isTopUp && otherCover(topUp)),
  };
};

export type TripPricing = {
  travellers: readonly PolicyTraveller[];
  startDate: string;
  endDate: string;
  flowType?: FlowType | '';
  familyPlan?: boolean;
  /** A Canadian trip that includes the USA. */
  attendUsa?: boolean;
  /** An American trip that leaves the USA. */
  outsideUSA?: boolean;
  /** What an American trip costs. */
  totalCost?: number;
  /** `longestTrip` has every trip length, in days, that a year of trips is priced for. */
  others?: TopUp & { longestTrip?: number[] };
};

/** Where the customer lives, and what the insurers there offer. */
type Market = { country: string; province: string; deductibles: readonly number[] };

const destinationOf = ({ attendUsa, outsideUSA }: TripPricing, isCanadian: boolean) => {
  if (isCanadian ? attendUsa : outsideUSA) return 'DESTWW';
  return isCanadian ? 'DESTWWUSA' : 'DESTUSONLY';
};

export const tripPricing = (trip: TripPricing, market: Market): PricingRequest => {
  const { travellers, flowType, others = {} } = trip;
  const { isMultiTrip, isTopUp, isWithoutMedical, coveredFrom } = tripVariant(flowType);
  const start = dayOf(trip.startDate);
  const isCanadian = market.country === 'CA';
  const isInsideUSA = !isCanadian && !trip.outsideUSA;
  return {
    trip_type: isMultiTrip ? 'MULTI' : 'SINGLE',
    destination_type: destinationOf(trip, isCanadian),
    start_date: coveredFrom?.(start, others) ?? start,
    end_date: dayOf(trip.endDate),
    departure_province: isCanadian ? market.province : travellers[0]?.province,
    deductables: isInsideUSA && flowType === 'trip-protection' ? [0] : [...market.deductibles],
    price_group: priceGroup(trip.familyPlan),
    insured_persons: tripPersons(trip),
    ...(isMultiTrip && { multi_trip_days_list: others.longestTrip }),
    ...(isTopUp && otherCover(others)),
    ...(isWithoutMedical && { product_types: ['NON_MEDICAL'] }),
    ...(isInsideUSA && { trip_cost: trip.totalCost ?? 0 }),
  };
};
