import { useState } from 'react';
import { FlatList } from 'react-native';
import { monthsBetween, type CalendarMonth } from './months';
import { MonthView, type CalendarLook } from './MonthView';
import { dayHeight, headingHeight, monthGap, weekdaysHeight } from './styles';
import { colors } from '@/presentation/theme';
import { dayjs } from '@/domain/dates';
import { useNow } from '@/presentation/hooks/useNow';
import {
  generateColoredMarkedDates,
  type MarkedDates,
} from '@/presentation/components/inputs/markedDates';

const heightOf = ({ weeks }: CalendarMonth) =>
  headingHeight + weekdaysHeight + weeks.length * dayHeight + monthGap;

type PeriodCalendarProps = {
  /** Days are "YYYY-MM-DD"; empty while not chosen. */
  start?: string;
  end?: string;
  /** The days that can be chosen, both included. Without them every day can. */
  first?: string;
  last?: string;
  /** For choosing one day: it starts at the current month, and marks the day with a small square. */
  isSingleDay?: boolean;
  /**
   * For a page with a button that resets the dates: the choice is complete, and keyboards, switches and screen readers pass
   * over the days.
   */
  isDone?: boolean;
  look?: CalendarLook;
  /** The marks to draw, in place of those from `start` to `end`. */
  markedDates?: MarkedDates;
  onDayPress: (day: string) => void;
};

/**
 * Months under one another, from last month to the last in which a day can be chosen, and for two years at most. It fills its
 * parent and is as wide as the window.
 */
export const PeriodCalendar = ({
  start = '',
  end = '',
  first = '',
  last = '9999',
  isSingleDay = false,
  isDone,
  look,
  markedDates,
  onDayPress,
}: PeriodCalendarProps) => {
  const monthsBack = isSingleDay ? 0 : 1;
  const [allMonths] = useState(() => monthsBetween(-monthsBack, 24));
  // One month alone can be lower than the page. And nothing may jump, so the list grows with `last` but never shrinks.
  const [shownUntil, setShownUntil] = useState(() => dayjs().add(1, 'month').format('YYYY-MM-DD'));
  if (last > shownUntil) setShownUntil(last);
  const months = allMonths.filter(({ key }) => key <= shownUntil);
  const today = dayjs(useNow()).format('YYYY-MM-DD');
  const marked =
    markedDates ?? generateColoredMarkedDates(start, end, colors.persianRose, colors.white);
  return (
    <FlatList
      data={months}
      keyExtractor={({ key }) => key}
      initialScrollIndex={monthsBack}
      initialNumToRender={2}
      windowSize={5}
      getItemLayout={(_, index) => ({
        index,
        length: months[index] ? heightOf(months[index]) : 0,
        offset: months.slice(0, index).reduce((sum, month) => sum + heightOf(month), 0),
      })}
      renderItem={({ item }) => (
        <MonthView
          month={item}
          today={today}
          marked={marked}
          isSingleDay={isSingleDay}
          isDone={isDone}
          look={look}
          isOpen={(day) => first <= day && day <= last}
          onDayPress={onDayPress}
        />
      )}
    />
  );
};
