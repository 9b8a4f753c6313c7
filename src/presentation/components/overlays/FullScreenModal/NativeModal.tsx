// eslint-disable-next-line no-restricted-imports -- the one native modal, which `Window` keeps outermost
import { Modal } from 'react-native';
import type { WindowProps } from './types';

export const NativeModal = (props: WindowProps & { onDismiss: () => void }) => (
  <Modal transparent {...props} />
);
