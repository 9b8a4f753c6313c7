import type { CoverageLimit } from '../../src/domain/pricing';
import { forAge, item, type ByAge, type Prices } from './items';
import { daysOf, type Insured } from './people';

/** One day in Canada for the smallest amount. */
const daily: ByAge = [
  [26, 1.5],
  [41, 1.9],
  [56, 2.4],
  [66, 3.3],
  [71, 4.6],
  [76, 6.4],
  [81, 9.2],
  [Infinity, 13.5],
];
const least = 20;

const party = (
  planCode: string,
  amounts: Record<number, number>,
  people: Insured[],
  days: number,
) => {
  const premium = people.reduce(
    (sum, person) => sum + Math.max(least, forAge(person, daily) * days) * person.share,
    0,
  );
  // The first person carries the price of all: it is the one that the customer is shown.
  return people.map((person, place) => ({
    personId: person.id,
    pricing: Object.entries(amounts).map(([limit, factor]) =>
      item(planCode, person, place ? 0 : premium * factor, [
        { category: 'MEDICAL', limit: Number(limit) } satisfies CoverageLimit,
      ]),
    ),
  }));
};

export const visitorsToCanada: Prices = (people, asked) =>
  party('VTC_1', { 25000: 1, 50000: 1.25, 100000: 1.5, 150000: 1.7 }, people, daysOf(asked));

/** The visa asks for a whole year. */
export const superVisa: Prices = (people) =>
  party('SUPER_VISA_1', { 100000: 1, 150000: 1.15, 200000: 1.3 }, people, 365);
