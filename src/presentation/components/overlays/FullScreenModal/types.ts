import type { ReactNode } from 'react';
import type { ModalProps } from 'react-native';

export type WindowProps = Pick<ModalProps, 'animationType'> & {
  visible: boolean;
  /** Android's back button. */
  onRequestClose: () => void;
  children: ReactNode;
};
