import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, useId, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { NativeModal } from './NativeModal';
import type { WindowProps } from './types';
import { useDismissal } from './useDismissal';
import { WindowHost, WindowHostContext } from './WindowHost';
import { AppOverlays } from '@/presentation/components/overlays/AppOverlays';
import { BackHandlersContext, createBackHandlers } from '@/presentation/hooks/systemBack';

/** A native modal. */
const Outermost = ({ children, close, ...props }: WindowProps & { close: () => void }) => {
  const dismissal = useDismissal(props.visible, close);
  return (
    <NativeModal {...props} {...dismissal}>
      {/* It covers the tab bar of the screen that opened it. */}
      <BottomTabBarHeightContext value={undefined}>{children}</BottomTabBarHeightContext>
    </NativeModal>
  );
};

/** A window inside another: a view over the page that opens it, for as long as this is mounted. */
const Inner = (props: Omit<WindowProps, 'visible'>) => {
  const host = use(WindowHostContext);
  const key = useId();
  useLayoutEffect(() => {
    // A field below would go on taking the typing, and one in here would keep the keyboard open.
    Keyboard.dismiss();
    return () => {
      Keyboard.dismiss();
      host?.close(key);
    };
  }, [host, key]);
  useLayoutEffect(() => host?.show({ ...props, key }));
  return null;
};

/**
 * Whatever fills the app's window opens through this. Only the outermost is a native modal: iOS leaves one frozen that
 * closes together with another inside it.
 */
export const Window = ({ visible, onRequestClose, children, ...props }: WindowProps) => {
  const isInner = use(WindowHostContext) !== undefined;
  const [backHandlers] = useState(createBackHandlers);
  const goBack = () => {
    if (!backHandlers.goBack()) onRequestClose();
  };
  const content = <WindowHost>{children}</WindowHost>;
  const frame = {
    ...props,
    onRequestClose: goBack,
    children: (
      <BackHandlersContext value={backHandlers}>
        {isInner ? content : <AppOverlays>{content}</AppOverlays>}
      </BackHandlersContext>
    ),
  };
  if (isInner) return visible && <Inner {...frame} />;
  return <Outermost {...frame} visible={visible} close={onRequestClose} />;
};
