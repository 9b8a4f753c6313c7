import type { ViewStyle } from 'react-native';
import { colors } from '@/presentation/theme';

/** The one kind of shadow: straight below, soft. */
export const shadow = (
  below: number,
  opacity: number,
  blurRadius: number,
  color: string = colors.greyXDark,
): ViewStyle => ({
  boxShadow: [
    {
      offsetX: 0,
      offsetY: below,
      blurRadius,
      color: `${color}${Math.round(opacity * 255)
        .toString(16)
        .padStart(2, '0')}`,
    },
  ],
});
