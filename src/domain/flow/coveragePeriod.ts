import { dayjs, localDay } from '@/domain/dates';
import type { ProductGroupScreens } from '@/domain/providers';
import type { FlowAnswers } from '@/domain/questionnaires';

export type CalendarConfig = Partial<NonNullable<ProductGroupScreens['calendar']>>;

/** "YYYY-MM-DD"; empty while not chosen. */
export type Period = { start: string; end: string };

export const noPeriod: Period = { start: '', end: '' };

const inDays = (now: number, days?: number) =>
  days ? dayjs(now).add(days, 'day').format('YYYY-MM-DD') : undefined;

/** The first and the last day that can be pressed next. */
export const periodLimits = (
  { start, end }: Period,
  { rangeStartDate, rangeEndDate }: CalendarConfig,
  now = Date.now(),
) => ({
  first: start || inDays(now, rangeStartDate),
  last: (start && end) || inDays(now, rangeEndDate),
});

/** The period, or an empty one if its first day has become too early meanwhile. */
export const unlessPassed = (period: Period, config: CalendarConfig, now = Date.now()) =>
  period.start < (periodLimits(noPeriod, config, now).first ?? '') ? noPeriod : period;

export const pressDay = ({ start }: Period, day: string, { isUniqueSelectDate }: CalendarConfig) =>
  start ? { start, end: day } : { start: day, end: isUniqueSelectDate ? day : '' };

/** What the insurer is asked for. Cover that begins on one day may have no end. */
export const coverageDates = (
  { start, end }: Period,
  { isUniqueSelectDate, endDateForUniqueSelectDate: days }: CalendarConfig,
): FlowAnswers['calendar'] => {
  if (!isUniqueSelectDate) return { effective_date: start, expiry_date: end };
  return {
    effective_date: start,
    ...(days != null && { expiry_date: localDay(start).add(days, 'day').format('YYYY-MM-DD') }),
  };
};

/** The days as they were chosen before. */
export const earlierPeriod = (
  dates: FlowAnswers['calendar'] | null | undefined,
  config: CalendarConfig,
): Period => {
  if (!dates) return noPeriod;
  const { effective_date: start, expiry_date = start } = dates;
  return { start, end: config.isUniqueSelectDate ? start : expiry_date };
};
