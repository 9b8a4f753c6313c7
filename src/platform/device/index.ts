import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import * as phone from 'expo-device';
import { PixelRatio, Platform } from 'react-native';
import type { Device } from './types';

const connectionKit = (): typeof import('@react-native-community/netinfo') =>
  require('@react-native-community/netinfo');

const isTablet = phone.deviceType === phone.DeviceType.TABLET;

export const device: Device = {
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  brand: phone.brand ?? '',
  manufacturer: phone.manufacturer ?? '',
  model: phone.modelName ?? '',
  modelCode: phone.modelId ?? '',
  systemName: phone.osName ?? '',
  systemVersion: phone.osVersion ?? '',
  type: isTablet ? 'Tablet' : 'Handset',
  isTablet,
  pixelRatio: PixelRatio.get(),
  uniqueId: async () =>
    (Platform.OS === 'android' ? getAndroidId() : await getIosIdForVendorAsync()) ?? '',
  carrier: async () => {
    try {
      const connection = await connectionKit().fetch('cellular');
      return (connection.type === 'cellular' && connection.details.carrier) || '';
    } catch {
      return '';
    }
  },
};
