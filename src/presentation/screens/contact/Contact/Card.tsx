import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale, translucent } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import type { IconName } from '@/presentation/assets/icons';

type CardProps = {
  title: string;
  description?: string;
  iconName: IconName;
  iconSize?: number;
  /** A count shown on the card's top edge, unless it is 0. */
  badge?: number;
  onPress?: () => void;
  children?: ReactNode;
};

const shadowOffset = isTablet ? 4 : 2;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: moderateScale(18),
    marginTop: moderateScale(30),
    padding: moderateScale(isTablet ? 25 : 20),
    borderRadius: moderateScale(13),
    backgroundColor: colors.white,
    boxShadow: `${shadowOffset}px ${shadowOffset}px 6px ${translucent(colors.black, 0.12)}`,
  },
  badge: {
    position: 'absolute',
    top: moderateScale(-12),
    right: moderateScale(12),
    padding: moderateScale(4) + 2,
    borderRadius: moderateScale(16),
    backgroundColor: colors.darkRed,
  },
  count: { minWidth: moderateScale(16), marginTop: 0 },
});

/** One way to reach the agency. */
export const Card = ({
  title,
  description,
  iconName,
  iconSize = 45,
  badge = 0,
  onPress,
  children,
}: CardProps) => {
  const content = (
    <>
      <Icon name={iconName} width={iconSize} height={iconSize} resizeMode="contain" />
      <View style={{ flex: 1, gap: moderateScale(9) }}>
        <AppText fontSize={23} mediumWeight>
          {title}
        </AppText>
        {description ? <AppText fontSize={13}>{description}</AppText> : null}
        {children}
      </View>
      {badge > 0 && (
        <View style={styles.badge}>
          <AppText
            fontSize={12}
            lineHeight={16}
            boldWeight
            color={colors.white}
            textAlign="center"
            style={styles.count}
          >
            {badge}
          </AppText>
        </View>
      )}
    </>
  );
  return onPress ? (
    <Touchable pressedOpacity={0.7} onPress={onPress} style={styles.card}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.card}>{content}</View>
  );
};
