import { calculateAge } from './ages';
import { dayjs, localDay } from './dates';

/** What can be wrong with single fields of a birthday while it is being typed. Each is true for a mistake. */
export const checkMoreThan99Years = (year: string) =>
  year.length >= 4 && dayjs().year() - Number(year) > 99;
export const checkLaterThanCurrentYear = (year: string) => Number(year) > dayjs().year();
export const checkZeroOrMoreThan12Days = (month: string) => month === '00' || Number(month) > 12;
export const checkZeroOrMoreThan31Days = (day: string) => day === '00' || Number(day) > 31;

const shortMonths = ['02', '04', '06', '09', '11'];
export const checkDay31AndEvenMonth = (day: string, month: string) =>
  (day === '31' && shortMonths.includes(month)) || (day === '30' && month === '02');

export type BirthdayFields = { month: string; day: string; year: string };

/** Anything but a whole number has no value, and passes no comparison. */
const valueOf = (text: string) => (/^-?\d+$/.test(text) ? Number(text) : NaN);

const withZero = (text: string) => (/^[1-9]$/.test(text) ? `0${text}` : text);

/** Completes a month or day of one digit: a lone "4" means April. */
export const withLeadingZeros = ({ month, day, year }: BirthdayFields): BirthdayFields => ({
  month: withZero(month),
  day: withZero(day),
  year,
});

/** Whether every digit is there. A month or day of one digit may be the beginning of another. */
export const isFilled = ({ month, day, year }: BirthdayFields) =>
  month.length === 2 && day.length === 2 && year.length === 4;

const judge = (text: string, length: number, from: number, to: number, lowest = from) => {
  const value = valueOf(text);
  return {
    isValid: text.length === length && value >= from && value <= to,
    isInvalid: text.length !== length || value < lowest || value > to,
  };
};

const lastDays: Partial<Record<number, number>> = { 2: 29, 4: 30, 6: 30, 9: 30, 11: 30 };

/** Reads a birthday from its three fields, month first, and tells which of them is right or wrong. */
export const readBirthday = (fields: BirthdayFields, earliestYear = dayjs().year() - 100) => {
  const { month, day, year } = withLeadingZeros(fields);
  // A zero may be the beginning of a month, so it isn't marked as wrong.
  const months = judge(month, 2, 1, 12, 0);
  const days = judge(day, 2, 1, lastDays[valueOf(month)] ?? 31);
  const years = judge(year, 4, earliestYear, Infinity);
  const isWhole = months.isValid && days.isValid && years.isValid;
  const date = localDay(`${month}/${day}/${year}`);
  const exists = isWhole && date.isValid();
  return {
    month: months,
    // Only the year can tell that there was no 29 February.
    day: isWhole && !exists ? { isValid: false, isInvalid: true } : days,
    year: years,
    hasOnlyDigits: /^\d*$/.test(month + day + year),
    /** "YYYY-MM-DD"; empty while there is no such day. */
    date: exists ? date.format('YYYY-MM-DD') : '',
    /** Not a number while there is no such day. */
    age: exists ? calculateAge(date) : NaN,
  };
};

export type BirthdayReading = ReturnType<typeof readBirthday>;

/** Typing in one field finishes the others. */
export const typeBirthday = (
  fields: BirthdayFields,
  field: keyof BirthdayFields,
  text: string,
): BirthdayFields => ({ ...withLeadingZeros(fields), [field]: text });

/** The server may send a date-time. */
export const fieldsOfBirthday = (date: string): BirthdayFields => {
  const [year = '', month = '', day = ''] = date.slice(0, 10).split('-');
  return { month, day, year };
};

/** Who may hold an account. */
export const isAccountHolderAge = (age: number, oldest = 99) => age >= 18 && age <= oldest;
