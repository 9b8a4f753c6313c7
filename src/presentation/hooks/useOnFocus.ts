import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { explainFailure } from '@/services/http/httpClient';

/** `useOnDisplay` that runs again each time the customer comes back to the screen. */
export const useOnFocus = (begin: () => unknown) => {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(begin);
  useEffect(() => {
    if (isFocused) void Promise.resolve(onFocus()).catch(explainFailure);
  }, [isFocused]);
};
