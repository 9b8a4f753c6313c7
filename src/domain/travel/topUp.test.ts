import { checkExistingPlan, isTopUpExpired } from './topUp';

const tenDays = { start: '2027-03-08', end: '2027-03-17' }; // across a clock change

test.each([
  ['4', 'Visa', { tripLength: 10, daysNeeded: 6, isComplete: true }],
  ['9', 'x'.repeat(20), { daysNeeded: 1, isComplete: true }],
  ['', 'Visa', { daysNeeded: 0, areDaysInvalid: false, isComplete: false }],
  ['0', 'Visa', { daysNeeded: 10, areDaysInvalid: true, isComplete: false }],
  ['10', 'Visa', { daysNeeded: 0, areDaysInvalid: true, isComplete: false }],
  ['1.5', 'Visa', { areDaysInvalid: true, isComplete: false }],
  ['4', '  ', { isProviderTooLong: false, isComplete: false }],
  ['4', 'x'.repeat(21), { isProviderTooLong: true, isComplete: false }],
])('%j days covered by %j', (daysCovered, provider, expected) => {
  expect(checkExistingPlan(tenDays, { daysCovered, provider })).toMatchObject(expected);
});

test('a top-up has expired when its first day was yesterday', () => {
  const march21 = new Date(2027, 2, 21, 9).getTime();
  expect(isTopUpExpired('2027-03-15', 5, march21)).toBe(true);
  expect(isTopUpExpired('2027-03-15', 6, march21)).toBe(false);
});
