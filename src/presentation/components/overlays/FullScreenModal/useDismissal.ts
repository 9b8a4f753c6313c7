import {
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { isIOS } from '@/presentation/theme/device';

/** The native modals that are open or still sliding away. */
const onScreen = new Set<string>();
/** Those that iOS is still opening. It can't close one meanwhile, and would leave a dead picture of it over the app. */
const opening = new Map<string, ReturnType<typeof setTimeout>>();
/** If iOS hasn't said by then that a modal has opened, it has refused it, as beside the window of a kit. */
const longestOpening = 5000;
/** For a second or two, Apple's payment sheet still shows that it is done. */
const longestSheet = 4000;

const listeners = new Set<() => void>();
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const tell = () => listeners.forEach((listener) => listener());

const endOpening = (modal: string) => {
  clearTimeout(opening.get(modal));
  opening.delete(modal);
  tell();
};
const enter = (modal: string, onRefused: () => void) => {
  onScreen.add(modal);
  const wait = (end: () => void) => opening.set(modal, setTimeout(end, longestOpening / 2));
  // In two halves: on a slow phone, the first can end before our code has even let iOS open the modal.
  if (isIOS) wait(() => wait(onRefused));
  tell();
};
const leave = (modal: string) => {
  onScreen.delete(modal);
  endOpening(modal);
};

/**
 * Holds `useOnceModalsAreOpen` until Apple's payment sheet has gone, a moment after its answer. iOS would close the sheet in
 * place of the modal under it, which would then take every tap.
 */
export const awaitPaymentSheet = () => {
  if (isIOS) opening.set('sheet', setTimeout(endOpening, longestSheet, 'sheet'));
  tell();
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

/** Returns the value, but keeps the last one while iOS opens a modal: for what unmounts screens with their modals. */
export const useOnceModalsAreOpen = <Value>(value: Value) => {
  const isOpening = useSyncExternalStore(subscribe, () => opening.size > 0);
  const [last, setLast] = useState(value);
  if (isOpening) return last;
  if (last !== value) setLast(value);
  return value;
};

/**
 * Counts a native modal for `allModalsGone`, and keeps it open until iOS can close it. Returns its props; `onDismiss` is how
 * iOS says that it has slid away. `close` runs if iOS refuses to open it.
 */
export const useDismissal = (isWanted: boolean, close: () => void) => {
  const modal = useId();
  const isOpening = useSyncExternalStore(subscribe, () => opening.has(modal));
  const visible = isWanted || isOpening;
  const giveUp = useEffectEvent(() => {
    leave(modal);
    if (isWanted) close();
  });
  // Before `onShow`, which comes at once for a modal that doesn't slide.
  useLayoutEffect(() => {
    if (visible) enter(modal, () => giveUp());
    else if (!isIOS) leave(modal);
  }, [visible, modal]);
  useEffect(() => () => leave(modal), [modal]);
  return {
    visible,
    onShow: () => endOpening(modal),
    onDismiss: () => {
      if (!visible) leave(modal);
    },
  };
};
