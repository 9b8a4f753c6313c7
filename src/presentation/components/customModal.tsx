import { createContext, use, useState, type ReactElement, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { AppOverlays } from './AppOverlays';

export type CustomModalState = {
  visibleCustomModal: boolean;
  childrenCustomModal: ReactElement | null;
};

type CustomModal = {
  /** Shows an element over the whole screen, in place of the one that is there. */
  openCustomModal: (state: CustomModalState) => void;
  closeCustomModal: () => void;
};

const closed: CustomModalState = { visibleCustomModal: false, childrenCustomModal: null };

const CustomModalContext = createContext<Partial<CustomModal>>({});

/** The nearest host; outside every `FullScreenModal` there is none, and the record is empty. */
export const useCustomModalContext = () => use(CustomModalContext);

/** Lets every screen of a flow show something over all of them. */
export const CustomModalProvider = ({ children }: { children: ReactNode }) => {
  const [{ visibleCustomModal, childrenCustomModal }, setState] = useState(closed);
  // Made once, so that opening the host draws nothing again but the host.
  const [customModal] = useState<CustomModal>(() => ({
    openCustomModal: setState,
    closeCustomModal: () => setState(closed),
  }));
  return (
    <CustomModalContext value={customModal}>
      {children}
      {visibleCustomModal && (
        <Modal
          transparent
          animationType="none"
          aria-label="Velko"
          onRequestClose={customModal.closeCustomModal}
        >
          <Pressable
            role="presentation"
            accessible={false}
            tabIndex={-1}
            onPress={customModal.closeCustomModal}
            style={[StyleSheet.absoluteFill, { backgroundColor: 'black', opacity: 0.4 }]}
          />
          <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            {childrenCustomModal}
          </View>
          <AppOverlays />
        </Modal>
      )}
    </CustomModalContext>
  );
};
