import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the screen is first shown, and again each time the customer comes back to it. */
export const useOnFocus = (begin: () => void) => {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(begin);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
};
