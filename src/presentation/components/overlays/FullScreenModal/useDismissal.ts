import { useEffect, useId } from 'react';
import { isIOS } from '@/presentation/theme/device';

/** The native modals that are open or still sliding away. */
const onScreen = new Set<string>();
const waiting: (() => void)[] = [];

const leave = (modal: string) => {
  onScreen.delete(modal);
  if (onScreen.size === 0) for (const resolve of waiting.splice(0)) resolve();
};

/** Resolves once no native modal is on screen. iOS can't present one beside another. */
export const allModalsGone = () =>
  onScreen.size === 0 ? Promise.resolve() : new Promise<void>((resolve) => waiting.push(resolve));

/** Counts a native modal for `allModalsGone`. Returns its `onDismiss`, by which iOS says that it has slid away. */
export const useDismissal = (visible: boolean) => {
  const modal = useId();
  useEffect(() => {
    if (visible) onScreen.add(modal);
    else if (!isIOS) leave(modal);
  }, [visible, modal]);
  useEffect(() => () => leave(modal), [modal]);
  return () => {
    if (!visible) leave(modal);
  };
};
