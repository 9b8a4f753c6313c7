// eslint-disable-next-line no-restricted-imports -- the one place that reads it
import { Dimensions, type ScaledSize } from 'react-native';

const upright = ({ width, height }: ScaledSize) => ({
  width: Math.min(width, height),
  height: Math.max(width, height),
});

/**
 * The window for which every size is computed, read once: the app stays upright. A phone can lie on its side while a message
 * or a link starts the app. If the window changes later, `FittedWindow` scales what it shows.
 */
export const appWindow = upright(Dimensions.get('window'));

/** The same with the system's bars, where Android doesn't count them to the window. */
export const screen = upright(Dimensions.get('screen'));
