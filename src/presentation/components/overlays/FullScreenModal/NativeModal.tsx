import { Modal } from 'react-native';
import type { WindowProps } from './types';

export const NativeModal = (props: WindowProps & { onDismiss: () => void }) => (
  <Modal transparent {...props} />
);
