import {
  coverageDates,
  earlierPeriod,
  noPeriod,
  periodLimits,
  pressDay,
  unlessPassed,
} from './coveragePeriod';

beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 5, 22) }));
afterAll(() => jest.useRealTimers());

const visit = { rangeStartDate: 1, rangeEndDate: 365, isUniqueSelectDate: false };
const superVisa = { rangeStartDate: 1, isUniqueSelectDate: true, endDateForUniqueSelectDate: null };

test('A visit begins tomorrow at the earliest and ends within a year; then only its own days can be pressed', () => {
  expect(periodLimits(noPeriod, visit)).toEqual({ first: '2027-03-06', last: '2028-03-04' });
  const started = pressDay(noPeriod, '2027-03-10', visit);
  expect(periodLimits(started, visit)).toEqual({ first: '2027-03-10', last: '2028-03-04' });
  const whole = pressDay(started, '2027-03-20', visit);
  expect(periodLimits(whole, visit)).toEqual({ first: '2027-03-10', last: '2027-03-20' });
  expect(coverageDates(pressDay(whole, '2027-03-10', visit), visit)).toEqual({
    effective_date: '2027-03-10',
    expiry_date: '2027-03-10',
  });
});

test.each([
  [null, { effective_date: '2027-12-31' }],
  [0, { effective_date: '2027-12-31', expiry_date: '2027-12-31' }],
  [30, { effective_date: '2027-12-31', expiry_date: '2028-01-30' }],
])('One pressed day is enough where the end follows after %s days', (days, dates) => {
  const config = { ...superVisa, endDateForUniqueSelectDate: days };
  const period = pressDay(noPeriod, '2027-12-31', config);
  expect(coverageDates(period, config)).toEqual(dates);
  expect(earlierPeriod(dates, config)).toEqual(period);
});

test('A start that has passed is asked again', () => {
  const period = { start: '2027-03-06', end: '2027-03-20' };
  expect(unlessPassed(period, visit)).toBe(period);
  expect(unlessPassed(period, visit, new Date(2027, 2, 6).getTime())).toBe(noPeriod);
});
