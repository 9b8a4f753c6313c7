import { PermissionsAndroid } from 'react-native';
import { analytics } from '../analytics';
import { attempt } from '../attempt';
import { chat } from '../chat';
import type { Push } from './types';

const kit = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

type Data = Record<string, string | object> | undefined;

const readMessage = (data: Data) => ({
  message: attempt((): unknown => JSON.parse(String(data?.message))),
});

export const push: Push = {
  requestToken: async () => {
    const { AuthorizationStatus, getMessaging, getToken, hasPermission } = kit();
    try {
      await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
      const status = await hasPermission(getMessaging());
      return status === AuthorizationStatus.AUTHORIZED ? await getToken(getMessaging()) : null;
    } catch {
      return null;
    }
  },

  onReceived: (listener) => {
    const { getMessaging, onMessage } = kit();
    return onMessage(getMessaging(), ({ data }) => listener(readMessage(data)));
  },

  onOpened: () => () => {},

  showWhileClosed: () => {
    const { getMessaging, setBackgroundMessageHandler } = kit();
    setBackgroundMessageHandler(getMessaging(), async ({ data = {} }) => {
      if (!(await chat.showNotification(data))) analytics.cleverTap.showNotification(data);
    });
  },
};
