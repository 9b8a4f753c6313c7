import type { Deductible } from '../../src/domain/planLines/travelAmounts';
import { forAge, item, type ByAge, type Prices } from './items';
import { daysOf } from './people';

/** One day of medical cover. */
const abroad: ByAge = [
  [30, 1.3],
  [40, 1.7],
  [50, 2.5],
  [60, 3.9],
  [70, 5.6],
  [80, 9.8],
  [Infinity, 17],
];
const atHome: ByAge = [
  [40, 0.6],
  [60, 0.9],
  [70, 1.6],
  [Infinity, 2.8],
];
const least = 12;

/** The most that medical cover pays abroad. */
const limitAbroad: ByAge = [
  [65, 5_000_000],
  [70, 3_000_000],
  [80, 500_000],
  [Infinity, 250_000],
];

/** What protecting the price of the trip costs, as a part of it. */
const protection: ByAge = [
  [40, 0.035],
  [60, 0.045],
  [70, 0.065],
  [Infinity, 0.1],
];
const byDeductible: Record<Deductible<'US'>, number> = { 0: 1, 250: 0.9, 500: 0.82, 1000: 0.72 };
const deductibles = Object.entries(byDeductible);

export const allowsLessCover = (state: string) => ['KS', 'FL', 'MO', 'VA', 'WA'].includes(state);

/** What a trip inside the USA is insured for; an interruption in percent of its cost. */
export const limitsInside = (isLess: boolean) =>
  isLess ? { medical: 20_000, interruption: 100 } : { medical: 250_000, interruption: 150 };

export const americanTravel: Prices = (people, asked) => {
  const days = daysOf(asked);
  const wanted = deductibles
    .map(([deductable, factor]) => ({ deductable: Number(deductable), factor }))
    .filter(({ deductable }) => asked.deductables?.includes(deductable) ?? true);

  if (asked.destination_type !== 'DESTUSONLY') {
    return people.flatMap((person) =>
      wanted.map(({ deductable, factor }) => ({
        personId: person.id ?? 0,
        pricing: [
          item(
            'PPLIG',
            person,
            Math.max(least, forAge(person, abroad) * days) * factor + person.surcharge,
            [{ category: 'MEDICAL', limit: forAge(person, limitAbroad) }],
            { deductable },
          ),
        ],
      })),
    );
  }

  const tripCost = (asked.trip_cost ?? 0) / people.length;
  const isLess = allowsLessCover(asked.departure_province ?? people[0]?.province ?? '');
  // In some states the same cover is sold under a code of its own, which comes last.
  const codes = isLess ? ['TCSEG', '101'] : ['TCSEG'];
  return people.map((person) => ({
    personId: person.id ?? 0,
    pricing: codes.flatMap((code) =>
      wanted.map(({ deductable, factor }) =>
        item(
          code,
          person,
          Math.max(least, forAge(person, atHome) * days) * factor +
            tripCost * forAge(person, protection) +
            person.surcharge,
          [{ category: 'MEDICAL', limit: limitsInside(isLess).medical }],
          { deductable },
        ),
      ),
    ),
  }));
};
