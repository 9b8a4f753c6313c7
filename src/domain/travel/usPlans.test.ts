import {
  ageGroupAbroad,
  chosenLine,
  coverageInState,
  deductibleOptions,
  withUsDeductible,
} from './usPlans';
import type { CoverageGroup } from '@/domain/serverSettings';
import { aged, today } from '@/domain/travellers/fixtures';

beforeAll(() => jest.useFakeTimers({ now: today }));

const pricedAt = (prices: Record<number, number>) => ({
  ...aged(40),
  pricing: Object.entries(prices).map(([amount, price]) => ({
    name: 'Travel Medical Insurance',
    deductible: Number(amount),
    price,
    enabled: amount === '0',
  })),
});

test('each deductible shows what it saves everybody, whichever is chosen', () => {
  const couple = [
    pricedAt({ 0: 40.1, 250: 30, 1000: 20 }),
    pricedAt({ 0: 60.2, 250: 45, 1000: 30 }),
  ];
  expect(deductibleOptions(withUsDeductible(couple, 250))).toEqual([
    { amount: 0, difference: 0 },
    { amount: 250, difference: -25.3 },
    { amount: 1000, difference: -50.3 },
  ]);
});

test('a traveller without a price for the chosen deductible keeps their plan, and saves nothing', () => {
  const couple = [pricedAt({ 0: 40, 500: 25 }), pricedAt({ 0: 60 })];
  const switched = withUsDeductible(couple, 500);
  expect(switched.map((traveller) => chosenLine(traveller)?.price)).toEqual([25, 60]);
  expect(deductibleOptions(couple)).toContainEqual({ amount: 500, difference: -15 });
});

test.each([
  [[30, 64], 'under 65'],
  [[64, 70], '70 to 79'],
  [[72, 65], '65 to 69'],
])('travellers aged %j see the maximum for %s', (ages, group) => {
  expect(ageGroupAbroad(ages.map((age) => aged(age)))).toBe(group);
});

const groups: CoverageGroup[] = [
  { states: ['TX'], medical_coverage: '50,000', coverage_amounts: [['Baggage', '$750']] },
  { states: ['NY'], medical_coverage: '25,000', coverage_amounts: [['Baggage', '$500']] },
  { states: ['OR'], medical_coverage: '10,000', coverage_amounts: [] },
];

test.each([
  ['its own group', groups, 'NY', '25,000', ['$500']],
  ['no group', groups, 'AK', '50,000', ['$750']],
  ['a group without rows', groups, 'OR', '10,000', ['$750']],
  ['no settings at all', [], 'NY', undefined, []],
])('the limits of a state with %s', (_, settings, state, medicalLimit, limits) => {
  expect(coverageInState(settings, state)).toEqual({
    medicalLimit,
    benefits: limits.map((limit) => ['Baggage', limit]),
  });
});
