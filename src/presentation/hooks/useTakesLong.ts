import { useEffect, useState } from 'react';

/** How long the customer waits before they get a way out of something that mustn't keep them. */
const patience = 10_000;

/** Turns true when `work` has lasted for long. It is falsy while nothing is under way, and another value for another try. */
export const useTakesLong = (work: unknown) => {
  const [slow, setSlow] = useState<unknown>();
  useEffect(() => {
    if (!work) return;
    const timer = setTimeout(() => setSlow(work), patience);
    return () => {
      clearTimeout(timer);
      setSlow(undefined);
    };
  }, [work]);
  return Boolean(work) && slow === work;
};
