import { chosenAmount, isSold, withAddOn, withoutAddOn } from './addOns';
import { medicalItems, replyFor } from './coverFixtures';
import { deductibleDifference, withConditionCover, withDeductible } from './medicalCover';
import { travelTotal } from './travelTotal';
import type { PolicyTraveller } from '@/domain/people';
import { canadianTravelLines, topUpLines } from '@/domain/planLines/canadianTravel';
import { aged } from '@/domain/travellers/fixtures';

const [older, younger] = [aged(65), aged(40)];
const baggage = [{ planCode: 'PL-SBAG-1', price: 22 }];
const reply = [
  ...replyFor(older, (prex) => medicalItems(100, prex), baggage),
  ...replyFor(younger, (prex) => medicalItems(40, prex), baggage),
];
const singleTrip = canadianTravelLines([older, younger], reply, 'pre-departure', String);
const topUp = topUpLines([older, younger], reply, String);

const totalOf = (travellers: PolicyTraveller[], { cfarActive = false } = {}) =>
  travelTotal({ travellers, cfarActive });
const linesOn = (travellers: PolicyTraveller[]) =>
  travellers.map(({ pricing = [] }) =>
    pricing
      .filter((line) => line.enabled && !line.name.startsWith('Emergency'))
      .map((line) => line.name),
  );

test.each([
  [0, 41, 181],
  [300, 0, 140],
  [1000, -10.2, 129.8],
  [5000, -20, 120],
])('a deductible of %d moves the premium by %d to %d', (amount, difference, total) => {
  const chosen = withDeductible(withDeductible(singleTrip, 1000), amount);
  expect(deductibleDifference(chosen, amount)).toBe(difference);
  expect(totalOf(chosen)).toBe(total);
  expect(linesOn(chosen)).toEqual(Array(2).fill([`Deductible No Condition ($${amount})`]));
});

describe('cover for unstable conditions, at a deductible of 1000', () => {
  const isOlder = ({ id }: PolicyTraveller) => id === older.id;

  test.each([
    ['a single trip', singleTrip, 'Pre-existing Condition - 1000'],
    ['a top-up', topUp, 'Pre-existing Condition'],
  ])('costs one traveller of %s the price at that deductible', (_, travellers, line) => {
    const before = withDeductible(travellers, 1000);
    const covered = withConditionCover(before, isOlder);
    expect(totalOf(covered)).toBe(138.8);
    expect(linesOn(covered).map((names) => names.includes(line))).toEqual([true, false]);
    expect(withConditionCover(covered, () => false)).toEqual(before);
  });
});

describe('add-ons', () => {
  const kind = 'Trip Cancellation';
  const pricing = [
    { name: 'Trip Cancellation ($1000)', price: 49, priceWithCFAR: 73.5, enabled: false },
    { name: 'Trip Cancellation ($3000)', price: 118, priceWithCFAR: 177, enabled: false },
    { name: 'Baggage', price: 22, enabled: true },
  ];
  const travellers = [
    { ...older, pricing },
    { ...younger, pricing: [] },
  ];
  const everybodyAt = (list: PolicyTraveller[], amount: number) =>
    withAddOn(list, { kind, amount }, () => true);
  const chosen = everybodyAt(everybodyAt(travellers, 1000), 3000);

  test('a new amount replaces the old one, and a traveller without the line gets nothing', () => {
    expect(linesOn(chosen)).toEqual([['Trip Cancellation ($3000)', 'Baggage'], []]);
    expect(chosenAmount(chosen, kind, [1000, 3000])).toBe(3000);
    expect(withoutAddOn(chosen, kind)).toEqual(travellers);
  });

  test('cancel for any reason changes the price of cancellation only', () => {
    expect(totalOf(chosen)).toBe(140);
    expect(totalOf(chosen, { cfarActive: true })).toBe(199);
  });

  test.each([
    [{ price: 49, priceWithCFAR: 73.5 }, true],
    [{ price: 49, priceWithCFAR: 0 }, false],
    // A child for whom the family has paid.
    [{ price: 0, priceWithCFAR: 0 }, true],
  ])('with the prices %j, cancel for any reason is sold: %s', (prices, expected) => {
    const line = { name: 'Trip Cancellation ($1000)', enabled: true, ...prices };
    const traveller = { ...younger, pricing: [line] };
    expect(isSold(traveller, { kind, amount: 1000 }, true)).toBe(expected);
  });
});
