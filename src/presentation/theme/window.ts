// eslint-disable-next-line no-restricted-imports -- the one place that reads it
import { Dimensions, type ScaledSize } from 'react-native';

const upright = ({ width, height }: ScaledSize) => ({
  width: Math.min(width, height),
  height: Math.max(width, height),
});

/** The app's window, read once: it stays upright. A phone can lie on its side while a message or a link starts the app. */
export const appWindow = upright(Dimensions.get('window'));

/** The same with the system's bars, where Android doesn't count them to the window. */
export const screen = upright(Dimensions.get('screen'));
