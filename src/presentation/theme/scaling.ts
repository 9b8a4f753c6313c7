import { Dimensions } from 'react-native';

const designWidth = 360;
const windowWidth = Dimensions.get('window').width;

/** Lengths in styles are pixels of a design 360 points wide; a wider screen enlarges them by part of the difference. */
export const moderateScaleUnrounded = (size: number, factor = 0.5, width = windowWidth) =>
  size + ((width / designWidth) * size - size) * factor;

/** The same in whole points, cut off rather than rounded. */
export const moderateScale = (size: number, factor = 0.5, width = windowWidth) =>
  Math.trunc(moderateScaleUnrounded(size, factor, width));
