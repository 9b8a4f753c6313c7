import { Platform } from 'react-native';
import { attempt } from '../attempt';
import type { Analytics } from './types';

const firebaseKit = (): typeof import('@react-native-firebase/analytics') =>
  require('@react-native-firebase/analytics');
type Firebase = ReturnType<typeof firebaseKit>;
type Connection = ReturnType<Firebase['getAnalytics']>;

const withFirebase = (use: (kit: Firebase, connection: Connection) => Promise<unknown>[] | void) =>
  void attempt(() => {
    const kit = firebaseKit();
    for (const call of use(kit, kit.getAnalytics()) ?? []) call.catch(() => {});
  });

const cleverTapKit = (): typeof import('clevertap-react-native') =>
  require('clevertap-react-native');

/** The package's own function prints the token. */
const setCleverTapToken = (token: string) =>
  require('clevertap-react-native/src/NativeCleverTapModule').default.setFCMPushTokenAsString(
    token,
  );

export const analytics: Analytics = {
  firebase: {
    setUser: (id, properties) =>
      withFirebase((kit, connection) => [
        kit.setUserId(connection, id),
        kit.setUserProperties(connection, properties),
      ]),
    trackEvent: (name, values) =>
      withFirebase((kit, connection) => kit.logEvent(connection, name, values)),
    trackScreen: (name) =>
      withFirebase((kit, connection) =>
        kit.logEvent(connection, 'screen_view', { screen_class: name, screen_name: name }),
      ),
  },
  cleverTap: {
    start: ({ debug }) =>
      void attempt(() => {
        const kit = cleverTapKit();
        if (debug) kit.setDebugLevel(3);
        if (Platform.OS === 'android') {
          kit.createNotificationChannel('velko', 'velko', 'Velko Channel', 1, false);
        }
      }),
    // `profileSet` would add this identity to the profile of the customer before.
    identify: (identity) => void attempt(() => cleverTapKit().onUserLogin({ Identity: identity })),
    trackEvent: (name, values = {}) => void attempt(() => cleverTapKit().recordEvent(name, values)),
    registerForPush: (token) =>
      void attempt(() =>
        Platform.OS === 'ios' ? cleverTapKit().registerForPush() : setCleverTapToken(token),
      ),
  },
};
