import { useRef } from 'react';

/** Lets one press act and drops those that follow within the period, so that a double tap doesn't act twice. */
export const usePressGuard = (handler?: () => void, period = 2000) => {
  const last = useRef<{ handler?: () => void; at: number }>({ at: -Infinity });
  return () => {
    const now = performance.now();
    // A new handler does something new, so its first press counts.
    if (last.current.handler === handler && now - last.current.at < period) return;
    last.current = { handler, at: now };
    handler?.();
  };
};
