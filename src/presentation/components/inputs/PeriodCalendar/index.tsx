import { useState } from 'react';
import { FlatList } from 'react-native';
import { monthsBetween, type CalendarMonth } from './months';
import { MonthView, type CalendarLook } from './MonthView';
import { dayHeight, headingHeight, monthGap, weekdaysHeight } from './styles';
import { colors } from '@/presentation/theme';
import { dayjs } from '@/domain/dates';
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
  /** For choosing one day: it starts at the current month, has no last month, and marks the day with a small square. */
  isSingleDay?: boolean;
  look?: CalendarLook;
  /** The marks to draw, in place of those from `start` to `end`. */
  markedDates?: MarkedDates;
  onDayPress: (day: string) => void;
};

/** Months under one another, from last month on. It fills its parent and is as wide as the window. */
export const PeriodCalendar = ({
  start = '',
  end = '',
  first = '',
  last = '9999',
  isSingleDay = false,
  look,
  markedDates,
  onDayPress,
}: PeriodCalendarProps) => {
  const monthsBack = isSingleDay ? 0 : 1;
  const [months, setMonths] = useState(() => monthsBetween(-monthsBack, 24));
  const today = dayjs().format('YYYY-MM-DD');
  const marked =
    markedDates ?? generateColoredMarkedDates(start, end, colors.persianRose, colors.white);
  return (
    <FlatList
      data={months}
      keyExtractor={({ key }) => key}
      initialScrollIndex={monthsBack}
      onEndReached={isSingleDay ? () => setMonths(monthsBetween(0, months.length + 12)) : undefined}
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
          look={look}
          isOpen={(day) => first <= day && day <= last}
          onDayPress={onDayPress}
        />
      )}
    />
  );
};
