import { useEffect, type ReactNode } from 'react';
import { Modal, View, type ModalProps } from 'react-native';
import { AppOverlays } from './AppOverlays';
import { CustomModalProvider } from './customModal';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus } from '@/state/slices/ui';

type FullScreenModalProps = Pick<ModalProps, 'onRequestClose' | 'animationType'> & {
  visible?: boolean;
  children?: ReactNode;
};

/** A flow over the current screen, with a modal host, loading overlay and toast of its own. */
export const FullScreenModal = ({
  visible = false,
  onRequestClose,
  animationType,
  children,
}: FullScreenModalProps) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (visible) dispatch(closeToastStatus());
  }, [visible, dispatch]);
  return (
    <Modal
      transparent
      visible={visible}
      animationType={animationType}
      onRequestClose={onRequestClose}
      aria-label="Velko"
    >
      <View style={{ flex: 1 }}>
        <CustomModalProvider>{children}</CustomModalProvider>
        <AppOverlays />
      </View>
    </Modal>
  );
};
