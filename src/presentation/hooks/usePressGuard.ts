import { useRef } from 'react';

/** Wraps a press handler so that it ignores further presses for `period` ms, which stops double taps. */
export const usePressGuard = (handler?: () => void, period = 2000) => {
  const last = useRef<{ handler?: () => void; at: number }>({ at: -Infinity });
  return () => {
    const now = performance.now();
    // A different handler is a different action, so its first press always counts.
    if (last.current.handler === handler && now - last.current.at < period) return;
    last.current = { handler, at: now };
    handler?.();
  };
};
