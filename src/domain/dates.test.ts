/*
 * Checks how days are written in both languages, which day and time a moment has in a zone, how
 * texts become local days, and how days are counted across a clock change.
 */
import { execFileSync } from 'node:child_process';
import { dayIn, dayjs, formatDay, formatToShortDate, localDay, timeIn } from './dates';

test.each([
  ['en-ca', '1990-03-05', 'March 05, 1990', 'Mar 05/90'],
  ['fr-ca', '1990-03-15', '15 mars 1990', '15 mars 1990'],
  ['fr-ca', '1990-03-01', '1er mars 1990', '1er mars 1990'],
])('In %s, %s is %s', (locale, day, long, short) => {
  // The locale is global to dayjs, so each row sets its own before formatting.
  dayjs.locale(locale);
  expect([formatDay(day, 'MMMM'), formatToShortDate(day)]).toEqual([long, short]);
});

test.each([
  ['America/Vancouver', '2025-01-01T07:59:59Z', '2024-12-31 23:59:59'],
  ['America/Vancouver', '2025-01-01T08:00:00Z', '2025-01-01 00:00:00'],
  ['America/New_York', '2025-07-01T04:05:06Z', '2025-07-01 00:05:06'],
])('In %s, %s is %s', (zone, moment, expected) => {
  const now = Date.parse(moment);
  expect(`${dayIn(zone, now)} ${timeIn(zone, now)}`).toBe(expected);
});

// Moments are built from local time to hold in any zone, while midnight in UTC stands for the
// plain day.
test.each([
  new Date(2027, 2, 5, 23, 59, 59).toISOString(),
  new Date(2027, 2, 5, 0, 0, 1).toISOString().replace('T', ' ').replace('Z', '456+00:00'),
  '2027-03-05 18:30:00',
  '2027-03-05T00:00:00.000Z',
  '3/5/2027',
])('%s is read as the day that it is on the phone', (text) => {
  expect(localDay(text).valueOf()).toBe(new Date(2027, 2, 5).getTime());
});

test('Where clocks change at midnight, days are still counted whole', () => {
  const count = `console.log(require('./src/domain/dates').daysBetween('2027-03-14', '2027-03-23'))`;
  // The zone is set for a new process, leaving this one's alone. Losing an hour makes the span
  // slightly under 9 days, which rounding restores.
  const env = { ...process.env, TZ: 'America/Havana' };
  expect(execFileSync('npx', ['tsx', '-e', count], { env, encoding: 'utf8' })).toBe('9\n');
});
