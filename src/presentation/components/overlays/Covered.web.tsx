import { useLayoutEffect, useRef, type ReactNode } from 'react';

/** In a browser the keyboard passes over it too, and finds its place again when nothing covers it any more. */
export const Covered = ({ when, children }: { when: boolean; children?: ReactNode }) => {
  const place = useRef<Element>(null);
  useLayoutEffect(() => {
    if (when) {
      place.current = document.activeElement;
    } else if (place.current instanceof HTMLElement) {
      place.current.focus({ preventScroll: true });
      place.current = null;
    }
  }, [when]);
  return (
    <div
      inert={when}
      style={{ display: 'flex', flex: 1, flexDirection: 'column', minWidth: 0, minHeight: 0 }}
    >
      {children}
    </div>
  );
};
