import { useEffect, useEffectEvent } from 'react';

/** Calls `begin` once when the component mounts, and not again when the screen regains focus. */
export const useOnDisplay = (begin: () => void) => {
  const onDisplay = useEffectEvent(begin);
  useEffect(() => {
    // Not returned: React would take the result, such as a promise, for a cleanup function.
    onDisplay();
  }, []);
};
