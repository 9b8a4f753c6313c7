import { useEffect, useEffectEvent } from 'react';

/** Runs once, and not again when the customer comes back to the screen. */
export const useOnDisplay = (begin: () => void) => {
  const onDisplay = useEffectEvent(begin);
  useEffect(() => {
    // What it returns, such as a promise, isn't a clean-up.
    onDisplay();
  }, []);
};
