import { useSyncExternalStore } from 'react';

const subscribe = (change: () => void) => {
  addEventListener('resize', change);
  return () => removeEventListener('resize', change);
};

/** The browser's window. React Native's own hook leaves out what the keyboard of a touch browser covers. */
export const useWindowSize = () => ({
  width: useSyncExternalStore(subscribe, () => innerWidth),
  height: useSyncExternalStore(subscribe, () => innerHeight),
});
