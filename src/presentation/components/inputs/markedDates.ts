import { daysBetween, localDay } from '@/domain/dates';
import { colors } from '@/presentation/theme';

type DayColours = { color: string; textColor: string };

/** How a calendar draws days, by "YYYY-MM-DD". */
export type MarkedDates = Record<
  string,
  DayColours & { key: string; startingDay?: true; endingDay?: true; selected: boolean }
>;

const between: DayColours = { color: colors.gallery, textColor: colors.black };

const markDay = (day: string, ends: DayColours): MarkedDates =>
  localDay(day).isValid()
    ? { [day]: { key: day, startingDay: true, endingDay: true, selected: true, ...ends } }
    : {};

const markPeriod = (start: string, end: string, ends: DayColours) => {
  const marked: MarkedDates = {};
  const days = daysBetween(start, end);
  for (let place = 0; place <= days; place += 1) {
    const key = localDay(start).add(place, 'day').format('YYYY-MM-DD');
    if (key === start) marked[key] = { key, selected: false, ...ends };
    else if (key === end) marked[key] = { key, endingDay: true, selected: true, ...ends };
    else marked[key] = { key, selected: true, ...between };
  }
  return marked;
};

/** Either day may still be empty. */
export const generateColoredMarkedDates = (
  start: string,
  end: string,
  color: string,
  textColor: string,
) =>
  !end || end === start
    ? markDay(start, { color, textColor })
    : markPeriod(start, end, { color, textColor });

const pink: DayColours = { color: colors.persianRose, textColor: colors.white };

/**
 * The days of a trip, of which one or both may still be open. With `stopEarly`, for trips whose end follows from their
 * start, nothing is marked once both are known.
 */
export const generateMarkedDates = (
  start: string,
  end: string,
  hasStart: boolean,
  hasEnd: boolean,
  stopEarly = false,
) => {
  if (!hasStart) return {};
  if (!hasEnd) return markDay(start, pink);
  return stopEarly ? undefined : markPeriod(start, end, pink);
};

export const generateCancelLifeMarkedDates = (day: string) => markDay(day, pink);
