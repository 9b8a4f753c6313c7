import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { connectivity } from '@/platform/connectivity';

/** Calls `begin` each time the app comes back to the front, maybe days later, and when the connection comes or goes. */
export const useOnReturn = (begin: () => void) => {
  const onReturn = useEffectEvent(begin);
  useEffect(() => {
    const watching = AppState.addEventListener('change', (state) => {
      if (state === 'active') onReturn();
    });
    // A phone also reports its present state on subscribing, and a switch from Wi-Fi to mobile data.
    let wasConnected = connectivity.isConnected();
    const stop = connectivity.subscribe((isConnected) => {
      void wasConnected.then((was) => was !== isConnected && onReturn());
      wasConnected = Promise.resolve(isConnected);
    });
    return () => {
      watching.remove();
      stop();
    };
  }, []);
};
