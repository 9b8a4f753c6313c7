import { Platform } from 'react-native';
import { signIn } from './index';

let mockAllowsTracking = false;
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ granted: mockAllowsTracking }),
}));
const mockDialog = jest.fn(async (_permissions: string[]) => ({ grantedPermissions: ['email'] }));
jest.mock('react-native-fbsdk-next', () => ({
  AccessToken: { getCurrentAccessToken: async () => ({ accessToken: 'marie' }) },
  LoginManager: {
    logOut: () => {},
    setLoginBehavior: () => {},
    logInWithPermissions: (permissions: string[]) => mockDialog(permissions),
  },
  Settings: { initializeSDK: () => {} },
}));

test.each([
  ['ios', true, 'signedIn', 1],
  ['ios', false, 'untracked', 0],
  ['android', false, 'signedIn', 1],
] as const)('%s, tracking allowed: %s', async (system, allowed, status, dialogs) => {
  jest.replaceProperty(Platform, 'OS', system);
  mockAllowsTracking = allowed;
  mockDialog.mockClear();
  expect(await signIn.withFacebook()).toMatchObject({ status });
  expect(mockDialog).toHaveBeenCalledTimes(dialogs);
});
