import {
  createContext,
  use,
  useImperativeHandle,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Covered } from './Covered';

export type CustomModalState = {
  visibleCustomModal: boolean;
  childrenCustomModal: ReactElement | null;
};

type CustomModal = {
  /** Shows an element over the whole screen, in place of the one that is there. */
  openCustomModal: (state: CustomModalState) => void;
  closeCustomModal: () => void;
};

/** For the window around it: closes what is shown and tells whether there was something. */
export type CustomModalHost = { close: () => boolean };

const closed: CustomModalState = { visibleCustomModal: false, childrenCustomModal: null };

const CustomModalContext = createContext<Partial<CustomModal>>({});

/** Tells a popup that its host has dimmed the screen already. */
export const DimmedContext = createContext(false);

/** The nearest host; outside every `FullScreenModal` there is none, and the record is empty. */
export const useCustomModalContext = () => use(CustomModalContext);

/**
 * Lets every screen of a flow show something over all of them. It is a layer of the flow's own window: a window over a
 * window can hang an iPhone when one opens while the other closes.
 */
export const CustomModalProvider = ({
  ref,
  children,
}: {
  ref?: Ref<CustomModalHost>;
  children?: ReactNode;
}) => {
  const [{ visibleCustomModal, childrenCustomModal }, setState] = useState(closed);
  // Made once, so that opening the host draws nothing again but the host.
  const [customModal] = useState<CustomModal>(() => ({
    openCustomModal: setState,
    closeCustomModal: () => setState(closed),
  }));
  useImperativeHandle(ref, () => ({
    close: () => {
      customModal.closeCustomModal();
      return visibleCustomModal;
    },
  }));
  return (
    <CustomModalContext value={customModal}>
      <DimmedContext value={false}>
        <Covered when={visibleCustomModal}>{children}</Covered>
      </DimmedContext>
      {visibleCustomModal && (
        <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={customModal.closeCustomModal}
            style={[StyleSheet.absoluteFill, { backgroundColor: 'black', opacity: 0.4 }]}
          />
          <View style={[StyleSheet.absoluteFill, { pointerEvents: 'box-none' }]}>
            <DimmedContext value>{childrenCustomModal}</DimmedContext>
          </View>
        </View>
      )}
    </CustomModalContext>
  );
};
