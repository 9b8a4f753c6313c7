import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DayButton } from './DayButton';
import { monthOf } from './PeriodCalendar/months';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { CircleButton } from '@/presentation/components/buttons/CircleButton';
import { colors, moderateScale, moderateScaleUnrounded } from '@/presentation/theme';
import { isIphoneSE, isTablet } from '@/presentation/theme/device';
import { appWindow } from '@/presentation/theme/window';
import { dayjs, localDay, type Day } from '@/domain/dates';
import { useTexts } from '@/state/translation';

const { width, height } = appWindow;
const cellSize = isTablet ? 80 : isIphoneSE || height / width < 1.67 ? 40 : 50;

const styles = StyleSheet.create({
  bar: {
    height: moderateScale(40),
    marginBottom: moderateScale(10),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  weekdays: {
    height: moderateScale(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  week: { height: cellSize, flexDirection: 'row', justifyContent: 'center' },
  cell: { width: cellSize, alignItems: 'center', justifyContent: 'center' },
  grid: { height: 6 * cellSize },
  mirrored: { transform: [{ scaleX: -1 }] },
});

type MonthGridCalendarProps = {
  /** Only the days strictly between the two can be pressed; none, if either isn't a date. */
  startDate: Day;
  endDate: Day;
  /** Called with the pressed day as "YYYY-MM-DD". */
  onStartChanged: (day: string) => void;
};

/** One month at a time, with buttons to page from last month on. It marks no day. */
export const MonthGridCalendar = ({
  startDate,
  endDate,
  onStartChanged,
}: MonthGridCalendarProps) => {
  const { strings } = useTexts();
  const [monthsAhead, setMonthsAhead] = useState(0);
  const [[start, end]] = useState(() => [localDay(startDate), localDay(endDate)] as const);
  const month = dayjs().startOf('month').add(monthsAhead, 'month');
  const { weeks } = monthOf(month);

  const renderDay = (day: string | null, weekday: number) => {
    if (!day) return <View key={weekday} style={styles.cell} />;
    const isSelectable = localDay(day).isAfter(start, 'day') && localDay(day).isBefore(end, 'day');
    return (
      <DayButton
        key={day}
        day={day}
        isOpen={isSelectable}
        onPress={() => onStartChanged(day)}
        style={[styles.cell, !isSelectable && { opacity: 0.5 }]}
      >
        <AppText fontSize={moderateScaleUnrounded(16, 0.3)}>{Number(day.slice(-2))}</AppText>
      </DayButton>
    );
  };

  return (
    <View>
      <View style={styles.bar}>
        <CircleButton
          size={40}
          label={strings('calendar:button:previous_month')}
          onClick={() => setMonthsAhead((ahead) => Math.max(ahead - 1, -1))}
        >
          <Icon name="wedgeright" width={6} height={12} style={styles.mirrored} />
        </CircleButton>
        <AppText role="heading" aria-level={2} aria-live="polite" fontSize={18}>
          <AppText fontSize={18} mediumWeight>
            {month.format('MMMM')}
          </AppText>{' '}
          {month.year()}
        </AppText>
        <CircleButton
          size={40}
          label={strings('calendar:button:next_month')}
          onClick={() => setMonthsAhead((ahead) => ahead + 1)}
        >
          <Icon name="wedgeright" width={6} height={12} />
        </CircleButton>
      </View>
      <View aria-hidden style={styles.weekdays}>
        {[0, 1, 2, 3, 4, 5, 6].map((weekday) => (
          <AppText
            key={weekday}
            fontSize={14}
            mediumWeight
            color={colors.ashGrey}
            textAlign="center"
            style={{ width: cellSize }}
          >
            {dayjs().day(weekday).format('dddd').charAt(0).toUpperCase()}
          </AppText>
        ))}
      </View>
      <View style={styles.grid}>
        {weeks.map((week, index) => (
          <View key={index} style={styles.week}>
            {week.map(renderDay)}
          </View>
        ))}
      </View>
    </View>
  );
};
