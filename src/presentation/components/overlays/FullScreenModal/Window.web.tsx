import { useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { WindowProps } from './types';
import { FittedWindow } from '@/presentation/components/layouts/FittedWindow';
import { useEscape } from '@/presentation/hooks/keyboard.web';

/** The open windows, the topmost last. */
const windows: HTMLElement[] = [];

/** As on a phone, nothing but the topmost window can be reached. */
const coverOthers = () => {
  const top = windows.at(-1);
  for (const element of document.body.children) {
    element.toggleAttribute('inert', top !== undefined && element !== top);
  }
};

/** Stays a dialog while another one lies over it, which the usual modal of browsers doesn't. */
export const Window = ({ visible, onRequestClose, children }: WindowProps) => {
  const dialog = useRef<View & HTMLElement>(null);
  useEscape(Boolean(visible), () => onRequestClose?.());
  useEffect(() => {
    const own = dialog.current;
    if (!visible || !own) return;
    const place = document.activeElement;
    windows.push(own);
    coverOthers();
    if (!own.contains(place)) own.focus();
    return () => {
      windows.splice(windows.indexOf(own), 1);
      coverOthers();
      if (place instanceof HTMLElement) place.focus({ preventScroll: true });
    };
  }, [visible]);
  return (
    visible &&
    createPortal(
      <View
        ref={dialog}
        role="dialog"
        aria-modal
        // eslint-disable-next-line rendering/no-literal-text -- the app's name
        aria-label="Velko"
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, { outlineStyle: 'solid', outlineWidth: 0 }]}
      >
        <FittedWindow>{children}</FittedWindow>
      </View>,
      document.body,
    )
  );
};
