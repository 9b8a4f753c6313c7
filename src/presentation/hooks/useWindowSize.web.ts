import { useSyncExternalStore } from 'react';

const subscribe = (change: () => void) => {
  addEventListener('resize', change);
  return () => removeEventListener('resize', change);
};

const page = document.documentElement;

/**
 * The browser's window. React Native's own hook leaves out what the keyboard of a touch browser covers, and while such a
 * browser is turned, `innerWidth` still counts what is wider than the page.
 */
export const useWindowSize = () => ({
  width: useSyncExternalStore(subscribe, () => page.clientWidth),
  height: useSyncExternalStore(subscribe, () => page.clientHeight),
});
