import { Platform, ToastAndroid } from 'react-native';
import type { Notice } from './types';

export const notice: Notice = {
  show: (text) => {
    if (Platform.OS !== 'android') return false;
    ToastAndroid.show(text, ToastAndroid.SHORT);
    return true;
  },
};
