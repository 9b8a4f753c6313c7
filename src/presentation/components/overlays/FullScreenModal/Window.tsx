import { Modal } from 'react-native';
import type { WindowProps } from './types';

export const Window = (props: WindowProps) => <Modal transparent {...props} />;
