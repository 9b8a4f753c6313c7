/*
 * Builds the quote request for Canadian travel and afterwards writes the ids from the reply back
 * onto the travellers and their lines. Both directions rest on one table from line names to plan
 * codes, so a line must keep the exact name that the table was built with. The flow type decides
 * whether yearly or single-trip codes are sent, and whether medical cover is sent at all.
 */
import { chosenLines, priceGroup } from './persons';
import { deductibleOf, quotedTrip, type Trip, tripPersons, tripVariant } from './trips';
import { calculateAge } from '@/domain/ages';
import type { PolicyTraveller } from '@/domain/people';
import { travelAmounts } from '@/domain/planLines/travelAmounts';
import { TravelPlanCodes, TravelPlanLineNames as names } from '@/domain/planLines/travelNames';
import type { PostDepartureData } from '@/domain/questionnaires';
import type { PlanChoice, QuoteRequest, QuoteResponse } from '@/domain/quotes';

export type CanadaTravelQuoteInput = Trip & {
  familyPlan: boolean;
  /** Trip cancellation for any reason. */
  cfarActive: boolean;
  /**
   * Only chooses between the two single-trip medical codes; a year of trips has one code of its
   * own.
   */
  attendUSA: boolean;
  /** `activeTrip` is the longest trip, as "20-days". */
  multiTrip: { activeTrip: string; postDepartureData: PostDepartureData | never[] };
};

type AddOn = {
  single: string;
  /** For a year of trips, where it has a plan of its own. */
  multi?: string;
  /**
   * Part of the line's name too, which is how a chosen line leads back to its amount.
   */
  sum_insured?: number;
  /**
   * Marks the plans that are sent with the cancel for any reason flag, even when it is false.
   */
  isCancellation?: boolean;
};

const { baggage, cancellation, interruption, medical: medicalCodes } = TravelPlanCodes;
const { cancellationAmounts, interruptionAmounts } = travelAmounts.CA;

/**
 * Gives one pair of line name and add-on for each amount. Amounts of 1000 and 2000 make two names
 * that share their plan codes and differ in sum_insured.
 */
const insuring = (cover: string, addOn: AddOn, amounts: readonly number[]) =>
  amounts.map((sum_insured) => [names.insuring(cover, sum_insured), { ...addOn, sum_insured }]);

/** What is sold beside medical cover, by the name of its line. */
const addOns: Partial<Record<string, AddOn>> = Object.fromEntries([
  [names.baggage, baggage],
  ...insuring(names.cancellation, { ...cancellation, isCancellation: true }, cancellationAmounts),
  ...insuring(names.interruption, interruption, interruptionAmounts),
]);

/**
 * Medical cover comes first and isn't looked up among the chosen lines: they only supply its
 * deductible and whether existing conditions are covered.
 */
const plansOf = (trip: CanadaTravelQuoteInput, traveller: PolicyTraveller): PlanChoice[] => {
  const { isMultiTrip, isWithoutMedical } = tripVariant(trip.flowType);
  const chosen = chosenLines(traveller);
  const singleTripCode = trip.attendUSA ? medicalCodes.withUSA : medicalCodes.withoutUSA;
  const medical = {
    plan_code: isMultiTrip ? medicalCodes.year : singleTripCode,
    deductable_buyout: deductibleOf(chosen, 'Deductible'),
    pre_existing_condition: chosen.some(({ name }) => name.includes(names.condition)),
  };
  return [
    ...(isWithoutMedical ? [] : [medical]),
    ...chosen.flatMap(({ name }) => {
      // A chosen line whose name isn't in the table adds no plan of its own.
      const addOn = addOns[name];
      if (!addOn) return [];
      // A cover without a yearly code uses its single-trip code for both kinds of trip.
      const { single, multi = single, sum_insured, isCancellation } = addOn;
      return {
        plan_code: isMultiTrip ? multi : single,
        sum_insured,
        ...(isCancellation && { cancel_for_any_reason: trip.cfarActive }),
      };
    }),
  ];
};

/**
 * A longest trip of "20-days" is sent as 20. Renewal is automatic only while nobody is over 59:
 * ages 59 and 34 give true, 60 and 34 give false.
 */
const yearOfTrips = ({ flowType, travellers, multiTrip }: CanadaTravelQuoteInput) => ({
  multi_trip_days: Number(multiTrip.activeTrip.replace('-days', '')),
  ...(flowType === 'multitrip-post-departure' && {
    post_departure_data: multiTrip.postDepartureData,
  }),
  auto_renew: travellers.every(({ birthday }) => calculateAge(birthday) <= 59),
});

export const canadianTravelQuote = (trip: CanadaTravelQuoteInput): QuoteRequest => ({
  ...quotedTrip(trip),
  ...(tripVariant(trip.flowType).isMultiTrip && yearOfTrips(trip)),
  // The insurer expects this text, whatever the trip costs.
  trip_cost: '2500.00',
  price_group: priceGroup(trip.familyPlan),
  insured_persons: tripPersons(trip, (traveller) => ({ plans: plansOf(trip, traveller) })),
});

const codesOfLine = (name: string) => {
  // The line's name doesn't tell which medical code was quoted, so any of them may match.
  if (name === names.medical) return Object.values(medicalCodes);
  const { single, multi } = addOns[name] ?? {};
  return [single, multi];
};

/** The travellers with the ids that they and their plans have in the quote. */
export const withQuoteIds = (
  travellers: readonly PolicyTraveller[],
  { insured_persons = [] }: QuoteResponse,
): PolicyTraveller[] =>
  travellers.map((traveller) => {
    // Ids are compared as text, so 12 and "12" are the same person. A reply without a traveller id
    // belongs to the traveller whose id is 0.
    const insured = insured_persons.find(
      ({ traveller_id }) => String(traveller_id ?? 0) === String(traveller.id),
    );
    if (!insured) return traveller;
    return {
      ...traveller,
      insuredId: insured.id,
      pricing: traveller.pricing?.map((line) => {
        const codes = codesOfLine(line.name);
        // Lines for other amounts of the same cover share its codes, so they get the same plan id,
        // enabled or not. A line that matches nothing stays as it was.
        const plan = insured.plans.find(({ plan_code }) => codes.includes(plan_code));
        return plan ? { ...line, id: plan.id } : line;
      }),
    };
  });
