import { Platform } from 'react-native';
import { attempt } from '../attempt';
import type { Attribution } from './types';

const kit = () =>
  (require('react-native-appsflyer') as typeof import('react-native-appsflyer')).default;

export const attribution: Attribution = {
  start: ({ key, appStoreId }, onReport) => {
    // A report can arrive as soon as the service starts, so the listener comes first.
    const stop = attempt(() =>
      kit().onInstallConversionData((data) =>
        kit().getAppsFlyerUID((error, installationId) => {
          if (!error) onReport({ installationId, data });
        }),
      ),
    );
    void attempt(() =>
      kit()
        .initSdk({
          devKey: key,
          appId: Platform.OS === 'ios' ? appStoreId : undefined,
          isDebug: false,
          onInstallConversionDataListener: true,
        })
        .catch(() => {}),
    );
    return () => stop?.();
  },
  trackEvent: (name, values = {}) =>
    void attempt(() =>
      kit()
        .logEvent(name, values)
        .catch(() => {}),
    ),
};
