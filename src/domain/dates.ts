import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import 'dayjs/locale/en-ca';
import 'dayjs/locale/fr-ca';

dayjs.extend(customParseFormat);
dayjs.extend(utc);
dayjs.extend(timezone);

/** The app's one date library: import it from here, so that zones, strict reading and both languages are there. */
export { dayjs };
export type { Dayjs } from 'dayjs';

/** "YYYY-MM-DD" as records have it, "MM/DD/YYYY" as people type it, or a date. */
export type Day = string | Date | dayjs.Dayjs;

/**
 * A calendar day where the customer is. Read as a moment it would begin in UTC, which is still the day before in Canada.
 */
export const localDay = (day: Day) =>
  typeof day === 'string'
    ? dayjs(
        day.replace(
          /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/,
          (_, month: string, date: string, year: string) =>
            `${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`,
        ),
        'YYYY-MM-DD',
        true,
      )
    : dayjs(day);

/** French names the day before the month, and the first day "1er". */
const formatIn = (day: Day, english: string, french: string) =>
  dayjs.locale().startsWith('fr')
    ? localDay(day).format(french).replace(/^1 /, '1er ')
    : localDay(day).format(english);

/** "Dec 31, 2026" and "31 déc. 2026"; with "MMMM" the month is written out. */
export const formatDay = (day: Day, month: 'MMM' | 'MMMM' = 'MMM') =>
  formatIn(day, `${month} DD, YYYY`, `D ${month} YYYY`);

export const formatToShortDate = (day: Day) => formatIn(day, 'MMM DD/YY', 'D MMM YY');
