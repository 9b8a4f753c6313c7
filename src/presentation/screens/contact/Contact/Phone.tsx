import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { dial } from '@/presentation/shared/contacts/dial';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const lines = [
  { label: 'north_america', number: 'contact:p:north_america_phone' },
  { label: 'contact:p:international', number: 'contact:p:international_phone' },
] as const;

const styles = StyleSheet.create({
  // Reaches under the card's icon: label and button don't fit beside it.
  lines: { gap: moderateScale(20), marginTop: moderateScale(20), marginLeft: moderateScale(-63) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: {
    minWidth: moderateScale(140),
    alignItems: 'center',
    padding: moderateScale(10),
    borderRadius: moderateScale(4),
    backgroundColor: colors.persianRose,
  },
});

/** The agency's two support lines. */
export const Phone = () => {
  const { strings } = useTexts();
  return (
    <View style={styles.lines}>
      {lines.map(({ label, number }) => (
        <View key={label} style={styles.line}>
          <AppText fontSize={13} style={{ flex: 1 }} aria-hidden>
            {strings(label)}
          </AppText>
          <Touchable
            aria-label={`${strings(label)} ${strings(number)}`}
            hitSlop={6}
            onPress={() => dial(strings(number), 'lineBreaksRemoved')}
            style={styles.button}
          >
            <AppText fontSize={13} mediumWeight color={colors.white}>
              {strings(number)}
            </AppText>
          </Touchable>
        </View>
      ))}
    </View>
  );
};
