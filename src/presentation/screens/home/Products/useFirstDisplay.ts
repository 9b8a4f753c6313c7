import { useEffect } from 'react';
import { findPushToken } from './enablePush';
import { settings } from '@/config/settings';
import { sleep } from '@/domain/sleep';
import { chat } from '@/platform/chat';
import { payments } from '@/platform/payments';
import { registerDevice } from '@/services/account/accountLoads';
import { Analytics, AnalyticsHelper, CleverTapTracker } from '@/services/analytics';
import { watchInstallReports } from '@/services/attribution';
import { flowClosed } from '@/state/flowClosed';
import { updateSignUpComplete } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

const pauseBeforePush = 1000;

const forwardPushToken = async () => {
  const token = await findPushToken();
  if (!token) return;
  await sleep(pauseBeforePush);
  CleverTapTracker.pushNotification(token);
  chat.setPushToken(token);
};

/** The agency is paid in each country on an account of its own. */
const startPayments = (country: string) => {
  const { stripeKeyCa, stripeKeyUs, appleMerchantId, apiUrl } = settings;
  void payments.start({
    publishableKey: country === 'CA' ? stripeKeyCa : stripeKeyUs,
    merchantId: appleMerchantId,
    apiUrl,
  });
};

/** Starts the services that need a signed-in customer. Nothing waits for them, and failures are ignored. */
const begin = () => {
  const { userAppInfo } = store.getState();
  store.dispatch(updateSignUpComplete(false));
  // The phone may have ended the app in the middle of a quote.
  flowClosed();
  Analytics.init();
  Analytics.trackScreen(AnalyticsHelper.formatName('products'));
  registerDevice(userAppInfo.pushNotification);
  CleverTapTracker.init();
  void forwardPushToken();
  return watchInstallReports();
};

/** `country` is the customer's. An agent can change it while the app is open. */
export const useFirstDisplay = (country: string) => {
  useEffect(() => startPayments(country), [country]);
  useEffect(begin, []);
};
