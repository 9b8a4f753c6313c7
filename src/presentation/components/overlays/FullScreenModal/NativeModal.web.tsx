import { useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { WindowProps } from './types';
import { FittedWindow } from '@/presentation/components/layouts/FittedWindow';
import { useEscape } from '@/presentation/hooks/keyboard.web';

/** A dialog over the page. As on a phone, nothing else can be reached meanwhile. */
export const NativeModal = ({ visible, onRequestClose, children }: WindowProps) => {
  const dialog = useRef<View & HTMLElement>(null);
  useEscape(visible, onRequestClose);
  useEffect(() => {
    const own = dialog.current;
    if (!visible || !own) return;
    const place = document.activeElement;
    const others = Array.from(document.body.children).filter((element) => element !== own);
    const cover = (isCovered: boolean) =>
      others.forEach((element) => element.toggleAttribute('inert', isCovered));
    cover(true);
    if (!own.contains(place)) own.focus();
    return () => {
      cover(false);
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
