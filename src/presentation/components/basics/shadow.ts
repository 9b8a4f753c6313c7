import type { ViewStyle } from 'react-native';
import { colors, translucent } from '@/presentation/theme';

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
      color: translucent(color, opacity),
    },
  ],
});
