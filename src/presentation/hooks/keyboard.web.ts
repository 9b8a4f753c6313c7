import { useEffect, useEffectEvent } from 'react';

/** Keys that press what has the focus, where neither the browser nor the app's controls see to it. */
const pressedBy: Partial<Record<string, readonly string[]>> = {
  ' ': ['radio', 'checkbox', 'switch', 'tab'],
  Enter: ['link'],
};
document.addEventListener('keydown', (event) => {
  const { key, target } = event;
  if (!(target instanceof HTMLElement) || target instanceof HTMLAnchorElement) return;
  if (!pressedBy[key]?.includes(target.role ?? '')) return;
  event.preventDefault();
  target.click();
});

/** How whatever is open closes, the topmost last. The escape key does what Android's back button does. */
const closers: (() => void)[] = [];
document.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') closers.at(-1)?.();
});

export const useEscape = (isOpen: boolean, onEscape: () => void) => {
  const close = useEffectEvent(onEscape);
  useEffect(() => {
    if (!isOpen) return;
    const closer = () => close();
    closers.push(closer);
    return () => {
      closers.splice(closers.indexOf(closer), 1);
    };
  }, [isOpen]);
};
