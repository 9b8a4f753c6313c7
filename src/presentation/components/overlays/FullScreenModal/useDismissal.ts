import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { isIOS } from '@/presentation/theme/device';

/** The modals that are open or still sliding away. */
const onScreen = new Set<string>();
const waiting: (() => void)[] = [];

const leave = (modal: string) => {
  onScreen.delete(modal);
  if (onScreen.size === 0) for (const resolve of waiting.splice(0)) resolve();
};

/** Resolves once no modal is on screen. iOS can't present a modal beside another one, only from inside it. */
export const allModalsGone = () =>
  onScreen.size === 0 ? Promise.resolve() : new Promise<void>((resolve) => waiting.push(resolve));

/**
 * Returns the handler for a `Modal`'s `onDismiss`, which only iOS calls. Elsewhere a modal is gone as soon as it is
 * hidden, and this calls it.
 */
export const useDismissal = (visible: boolean, onDismiss?: () => void) => {
  const modal = useId();
  const handleDismiss = () => {
    if (!visible) leave(modal);
    onDismiss?.();
  };
  const wasVisible = useRef(false);
  const dismiss = useEffectEvent(handleDismiss);
  useEffect(() => {
    if (visible) onScreen.add(modal);
    else if (wasVisible.current && !isIOS) dismiss();
    wasVisible.current = visible;
  }, [visible, modal]);
  useEffect(() => () => leave(modal), [modal]);
  return handleDismiss;
};
