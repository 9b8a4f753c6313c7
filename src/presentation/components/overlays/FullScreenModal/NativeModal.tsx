// eslint-disable-next-line no-restricted-imports -- the one native modal, which `Window` keeps outermost
import { Modal, type ModalProps } from 'react-native';
import type { WindowProps } from './types';
import { FittedWindow } from '@/presentation/components/layouts/FittedWindow';

export const NativeModal = ({
  children,
  ...props
}: WindowProps & Pick<ModalProps, 'onShow' | 'onDismiss'>) => (
  <Modal transparent {...props}>
    <FittedWindow>{children}</FittedWindow>
  </Modal>
);
