import { Platform } from 'react-native';
import type { NotSignedIn, SignIn } from './types';

const appleKit = (): typeof import('expo-apple-authentication') =>
  require('expo-apple-authentication');
const googleKit = (): typeof import('@react-native-google-signin/google-signin') =>
  require('@react-native-google-signin/google-signin');
const facebookKit = (): typeof import('react-native-fbsdk-next') =>
  require('react-native-fbsdk-next');
const trackingKit = (): typeof import('expo-tracking-transparency') =>
  require('expo-tracking-transparency');

const cancelled: NotSignedIn = { status: 'cancelled' };
const failed: NotSignedIn = { status: 'failed' };

export const signIn: SignIn = {
  withApple: async () => {
    if (Platform.OS !== 'ios') return { status: 'unavailable' };
    const { signInAsync, AppleAuthenticationScope } = appleKit();
    try {
      const credential = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      });
      return {
        status: 'signedIn',
        identityToken: credential.identityToken ?? '',
        authorizationCode: credential.authorizationCode ?? '',
        email: credential.email ?? undefined,
        givenName: credential.fullName?.givenName ?? undefined,
        familyName: credential.fullName?.familyName ?? undefined,
      };
    } catch (error) {
      return (error as { code?: string }).code === 'ERR_REQUEST_CANCELED' ? cancelled : failed;
    }
  },

  withGoogle: async ({ ios, web }) => {
    const { GoogleSignin } = googleKit();
    try {
      GoogleSignin.configure(Platform.OS === 'ios' ? { iosClientId: ios } : { webClientId: web });
      await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
      // Android would otherwise sign in the phone's last customer again, without asking which account.
      await GoogleSignin.signOut();
      const { type } = await GoogleSignin.signIn();
      if (type === 'cancelled') return cancelled;
      const { accessToken } = await GoogleSignin.getTokens();
      return { status: 'signedIn', accessToken };
    } catch {
      return failed;
    }
  },

  withFacebook: async () => {
    const { AccessToken, LoginManager, Settings } = facebookKit();
    try {
      if (Platform.OS === 'ios') {
        const { granted } = await trackingKit().requestTrackingPermissionsAsync();
        if (!granted) return { status: 'untracked' };
      }
      Settings.initializeSDK();
      LoginManager.logOut();
      LoginManager.setLoginBehavior('web_only');
      const result = await LoginManager.logInWithPermissions([
        'public_profile',
        'email',
        'user_birthday',
      ]);
      if (!result) return { status: 'noReply' };
      if (result.isCancelled) return cancelled;
      if (!result.grantedPermissions?.length) return failed;
      const token = await AccessToken.getCurrentAccessToken();
      return token ? { status: 'signedIn', accessToken: token.accessToken } : failed;
    } catch {
      return failed;
    }
  },

  leaveGoogle: async () => {
    const { GoogleSignin } = googleKit();
    try {
      await GoogleSignin.revokeAccess();
      await GoogleSignin.signOut();
    } catch {
      // Nobody was signed in.
    }
  },
};
