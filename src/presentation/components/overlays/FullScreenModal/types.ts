import type { ReactNode } from 'react';
import type { ModalProps } from 'react-native';

export type WindowProps = Pick<ModalProps, 'animationType' | 'onDismiss'> & {
  visible: boolean;
  onRequestClose: () => void;
  children: ReactNode;
};
