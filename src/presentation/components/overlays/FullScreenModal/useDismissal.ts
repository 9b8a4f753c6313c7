import { useEffect, useId, useSyncExternalStore } from 'react';
import { isIOS } from '@/presentation/theme/device';

/** The native modals that are open or still sliding away. */
const onScreen = new Set<string>();
const listeners = new Set<() => void>();
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const enter = (modal: string) => {
  onScreen.add(modal);
  listeners.forEach((listener) => listener());
};
const leave = (modal: string) => {
  onScreen.delete(modal);
  listeners.forEach((listener) => listener());
};

/** Resolves once no native modal is on screen. iOS can't present one beside another. */
export const allModalsGone = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (onScreen.size > 0) return;
      listeners.delete(look);
      resolve();
    };
    listeners.add(look);
    look();
  });

export const useIsModalOpen = () => useSyncExternalStore(subscribe, () => onScreen.size > 0);

/** Counts a native modal for `allModalsGone`. Returns its `onDismiss`, by which iOS says that it has slid away. */
export const useDismissal = (visible: boolean) => {
  const modal = useId();
  useEffect(() => {
    if (visible) enter(modal);
    else if (!isIOS) leave(modal);
  }, [visible, modal]);
  useEffect(() => () => leave(modal), [modal]);
  return () => {
    if (!visible) leave(modal);
  };
};
