/*
 * Prices travel cover for Canadians: emergency medical plans, and baggage, interruption and
 * cancellation cover beside them. The request is first turned into medical plans, which also
 * settle whether the cover beside them is sold by the trip or by the year. Each person then gets
 * one entry without a medical condition, one with it, and one for the rest, where the condition
 * plays no part.
 */
import { cents } from '../../src/domain/money';
import type { travelAmounts } from '../../src/domain/planLines/travelAmounts';
import type { PriceItem } from '../../src/domain/pricing';
import { forAge, item, type ByAge, type Prices } from './items';
import { daysOf, type Asked, type Insured } from './people';

type Offers = typeof travelAmounts.CA;
/**
 * Takes the keys of a price table from the amounts in travelAmounts, so they aren't listed a
 * second time here.
 */
type ForEach<Offer extends keyof Offers> = Record<Offers[Offer][number], number>;

/** Emergency medical cover for one day outside the USA. */
const daily: ByAge = [
  [21, 2.2],
  [35, 2.7],
  [55, 3.4],
  [60, 4.3],
  [65, 6.2],
  [70, 8.5],
  [75, 12.6],
  [80, 19],
  [Infinity, 31],
];
/**
 * This floor holds before share and deductible. Three days at 30 cost 2.7 * 3 = 8.10, so 20 is
 * taken, but a deductible of 5000 still brings that down to 12.
 */
const least = 20;
const usa = 1.35;

/** The share of the premium that a condition of the traveller's adds to it, at every deductible. */
const condition: ByAge = [
  [60, 0.25],
  [Infinity, 0.6],
];
/**
 * The rates are meant for a deductible of 300: its factor of 1 leaves the premium as it is, and
 * the others are charged as a change from it.
 */
const byDeductible: ForEach<'deductibles'> = { 0: 1.12, 300: 1, 1000: 0.85, 5000: 0.6 };
const deductibles = Object.entries(byDeductible);

/**
 * Here days are the days charged for, which for a yearly plan aren't days of travel. Only yearly
 * plans have a length, and canadianTravel knows them by it.
 */
type MedicalPlan = { code: string; days: number; factor: number; length?: number };

/** A quote doesn't name the destination or the kind of trip: its plan code does. */
const medicalPlans = (asked: Asked): MedicalPlan[] => {
  const lengths = asked.multi_trip_days_list ?? asked.multi_trip_days;
  if (lengths) {
    // One length or a list of them is accepted. Trips of up to 15 days are charged as 8 + 15 * 0.9
    // = 21.5 days.
    return [lengths]
      .flat()
      .map((length) => ({ code: 'PL-MMED-3', days: 8 + length * 0.9, factor: usa, length }));
  }
  // Read only for single trips, because daysOf refuses a request without valid dates.
  const days = daysOf(asked);
  // Without a destination in the request each plan is compared with its own, so both are offered.
  return [
    { code: 'PL-SMED-3', days, factor: usa, destination: 'DESTWW' },
    { code: 'PL-SMED-4', days, factor: 1, destination: 'DESTWWUSA' },
  ].filter(({ destination }) => destination === (asked.destination_type ?? destination));
};

const medical = (person: Insured, plan: MedicalPlan, prex: boolean, asked: Asked) => {
  const amount = Math.max(least, forAge(person, daily) * plan.days * plan.factor);
  // Rounded before the parts are derived, so that they add up to the price in whole cents. At 62,
  // ten days outside the USA cost 62; a deductible of 1000 changes that by -9.30, and a condition
  // adds 62 * 0.85 * 0.6 = 31.62, which makes 84.32 before any surcharge.
  const premium = cents(amount * person.share);
  return deductibles
    .map(([deductable, factor]) => ({
      deductable: Number(deductable),
      change: cents(premium * (factor - 1)),
      forCondition: prex ? cents(premium * factor * forAge(person, condition)) : 0,
    }))
    .filter(({ deductable }) => asked.deductables?.includes(deductable) ?? true)
    .map(({ deductable, change, forCondition }) =>
      item(
        plan.code,
        person,
        premium + change + forCondition + person.surcharge,
        [{ category: 'MEDICAL', limit: 10_000_000 }],
        {
          deductable,
          modifiers: { deductible: change, preExistingCondition: forCondition },
          multi_trip_days: plan.length,
        },
      ),
    );
};

/** Cover beside the medical plan, by the amount insured. */
const interruption: ForEach<'interruptionAmounts'> = { 10000: 38, 25000: 64 };
const cancellation: ForEach<'cancellationAmounts'> = { 1000: 49, 3000: 118, 5000: 179 };
const forOlder: ByAge = [
  [60, 1],
  [Infinity, 1.4],
];

const addOns = (person: Insured, yearly: boolean): PriceItem[] => {
  const factor = forAge(person, forOlder) * person.share;
  return [
    item('PL-SBAG-1', person, 22 * person.share, [{ category: 'BAGGAGE', limit: 1000 }]),
    ...Object.entries(interruption).map(([limit, price]) =>
      item(yearly ? 'PL-MTI-1' : 'PL-STI-1', person, price * factor, [
        { category: 'TRIPINT', limit: Number(limit), priceItemCode: 'TU-COVERAGE-2000723' },
      ]),
    ),
    ...Object.entries(cancellation).flatMap(([amount, price]) => {
      const code = yearly ? 'PL-MTCAN-1' : 'PL-STCAN-1';
      const limit = {
        category: 'TRIPCAN',
        limit: Number(amount),
        priceItemCode: yearly ? 'TU-COVERAGE-1004711' : 'TU-COVERAGE-2000503',
      };
      // Half the price again: at 40, cancellation cover of 3000 costs 118, or 177 with this. Both
      // items have the same code and main limit, so the modifier is what chosenItem tells them
      // apart by.
      const forAnyReason = cents(price * factor * 0.5);
      return [
        item(code, person, price * factor, [limit]),
        item(
          code,
          person,
          price * factor + forAnyReason,
          // Someone who cancels without a listed reason gets half back.
          [limit, { ...limit, limit: limit.limit / 2, priceItemCode: 'PM-CFAR-3' }],
          { modifiers: { cancelForAnyReason: forAnyReason } },
        ),
      ];
    }),
  ];
};

export const canadianTravel: Prices = (people, asked) => {
  const plans = medicalPlans(asked);
  const yearly = plans.some(({ length }) => length);
  return people.flatMap((person) => {
    // The holder's null becomes 0 here, which chosenItem also reads for a missing id.
    const personId = String(person.id ?? 0);
    const withMedical = asked.product_types?.includes('NON_MEDICAL') ? [] : [false, true];
    return [
      ...withMedical.map((prex) => ({
        personId,
        prex,
        pricing: plans.flatMap((plan) => medical(person, plan, prex, asked)),
      })),
      { personId, prex: 'NA' as const, pricing: addOns(person, yearly) },
    ];
  });
};
