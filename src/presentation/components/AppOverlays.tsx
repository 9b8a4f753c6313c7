import { useEffect, useState, useSyncExternalStore } from 'react';
import { LoadingModal } from './LoadingModal';
import { Toast } from './Toast';

/** Windows that lie over each other, the topmost last. */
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
 * The loading overlay and the toast. Every window of the app (the root and each modal) holds them, because a modal covers
 * what lies below; only the topmost draws them, since an iPhone can show nothing over a window that is itself covered.
 */
export const AppOverlays = () => {
  const [own] = useState(() => Symbol());
  useEffect(() => {
    change([...windows, own]);
    return () => change(windows.filter((other) => other !== own));
  }, [own]);
  const isTopmost = useSyncExternalStore(subscribe, () => windows.at(-1) === own);
  return isTopmost ? (
    <>
      <LoadingModal />
      <Toast />
    </>
  ) : null;
};
