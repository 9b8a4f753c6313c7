import type { Notification } from 'expo-notifications';
import type { Push, PushMessage } from './types';

const kit = (): typeof import('expo-notifications') => require('expo-notifications');

const readMessage = ({ request: { trigger } }: Notification): PushMessage =>
  trigger && 'payload' in trigger ? { message: trigger.payload?.message } : {};

export const push: Push = {
  requestToken: async () => {
    const { requestPermissionsAsync, IosAuthorizationStatus, getDevicePushTokenAsync } = kit();
    try {
      const { ios } = await requestPermissionsAsync();
      if (ios?.status !== IosAuthorizationStatus.AUTHORIZED) return null;
      return String((await getDevicePushTokenAsync()).data);
    } catch {
      return null;
    }
  },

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
      clearLastNotificationResponse();
      listener(readMessage(notification));
    };
    const subscription = addNotificationResponseReceivedListener((response) =>
      open(response.notification),
    );
    const startedBy = getLastNotificationResponse();
    if (startedBy) open(startedBy.notification);
    return () => subscription.remove();
  },

  showWhileClosed: () => {},
};
