import { Linking, PermissionsAndroid, Platform } from 'react-native';
import { links } from '../links/index';
import { push as android } from './android';
import { push as iphone } from './iphone';

const mockIphoneKit = {
  IosAuthorizationStatus: { AUTHORIZED: 2 },
  getPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: async () => ({ data: 'token' }),
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: () =>
    mockIphoneKit.getLastNotificationResponse.mockReturnValue(null),
};
jest.mock('expo-notifications', () => mockIphoneKit);

const mockAndroidKit = {
  AuthorizationStatus: { AUTHORIZED: 1 },
  getMessaging: () => {},
  getToken: async () => 'token',
  hasPermission: jest.fn(),
};
jest.mock('@react-native-firebase/messaging', () => mockAndroidKit);

test.each([
  ['an iPhone', iphone, 18, false],
  ['Android 13', android, 33, false],
  ['Android 12, where only the app asks', android, 32, true],
])('the token is found without a dialog on %s', async (_, push, version, mustAgree) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never);
  const ask = jest.spyOn(PermissionsAndroid, 'request');
  const find = async (isAllowed: boolean, hasAgreed: boolean) => {
    mockIphoneKit.getPermissionsAsync.mockResolvedValue({ ios: { status: isAllowed ? 2 : 1 } });
    mockAndroidKit.hasPermission.mockResolvedValue(isAllowed ? 1 : 0);
    return push.findToken(hasAgreed);
  };
  expect(await find(true, true)).toBe('token');
  expect(await find(true, false)).toBe(mustAgree ? null : 'token');
  expect(await find(false, true)).toBeNull();
  expect(ask).not.toHaveBeenCalled();
});

test('the campaign that started an iPhone’s app tells where it leads, also after the chat has looked for its own', async () => {
  const campaign = { wzrk_dl: 'velko://tab/claims' };
  mockIphoneKit.getLastNotificationResponse.mockReturnValue({
    notification: { request: { trigger: { type: 'push', payload: campaign } } },
  });
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  iphone.onOpened(() => {});
  expect(await links.getLaunchLink()).toBe('velko://tab/claims');
});
