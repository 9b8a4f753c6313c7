import { useSyncExternalStore } from 'react';
import { doubleTapTime } from './useIgnoresTaps';

let isGoingBack = false;
const listeners = new Set<() => void>();
const change = (next: boolean) => {
  isGoingBack = next;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/**
 * Called at each press of the back arrow or of system back. False for one that comes before the customer can have seen
 * the next page: it was meant for the page that has just gone.
 */
export const claimBack = () => {
  if (isGoingBack) return false;
  change(true);
  // Counted from when the next page is drawn, however long that takes.
  requestAnimationFrame(() => setTimeout(() => change(false), doubleTapTime));
  return true;
};

/** True from a press of back until the next one counts. */
export const useIsGoingBack = () => useSyncExternalStore(subscribe, () => isGoingBack);
