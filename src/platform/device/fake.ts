import type { Device } from './types';

export const device = {
  appVersion: '1.0.0',
  buildNumber: '2000',
  brand: 'Apple',
  manufacturer: 'Apple',
  model: 'iPhone 14 Pro',
  modelCode: 'iPhone15,2',
  systemName: 'iOS',
  systemVersion: '18.0',
  type: 'Handset',
  isTablet: false,
  pixelRatio: 3,
  uniqueId: jest.fn(async () => 'device-1'),
  carrier: jest.fn(async () => ''),
} satisfies Device;
