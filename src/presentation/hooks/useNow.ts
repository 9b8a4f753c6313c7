import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const quarterHour = 15 * 60 * 1000;

const subscribe = (update: () => void) => {
  const watching = AppState.addEventListener('change', update);
  return () => watching.remove();
};

/**
 * The time, for what depends on "today" while rendering. It is renewed when the app comes to the front, maybe days later.
 * React needs a value that stands still, so it is the last quarter of an hour: in every time zone, days begin on one.
 */
export const useNow = () =>
  useSyncExternalStore(subscribe, () => Math.floor(Date.now() / quarterHour) * quarterHour);
