import type { Notification, NotificationPermissionsStatus } from 'expo-notifications';
import type { Push, PushMessage } from './types';

const kit = (): typeof import('expo-notifications') => require('expo-notifications');

const read = (field: 'message' | 'wzrk_dl', { request: { trigger } }: Notification) =>
  trigger && 'payload' in trigger ? trigger.payload?.[field] : undefined;

const readMessage = (notification: Notification): PushMessage => ({
  message: read('message', notification),
});

const readToken = async (permission: Promise<NotificationPermissionsStatus>) => {
  const { IosAuthorizationStatus, getDevicePushTokenAsync } = kit();
  try {
    const { ios } = await permission;
    if (ios?.status !== IosAuthorizationStatus.AUTHORIZED) return null;
    return String((await getDevicePushTokenAsync()).data);
  } catch {
    return null;
  }
};

export const push: Push = {
  requestToken: () => readToken(kit().requestPermissionsAsync()),

  findToken: () => readToken(kit().getPermissionsAsync()),

  onReceived: (listener) => {
    const { addNotificationReceivedListener, setNotificationHandler } = kit();
    // The app shows its own banner, so the system only plays the sound.
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        shouldShowList: false,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    const subscription = addNotificationReceivedListener((notification) =>
      listener(readMessage(notification)),
    );
    return () => subscription.remove();
  },

  onOpened: (listener) => {
    const {
      addNotificationResponseReceivedListener,
      clearLastNotificationResponse,
      getLastNotificationResponse,
    } = kit();
    const open = (notification: Notification) => {
      // A campaign's stays until home asks where it leads.
      if (!read('wzrk_dl', notification)) clearLastNotificationResponse();
      listener(readMessage(notification));
    };
    const subscription = addNotificationResponseReceivedListener((response) =>
      open(response.notification),
    );
    const startedBy = getLastNotificationResponse();
    if (startedBy) open(startedBy.notification);
    return () => subscription.remove();
  },

  getLaunchLink: () => {
    // The campaign kit opens the link itself, before the app can hear of it.
    const startedBy = kit().getLastNotificationResponse();
    const link = startedBy && read('wzrk_dl', startedBy.notification);
    return typeof link === 'string' ? link : null;
  },

  showWhileClosed: () => {},
};
