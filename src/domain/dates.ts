import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import 'dayjs/locale/en-ca';
import 'dayjs/locale/fr-ca';

dayjs.extend(customParseFormat);

/** The app's one date library: import it from here, so that strict parsing and both languages are there. */
export { dayjs };
export type { Dayjs } from 'dayjs';

/** "YYYY-MM-DD" as records have it, "MM/DD/YYYY" as people type it, an ISO date-time, or a date. */
export type Day = string | Date | dayjs.Dayjs;

const dateTime = /^(\d{4}-\d\d-\d\d)[T ](?=\d\d:\d\d)/;

/** What a server may add to a plain day, such as a birthday. As a moment that is still the day before in Canada. */
const emptyTime = /[T ]00:00(:00(\.0+)?)?(Z|\+00:00)$/;

/** "3/5/2026" becomes "2026-03-05"; any other text stays as it is. */
const toIsoDay = (text: string) =>
  text.replace(
    /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/,
    (_, month: string, date: string, year: string) =>
      `${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`,
  );

/**
 * Parses a calendar day in the phone's time zone; `new Date` would start it in UTC, which is still the day before in
 * Canada. A date-time gives the day on which that moment falls on the phone.
 */
export const localDay = (day: Day) => {
  if (typeof day !== 'string') return dayjs(day);
  const text = day.replace(emptyTime, '');
  return dateTime.test(text)
    ? dayjs(text.replace(dateTime, '$1T')).startOf('day')
    : dayjs(toIsoDay(text), 'YYYY-MM-DD', true);
};

/** The number of calendar days from one day to another. Where clocks change, a day has 23 or 25 hours. */
export const daysBetween = (from: Day, to: Day) =>
  Math.round(localDay(to).diff(localDay(from), 'day', true));

const formatInZone = (timeZone: string, moment: number, fields: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('en-US', { timeZone, ...fields }).format(moment);

/** By time zone. Android takes long to make one. */
const dayFormats: Partial<Record<string, Intl.DateTimeFormat>> = {};

/** The date in a time zone as "YYYY-MM-DD", now or at another moment. Use it in place of dayjs's `tz`, which fails on Hermes. */
export const dayIn = (timeZone: string, moment = Date.now()) => {
  const format = (dayFormats[timeZone] ??= new Intl.DateTimeFormat('en-US', {
    timeZone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
  }));
  return toIsoDay(format.format(moment));
};

/** The time of day in a time zone as "HH:mm:ss". */
export const timeIn = (timeZone: string, moment = Date.now()) =>
  formatInZone(timeZone, moment, {
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
    hour12: false,
    // Some engines call the hour after midnight 24.
  }).replace(/^24/, '00');

/**
 * French names the day before the month, and the first day "1er". `Intl` would name the wrong day after a flight: it
 * knows the new time zone at once, `Date` on Hermes only when the app starts again.
 */
const formatIn = (day: Day, english: string, french: string) =>
  dayjs.locale().startsWith('fr')
    ? localDay(day).format(french).replace(/^1 /, '1er ')
    : localDay(day).format(english);

/** "Dec 31, 2026" and "31 déc. 2026"; with "MMMM" the month is written out. */
export const formatDay = (day: Day, month: 'MMM' | 'MMMM' = 'MMM') =>
  formatIn(day, `${month} DD, YYYY`, `D ${month} YYYY`);

/** "Jan 06/27" and "6 janv. 2027": after a month, French readers would take "27" for another day. */
export const formatToShortDate = (day: Day) => formatIn(day, 'MMM DD/YY', 'D MMM YYYY');

/** "Friday, January 1, 2027" and "vendredi 1 janvier 2027", as a screen reader says a day. */
export const formatWholeDay = (day: Day) => formatIn(day, 'dddd, MMMM D, YYYY', 'dddd D MMMM YYYY');
