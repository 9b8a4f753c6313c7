import { colors, gradients, translucent } from './colors';
import { moderateScale } from './scaling';

/** The names under which `installFonts` installs the weights of our typeface. */
export const fonts = {
  familyRegular: 'Graphik-Regular',
  familyBold: 'Graphik-Bold',
  familySemibold: 'Graphik-Semibold',
  familyBlack: 'Graphik-Black',
  familyMedium: 'Graphik-Medium',
  familyLight: 'Graphik-Light',
} as const;

export const spaces = { margin: moderateScale(23) };

/** How round the corners of buttons are: `AppButton` and its like, and the wide ones of the flows. */
export const radii = { button: moderateScale(8), wideButton: moderateScale(6) };

export const sizes = { '14px': moderateScale(14), '20px': moderateScale(20) };

export const theme = { colors, fonts, radii, spaces, sizes };

export type Theme = typeof theme;

export { colors, gradients, translucent };
export { moderateScale, moderateScaleUnrounded } from './scaling';
