import * as limits from './ages';
import { updateCountryResidence } from '@/state/slices/settings';
import { store } from '@/state/store';
import * as ages from '@/domain/ages';
import { dayjs } from '@/domain/dates';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 0, 30) }));
afterAll(() => jest.useRealTimers());

/** The birthday of somebody who reaches this age today. */
const aged = (years: number, months = 0) =>
  dayjs().subtract(years, 'year').subtract(months, 'month').format('YYYY-MM-DD');

test.each([
  ['on the birthday', '1990-06-15', 36],
  ['the day before it', '1990-06-16', 35],
  ['as typed into a form', '06/15/1990', 36],
  ['half typed', '06/15/19', NaN],
])('an age %s', (_, birth, age) => {
  expect(ages.calculateAge(birth)).toBe(age);
});

type AgeTest = (birth: string) => boolean;

test.each<[name: string, country: string, isTrue: AgeTest, from: [number, number?]]>([
  ['isOverEighteen', 'CA', ages.isOverEighteen, [18]],
  ['isOverSixtyFive', 'CA', ages.isOverSixtyFive, [66]],
  ['isOverSixtyNine', 'CA', ages.isOverSixtyNine, [70]],
  ['isOverSeventyNine', 'CA', ages.isOverSeventyNine, [80]],
  ['isOverAge in Canada', 'CA', limits.isOverAge, [60]],
  ['isOverAge in the USA', 'US', limits.isOverAge, [80]],
  ['isCovidOverMaxAge', 'US', limits.isCovidOverMaxAge, [76]],
  ['isLifeOverMaxAge', 'CA', limits.isLifeOverMaxAge, [69]],
  ['isIncomeProtectionOverMaxAge', 'CA', limits.isIncomeProtectionOverMaxAge, [66]],
  ['isTermLifeOverAge', 'CA', limits.isTermLifeOverAge, [61]],
  ['isLifeOverAge', 'CA', limits.isLifeOverAge, [54, 6]],
  ['isLifeADDOverMaxAge', 'CA', limits.isLifeADDOverMaxAge, [84, 6]],
  ['past isUnder20', 'CA', (birth) => !ages.isUnder20(birth), [21]],
  ['past isUnder26', 'CA', (birth) => !ages.isUnder26(birth), [27]],
  ['past isUnderFiftyNine', 'CA', (birth) => !ages.isUnderFiftyNine(birth), [60]],
  ['past isUnderSixty', 'CA', (birth) => !ages.isUnderSixty(birth), [60]],
  ['past isLifeUnderAge', 'CA', (birth) => !limits.isLifeUnderAge(birth), [18]],
  ['into isValidAge', 'US', (birth) => ages.isValidAge(birth, 18, 64.6), [18]],
  ['past isValidAge', 'US', (birth) => !ages.isValidAge(birth, 18, 64.6), [64, 6]],
])('%s from the very day', (_, country, isTrue, [years, months]) => {
  store.dispatch(updateCountryResidence(country));
  const day = aged(years, months);
  expect(isTrue(day)).toBe(true);
  expect(isTrue(dayjs(day).add(1, 'day').format('YYYY-MM-DD'))).toBe(false);
});

test('nobody is beyond a limit that the country does not have', () => {
  store.dispatch(updateCountryResidence('US'));
  const unlimited = [
    limits.isLifeOverAge,
    limits.isTermLifeOverAge,
    limits.isLifeADDOverMaxAge,
    limits.isIncomeProtectionOverMaxAge,
  ];
  expect(unlimited.some((isOver) => isOver(aged(99)))).toBe(false);
});
