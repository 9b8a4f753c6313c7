import { PermissionsAndroid, Platform } from 'react-native';
import { attempt } from '../attempt';
import type { Push } from './types';

const kit = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');
const chatKit = (): typeof import('react-native-zendesk-messaging') =>
  require('react-native-zendesk-messaging');
const campaignKit = (): typeof import('clevertap-react-native') =>
  require('clevertap-react-native');

type Data = Record<string, string | object> | undefined;

const readMessage = (data: Data) => ({
  message: attempt((): unknown => JSON.parse(String(data?.message))),
});

const readToken = async () => {
  const { AuthorizationStatus, getMessaging, getToken, hasPermission } = kit();
  const status = await hasPermission(getMessaging());
  return status === AuthorizationStatus.AUTHORIZED ? getToken(getMessaging()) : null;
};

export const push: Push = {
  requestToken: () =>
    PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS')
      .then(readToken)
      .catch(() => null),

  findToken: async (hasAgreed) =>
    hasAgreed || Number(Platform.Version) >= 33 ? readToken().catch(() => null) : null,

  onReceived: (listener) => {
    const { getMessaging, onMessage } = kit();
    return onMessage(getMessaging(), ({ data }) => listener(readMessage(data)));
  },

  onOpened: () => () => {},

  getLaunchLink: () => null,

  showWhileClosed: () => {
    const { getMessaging, setBackgroundMessageHandler } = kit();
    setBackgroundMessageHandler(getMessaging(), async ({ data = {} }) => {
      const owner = await chatKit().handleNotification(data as Record<string, string>);
      if (owner === 'NOT_FROM_MESSAGING') campaignKit().createNotification(data);
    });
  },
};
