import { Alert as systemAlert } from 'react-native';
import type { Alert } from './types';

export const alert: Alert = {
  show: ({ title, message, button = 'OK', onClose }) =>
    systemAlert.alert(title, message, [{ text: button, onPress: onClose }], { cancelable: false }),
};
