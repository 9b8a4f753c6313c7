import * as ageRules from './ages';
import { dayjs } from '@/domain/dates';
import { standingOf } from '@/domain/life/insuredChoice';
import { updateCountryResidence } from '@/state/slices/settings';
import { store } from '@/state/store';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date(2027, 2, 15, 12) });
  store.dispatch(updateCountryResidence('CA'));
});
afterAll(() => jest.useRealTimers());

const standingAt = (product: string, months: number, isCovered = false) =>
  standingOf(
    dayjs().subtract(months, 'month').format('YYYY-MM-DD'),
    { flowType: `${product}-insurance`, isCovered },
    ageRules,
  );

test.each([
  ['group-life', 69, 0],
  ['critical-illness', 69, 0],
  ['hospital-cash', 69, 0],
  ['term-life', 61, 0],
  ['income-protection', 66, 0],
  ['accident', 84, 6],
])('%s cover is sold from 18 until %i years and %i months', (product, years, months) => {
  const limit = years * 12 + months;
  const standings = [18 * 12 - 1, 18 * 12, limit - 1, limit].map((age) => standingAt(product, age));
  expect(standings.map(({ isDisabled }) => isDisabled)).toEqual([true, false, false, true]);
  expect(standings.map(({ note }) => note)).toEqual([
    'ineligible',
    undefined,
    undefined,
    'ineligible',
  ]);
});

test.each([
  ['group-life', 40, true, 'insured'],
  ['group-life', 70, false, 'ineligible'],
  ['kids', 8, true, 'insured'],
])('somebody with %s cover at %i can’t be chosen', (product, age, showsCovered, note) => {
  expect(standingAt(product, age * 12, true)).toEqual({ isDisabled: true, showsCovered, note });
});
