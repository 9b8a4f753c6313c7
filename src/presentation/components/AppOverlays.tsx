import { useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { Covered } from './Covered';
import { LoadingModal } from './LoadingModal';
import { Toast } from './Toast';
import { useAppSelector } from '@/state/hooks';

/** The app's windows: the root and every modal over it, the topmost last. */
let windows: readonly symbol[] = [];
const listeners = new Set<() => void>();
const change = (next: readonly symbol[]) => {
  windows = next;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/**
 * What one window shows, below the loading overlay and the toast. A modal covers the overlays of the windows below it, so
 * each window has its own, and only the topmost draws them.
 */
export const AppOverlays = ({ children }: { children?: ReactNode }) => {
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  const [own] = useState(() => Symbol());
  useEffect(() => {
    change([...windows, own]);
    return () => change(windows.filter((other) => other !== own));
  }, [own]);
  const isTopmost = useSyncExternalStore(subscribe, () => windows.at(-1) === own);
  return (
    <>
      <Covered when={isLoading}>{children}</Covered>
      {isTopmost && (
        <>
          <LoadingModal />
          <Toast />
        </>
      )}
    </>
  );
};
