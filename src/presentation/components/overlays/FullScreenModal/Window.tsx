import { Modal } from 'react-native';
import type { WindowProps } from './types';
import { FittedWindow } from '@/presentation/components/layouts/FittedWindow';

export const Window = ({ children, ...props }: WindowProps) => (
  <Modal transparent {...props}>
    <FittedWindow>{children}</FittedWindow>
  </Modal>
);
