import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale, spaces } from '@/presentation/theme';

/** One white section of the profile screen. */
export const ProfileCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View
    style={{
      marginBottom: moderateScale(15),
      paddingHorizontal: spaces.margin,
      paddingTop: moderateScale(10),
      paddingBottom: moderateScale(20),
      backgroundColor: colors.white,
    }}
  >
    {title && (
      <AppText
        role="heading"
        aria-level={2}
        fontSize={15}
        mediumWeight
        style={{ paddingVertical: moderateScale(15) }}
      >
        {title}
      </AppText>
    )}
    {children}
  </View>
);
