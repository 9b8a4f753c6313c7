import { isSignedIn } from './signedIn';
import { installFonts } from '@/presentation/theme/installFonts';
import { waitForAll } from '@/domain/lists';
import { sleep } from '@/domain/sleep';
import { connectivity } from '@/platform/connectivity';
import { splash } from '@/platform/splash';
import { accountLoads, loads, type LoadName } from '@/services/account/accountLoads';
import { Analytics } from '@/services/analytics';
import { HttpClientConfig } from '@/services/http/session';
import { updateAppSettingsActiveLanguage } from '@/state/slices/appSettings';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { forgetCustomer, store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

/** What is asked of the agency, all at the same time. */
const requestsFor = {
  visitor: ['appSettings', 'translations'],
  customer: ['user', 'appSettings', 'translations', 'device', ...accountLoads],
} satisfies Record<string, LoadName[]>;

const load = (name: LoadName) => loads[name]().catch(() => undefined);

const installTexts = () => {
  const { appSettings, internationalization } = store.getState();
  const { activeLanguage, translations } = internationalization.languages;
  const fromOlderVersion = appSettings.languages.active?.slice(0, 5);
  if (fromOlderVersion) {
    store.dispatch(updateActiveLanguage(fromOlderVersion));
    store.dispatch(updateAppSettingsActiveLanguage(null));
  }
  setActiveTranslation(fromOlderVersion || activeLanguage, translations);
};

const loadFromAgency = async () => {
  const isCustomer = isSignedIn(store.getState());
  // Also without a connection: the saved copy may be damaged or from an older version.
  if (isCustomer) await load('whatIsOnSale');
  if (!(await connectivity.isConnected().finally(splash.hide))) return;
  await Promise.all(requestsFor[isCustomer ? 'customer' : 'visitor'].map(load));
};

/** After this long the app opens with what the phone remembers, and what still loads appears when it comes. */
const longestWait = 8000;

/** Prepares what the customer sees first. What doesn't load is left as the phone remembers it. */
export const startUp = async () => {
  // A sign-in that was cut off may have left its family and cards, and the next account would show them.
  if (!isSignedIn(store.getState())) store.dispatch(forgetCustomer());
  installTexts();
  const { token } = store.getState().userAppInfo;
  if (token) HttpClientConfig.setToken(token);
  Analytics.init();
  await Promise.race([waitForAll([loadFromAgency(), installFonts()]), sleep(longestWait)]);
};
