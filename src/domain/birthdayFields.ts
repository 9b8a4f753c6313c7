import { dayjs } from './dates';

/** What can be wrong with single fields of a birthday while it is being typed. Each is true for a mistake. */
export const checkMoreThan99Years = (year: string) =>
  year.length >= 4 && dayjs().year() - Number(year) > 99;
export const checkLaterThanCurrentYear = (year: string) => Number(year) > dayjs().year();
export const checkZeroOrMoreThan12Days = (month: string) => month === '00' || Number(month) > 12;
export const checkZeroOrMoreThan31Days = (day: string) => day === '00' || Number(day) > 31;

const shortMonths = ['02', '04', '06', '09', '11'];
export const checkDay31AndEvenMonth = (day: string, month: string) =>
  (day === '31' && shortMonths.includes(month)) || (day === '30' && month === '02');
