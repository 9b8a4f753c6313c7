import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls `begin` each time the app comes back to the front, maybe days later. */
export const useOnReturn = (begin: () => void) => {
  const onReturn = useEffectEvent(begin);
  useEffect(() => {
    const watching = AppState.addEventListener('change', (state) => {
      if (state === 'active') onReturn();
    });
    return () => watching.remove();
  }, []);
};
