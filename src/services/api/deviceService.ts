import { Platform } from 'react-native';
import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import { device } from '@/platform/device';

/** Builds the device registration, with which the server can send push notifications to this phone. */
export const describeDevice = async (pushToken: string | null) => ({
  type: Platform.OS.toUpperCase(),
  hardware_id: await device.uniqueId(),
  data: {
    push_token: pushToken,
    location_enabled: null,
    screen_ratio: device.pixelRatio,
    os: device.systemName,
    os_version: device.systemVersion,
    app_version: device.appVersion,
    brand: device.brand,
    device: device.model,
    manufacturer: device.manufacturer,
    type: device.type,
    carrier: await device.carrier(),
  },
});

export type DeviceRegistration = Awaited<ReturnType<typeof describeDevice>>;

export const DeviceService = {
  saveDeviceInfo: (registration: DeviceRegistration) =>
    HttpClient.post<void>(API.ADD_DEVICE_INFO, registration),
};
