import type { ReactNode } from 'react';
import { View } from 'react-native';
import { shadow } from '@/presentation/components/basics/shadow';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

const { width, height } = appWindow;

export const Face = ({ name, children }: { name: string; children: ReactNode }) => (
  <View
    role="dialog"
    aria-modal
    aria-label={name}
    style={[
      {
        width: width - 1.5 * spaces.margin,
        maxHeight: height - 120,
        padding: moderateScale(20),
        borderRadius: moderateScale(12),
        overflow: 'hidden',
        backgroundColor: colors.white,
      },
      shadow(4, 0.1, moderateScale(12)),
    ]}
  >
    {children}
  </View>
);
