import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { isAndroid, isIphoneX } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { localDay } from '@/domain/dates';
import { datePicker } from '@/platform/datePicker';
import { useAppDispatch } from '@/state/hooks';
import { toggleDateOpen } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

const height = 260;
const restsAt = isIphoneX ? 50 : 0;

const styles = StyleSheet.create({
  sheet: {
    height,
    borderWidth: 1,
    borderColor: LegacyColors.greyXlight,
    backgroundColor: LegacyColors.white,
  },
  strip: { height: 44, flexDirection: 'row-reverse', backgroundColor: LegacyColors.whiteDark },
  close: { justifyContent: 'center', paddingHorizontal: 24 },
  wheel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

export type DatePickerSheetProps = {
  /** 1 January 2000 when none is given. */
  date?: Date | string;
  /** The day on which the sheet opens when none is given. */
  maximumDate?: Date;
  onDateChange: (date: Date) => void;
};

/**
 * The date picker at the bottom of the classic layouts: a dialog on Android, a sliding sheet elsewhere. Closing it
 * dispatches `toggleDateOpen`, on which the layout removes it.
 */
export const DatePickerSheet = ({ date, maximumDate, onDateChange }: DatePickerSheetProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [today] = useState(() => new Date());
  const offset = useAnimatedValue(-height);
  useEffect(() => {
    if (!isAndroid) glide(offset, restsAt).start();
  }, [offset]);

  const close = () => dispatch(toggleDateOpen());
  const picker = (
    <datePicker.Picker
      date={date instanceof Date ? date : localDay(date || '2000-01-01').toDate()}
      maximumDate={maximumDate ?? today}
      label={strings('p:date')}
      onPick={(picked) => {
        onDateChange(picked);
        if (isAndroid) close();
      }}
      onDismiss={close}
    />
  );
  if (isAndroid) return picker;

  // A second tap interrupts the first slide, so only one of them closes.
  const slideAway = () =>
    requestAnimationFrame(() =>
      glide(offset, -height).start(({ finished }) => finished && close()),
    );
  return (
    <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]}>
      <View style={styles.strip}>
        <Touchable style={styles.close} onPress={slideAway}>
          <AppText fontSize={15} mediumWeight color={LegacyColors.pink}>
            {strings('button:hide')}
          </AppText>
        </Touchable>
      </View>
      <View style={styles.wheel}>{picker}</View>
    </Animated.View>
  );
};
