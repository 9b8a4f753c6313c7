import Constants from 'expo-constants';
import { Dimensions, PixelRatio } from 'react-native';
import { storage } from '../storage';
import type { Device } from './types';

const { width, height } = Dimensions.get('window');
const isTablet = Math.min(width, height) >= 600;

const idName = 'device-id';

export const device: Device = {
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: Constants.expoConfig?.extra?.buildNumber ?? '',
  brand: '',
  manufacturer: '',
  model: 'Browser',
  modelCode: '',
  systemName: 'Web',
  systemVersion: '',
  type: isTablet ? 'Tablet' : 'Handset',
  isTablet,
  pixelRatio: PixelRatio.get(),
  uniqueId: async () => {
    // A phone that opens the page over the network gets no `randomUUID`: that needs a secure address.
    const id = storage.read(idName) ?? crypto.getRandomValues(new Uint32Array(4)).join('-');
    storage.write(idName, id);
    return id;
  },
  carrier: async () => '',
};
