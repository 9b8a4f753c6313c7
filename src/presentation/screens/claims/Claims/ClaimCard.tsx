import { StyleSheet, View } from 'react-native';
import { Html } from '@/presentation/components/basics/Html';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { ClaimHeading } from '@/presentation/screens/claims/ClaimHeading';
import { claimCards } from '@/presentation/screens/claims/claimTypes';
import { colors, moderateScale, translucent } from '@/presentation/theme';
import type { ClaimType } from '@/domain/policies/kinds';
import { useTexts } from '@/state/translation';

const styles = StyleSheet.create({
  card: {
    gap: moderateScale(10),
    padding: moderateScale(15),
    marginBottom: moderateScale(30),
    borderRadius: moderateScale(6),
    backgroundColor: colors.white,
    boxShadow: `3px 4px 6px 2px ${translucent(colors.black, 0.03)}`,
  },
  divider: { width: '95%', height: 1, alignSelf: 'center', backgroundColor: colors.wildSand },
  columns: { flexDirection: 'row', gap: moderateScale(10), paddingHorizontal: '2.5%' },
  product: { marginTop: moderateScale(3), marginBottom: moderateScale(3) },
});

type ClaimCardProps = { claimType: ClaimType; disabled?: boolean; onClick: () => void };

/** One type of claim, with the products that belong to it. */
export const ClaimCard = ({ claimType, disabled, onClick }: ClaimCardProps) => {
  const { strings } = useTexts();
  return (
    <Touchable
      pressedOpacity={0.7}
      disabled={disabled}
      onPress={onClick}
      style={[styles.card, disabled && { opacity: 0.5 }]}
    >
      <ClaimHeading claimType={claimType} pictureHeight={65}>
        <Icon
          name="pinkrightarrow"
          width={30}
          height={30}
          resizeMode="contain"
          style={{ marginRight: moderateScale(-5) }}
        />
      </ClaimHeading>
      <View style={styles.divider} />
      <View style={styles.columns}>
        {claimCards[claimType].columns.map((column) => (
          <View key={column} style={{ flex: 1 }}>
            <Html text={strings(column)} fontSize={12} lineHeight={13} style={styles.product} />
          </View>
        ))}
      </View>
    </Touchable>
  );
};
