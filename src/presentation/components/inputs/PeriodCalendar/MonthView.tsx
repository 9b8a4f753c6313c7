import { Platform, type ViewStyle } from 'react-native';
import type { CalendarMonth } from './months';
import { DayBox, DayNumber, DaySquare, EmptyDay, Month, MonthName, Week, Weekday } from './styles';
import { colors, moderateScale } from '@/presentation/theme';
import { localDay } from '@/domain/dates';
import type { MarkedDates } from '@/presentation/components/inputs/markedDates';

/** A browser and a phone have different names for a button that stays down. */
const chosen = (isChosen: boolean) =>
  Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { 'aria-selected': isChosen };

const leftAligned = { textAlign: 'left', paddingLeft: moderateScale(15) } as const;

/** Draws each day as a square of its own, in place of the band that joins the days of a period. */
export type CalendarLook = {
  monthFontSize: number;
  weekdayFontSize: number;
  dayFontSize: number;
  daySquare: ViewStyle;
  /** Of the days that can't be chosen. */
  closedColor: string;
};

type MonthViewProps = {
  month: CalendarMonth;
  today: string;
  marked: MarkedDates;
  isSingleDay: boolean;
  isDone?: boolean;
  look?: CalendarLook;
  isOpen: (day: string) => boolean;
  onDayPress: (day: string) => void;
};

export const MonthView = ({
  month,
  today,
  marked,
  isSingleDay,
  isDone,
  look,
  isOpen,
  onDayPress,
}: MonthViewProps) => {
  // The second week is always whole.
  const weekdays = month.weeks[1] ?? [];

  return (
    <Month>
      <MonthName aria-level={2} fontSize={look?.monthFontSize} style={isSingleDay && leftAligned}>
        {localDay(`${month.key}-01`).format('MMMM YYYY')}
      </MonthName>
      <Week aria-hidden>
        {weekdays.map(
          (day) =>
            day && (
              <Weekday key={day} fontSize={look?.weekdayFontSize}>
                {localDay(day).format('ddd')}
              </Weekday>
            ),
        )}
      </Week>
      {month.weeks.map((week, place) => (
        <Week key={place}>
          {week.map((day, weekday) => {
            if (!day) return <EmptyDay key={weekday} />;
            const mark = marked[day];
            const isPickable = isOpen(day);
            const isEnd = mark?.color === colors.persianRose;
            const isToday = day === today && !mark;
            const button = {
              ...chosen(isEnd),
              day,
              isOpen: isPickable,
              isChosen: isEnd,
              isDone,
              onPress: () => onDayPress(day),
            };
            const color =
              mark?.textColor ?? (isPickable ? undefined : (look?.closedColor ?? colors.silver));
            const number = Number(day.slice(-2));
            return isSingleDay || look ? (
              <DayBox key={weekday} {...button}>
                <DaySquare $color={mark?.color} $isToday={isToday} style={look?.daySquare}>
                  <DayNumber
                    fontSize={look?.dayFontSize}
                    color={isToday && !look ? colors.persianRose : color}
                    mediumWeight={isEnd}
                  >
                    {number}
                  </DayNumber>
                </DaySquare>
              </DayBox>
            ) : (
              <DayBox
                key={weekday}
                {...button}
                $color={mark?.color}
                $isFirst={isEnd && !marked[dayBefore(day)]}
                $isLast={isEnd && !marked[dayAfter(day)]}
                $isToday={isToday}
              >
                <DayNumber color={color}>{number}</DayNumber>
              </DayBox>
            );
          })}
        </Week>
      ))}
    </Month>
  );
};

const neighbour = (step: number) => (day: string) =>
  localDay(day).add(step, 'day').format('YYYY-MM-DD');
const dayBefore = neighbour(-1);
const dayAfter = neighbour(1);
