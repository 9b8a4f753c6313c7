import { appWindow } from './window';

const designWidth = 360;
const designHeight = 660;
const { width: windowWidth, height: windowHeight } = appWindow;

/** A design length in proportion to the window's width. */
export const scale = (size: number, width = windowWidth) => (width / designWidth) * size;

/** A design length in proportion to the window's height. */
export const verticalScale = (size: number) => (windowHeight / designHeight) * size;

/** Lengths in styles are pixels of a design 360 points wide; a wider screen enlarges them by part of the difference. */
export const moderateScaleUnrounded = (size: number, factor = 0.5, width = windowWidth) =>
  size + (scale(size, width) - size) * factor;

/** The same in whole points, cut off rather than rounded. */
export const moderateScale = (size: number, factor = 0.5, width = windowWidth) =>
  Math.trunc(moderateScaleUnrounded(size, factor, width));
