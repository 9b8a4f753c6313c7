import { useEffect, useState } from 'react';

/** How long the second tap of a double tap can take. */
export const doubleTapTime = 500;

/** True for half a second after the component has appeared: a double tap was meant for what was there before. */
export const useIgnoresTaps = () => {
  const [ignoresTaps, setIgnoresTaps] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIgnoresTaps(false), doubleTapTime);
    return () => clearTimeout(timer);
  }, []);
  return ignoresTaps;
};
