import { Picker } from '@react-native-picker/picker';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, fonts, moderateScale, spaces } from '@/presentation/theme';
import { isIOS } from '@/presentation/theme/device';
import { useTexts } from '@/state/translation';

type ValuePickerProps<Value> = {
  /** What is being picked: the name for screen readers and the title of Android's dialog. */
  label: string;
  values: readonly Value[];
  /** The text shown for a value; the value itself by default. */
  labelOf?: (value: Value) => string;
  value: Value;
  /** How Android shows the list; a dialog by default. */
  mode?: 'dialog' | 'dropdown';
  /** Called on every change of the selection, before it is confirmed. */
  onChange: (value: Value) => void;
  onConfirm: () => void;
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 30,
    backgroundColor: colors.white,
  },
  bar: { alignItems: 'flex-end', backgroundColor: colors.whiteXLight },
  confirm: { height: 44, justifyContent: 'center', paddingHorizontal: spaces.margin },
  field: {
    height: 56,
    margin: moderateScale(12),
    borderWidth: 0,
    backgroundColor: colors.white,
    color: colors.greyXDark,
    fontFamily: fonts.familyRegular,
    fontSize: moderateScale(18),
  },
  wheelItem: { color: colors.greyXDark },
});

/**
 * A panel over the bottom of the screen to pick one value, with a "Confirm" bar: a wheel on iOS, a dialog or a
 * drop-down on Android, a drop-down in a browser. Render it while it is open, as the last child of a view that fills the screen.
 */
export const ValuePicker = <Value extends string | number>({
  label,
  values,
  labelOf = String,
  value,
  mode = 'dialog',
  onChange,
  onConfirm,
}: ValuePickerProps<Value>) => {
  const { strings } = useTexts();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={styles.bar}>
        <Touchable style={styles.confirm} onPress={onConfirm}>
          <AppText fontSize={16} mediumWeight color={colors.pink}>
            {strings('button:confirm')}
          </AppText>
        </Touchable>
      </View>
      <Picker
        mode={mode}
        prompt={label}
        accessibilityLabel={label}
        selectedValue={String(value)}
        // By index, because the browser reports every value as a string.
        onValueChange={(_, index) => onChange(values[index] ?? value)}
        style={!isIOS && styles.field}
        itemStyle={styles.wheelItem}
      >
        {values.map((item) => (
          <Picker.Item key={item} value={String(item)} label={labelOf(item)} />
        ))}
      </Picker>
    </View>
  );
};
