import { useEffect, useEffectEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { WindowProps } from './types';

/** How the open windows close, the topmost last. The escape key does what Android's back button does. */
const closers: (() => void)[] = [];
document.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') closers.at(-1)?.();
});

/** Stays a dialog while another one lies over it, which the usual modal of browsers doesn't. */
export const Window = ({ visible, onRequestClose, children }: WindowProps) => {
  const close = useEffectEvent(onRequestClose);
  useEffect(() => {
    if (!visible) return;
    const closer = () => close();
    closers.push(closer);
    return () => {
      closers.splice(closers.indexOf(closer), 1);
    };
  }, [visible]);
  return (
    visible &&
    createPortal(
      <View role="dialog" aria-modal aria-label="Velko" style={StyleSheet.absoluteFill}>
        {children}
      </View>,
      document.body,
    )
  );
};
