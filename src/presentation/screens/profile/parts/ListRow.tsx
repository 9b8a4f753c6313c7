import type { ReactNode } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';

type ListRowProps = { icon?: ReactNode; text: string; detail?: string; onPress: () => void };

/** A family member, pet or card. A tap opens it. */
export const ListRow = ({ icon, text, detail, onPress }: ListRowProps) => (
  <Touchable
    onPress={onPress}
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: moderateScale(icon ? 10 : 5),
      minHeight: moderateScale(33),
      marginTop: moderateScale(3),
    }}
  >
    {icon}
    <AppText fontSize={14} color={colors.black} style={{ flex: 1, minWidth: 0 }}>
      {text}
    </AppText>
    {detail && (
      <AppText fontSize={12} color={colors.greyMidDarkMedium}>
        {detail}
      </AppText>
    )}
    <Icon name="wedgeright2" width={8} height={8} resizeMode="contain" />
  </Touchable>
);
