import { act, screen, waitFor } from '@testing-library/react-native';
import { createElement, useEffect, useEffectEvent, useState, type ComponentType } from 'react';
import { Modal, Platform } from 'react-native';

type Host = { type: unknown; props: { onDismiss: () => void } };

export const presented = () =>
  screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible);

/** Whether a kit's window lies over the app. iOS refuses a modal beside it, without a word. */
export const kitWindow = { isOpen: false };

/** How many modals closed while iOS was still sliding them in, or under a kit's window. Each stays over the app, dead. */
let deadPictures = 0;
export const countDeadPictures = () => deadPictures;

type SlidingProps = { visible: boolean; animationType: string; onShow?: () => void };

/** Has the native part of a modal say that it has opened, as iOS does once it has slid in. */
export const slidingIn = (HostView: ComponentType<SlidingProps>) => {
  const SlidingHost = (props: SlidingProps) => {
    const { visible, animationType, onShow } = props;
    const [isRefused] = useState(kitWindow.isOpen);
    const show = useEffectEvent(() => onShow?.());
    useEffect(() => {
      if (!visible || isRefused) return;
      let isOpen = false;
      const finish = () => {
        isOpen = true;
        show();
      };
      const timer = setTimeout(finish, animationType === 'slide' ? 500 : 0);
      return () => {
        clearTimeout(timer);
        if (!isOpen || kitWindow.isOpen) deadPictures += 1;
      };
    }, [visible, animationType, isRefused]);
    return isRefused ? null : createElement(HostView, props);
  };
  return Platform.OS === 'ios' ? SlidingHost : HostView;
};

/** Does what iOS does when a modal has slid away. */
export const finishSliding = () =>
  act(async () =>
    screen.root
      .findAll(({ type }: Host) => String(type) === 'RCTModalHostView')
      .forEach(({ props }: Host) => props.onDismiss()),
  );

/** Waits until no modal is open, and on iOS lets the last one slide away. */
export const isClosed = async () => {
  await waitFor(() => expect(presented().length).toBe(0));
  if (Platform.OS === 'ios') await finishSliding();
};
