import { dayjs } from '@/domain/dates';

export type CalendarMonth = {
  /** "YYYY-MM". */
  key: string;
  /** Days as "YYYY-MM-DD"; null before the first and after the last of the month. */
  weeks: (string | null)[][];
};

export const monthOf = (first: dayjs.Dayjs): CalendarMonth => {
  const days: (string | null)[] = [
    ...Array<null>(first.day()).fill(null),
    ...Array.from({ length: first.daysInMonth() }, (_, place) =>
      first.date(place + 1).format('YYYY-MM-DD'),
    ),
  ];
  const weeks = Array.from({ length: Math.ceil(days.length / 7) }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) => days[week * 7 + weekday] ?? null),
  );
  return { key: first.format('YYYY-MM'), weeks };
};

/** The current month is 0, the one before it -1. */
export const monthsBetween = (from: number, to: number) => {
  const current = dayjs().startOf('month');
  return Array.from({ length: to - from + 1 }, (_, place) =>
    monthOf(current.add(from + place, 'month')),
  );
};
