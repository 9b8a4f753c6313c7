import type { ReactNode } from 'react';
import { View } from 'react-native';
import { shadow } from '@/presentation/components/basics/shadow';
import { colors, moderateScale } from '@/presentation/theme';

const panel = {
  marginTop: moderateScale(30),
  padding: moderateScale(15),
  borderRadius: moderateScale(12),
  backgroundColor: colors.white,
  ...shadow(4, 0.1, moderateScale(12)),
};

type PolicyPanelProps = { borderColor?: string; children: ReactNode };

/** The white panel of one policy. */
export const PolicyPanel = ({ borderColor, children }: PolicyPanelProps) => (
  <View role="article" style={[panel, { borderColor, borderWidth: borderColor ? 1 : 0 }]}>
    {children}
  </View>
);
