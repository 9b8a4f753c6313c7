import type { ViewStyle } from 'react-native';
import { colors } from '@/presentation/theme';

/** A soft shadow straight below a view, drawn on Android too. */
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
