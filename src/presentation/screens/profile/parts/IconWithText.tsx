import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/presentation/assets/icons';
import { Icon } from '@/presentation/components/basics/Icon';
import { moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';

type IconWithTextProps = {
  iconName: IconName;
  width?: number;
  height?: number;
  positionIcon?: 'left' | 'right';
  children: ReactNode;
};

export const IconWithText = ({
  iconName,
  width = 18,
  height = 18,
  positionIcon = 'left',
  children,
}: IconWithTextProps) => (
  <View style={{ flexDirection: positionIcon === 'left' ? 'row' : 'row-reverse' }}>
    <Icon name={iconName} width={width} height={height} resizeMode="contain" />
    <View
      style={{
        flexShrink: 1,
        justifyContent: 'center',
        marginHorizontal: moderateScale(isTablet ? 10 : 5),
      }}
    >
      {children}
    </View>
  </View>
);
