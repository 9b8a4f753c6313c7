import { isSignedIn } from './signedIn';
import { installFonts } from '@/presentation/theme/installFonts';
import { waitForAll } from '@/domain/lists';
import { sleep } from '@/domain/sleep';
import { connectivity } from '@/platform/connectivity';
import { splash } from '@/platform/splash';
import { loads, type LoadName } from '@/services/account/accountLoads';
import { Analytics } from '@/services/analytics';
import { HttpClientConfig } from '@/services/http/session';
import { updateAppSettingsActiveLanguage } from '@/state/slices/appSettings';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { forgetCustomer, store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

/** What is asked of the agency, all at the same time. */
const requestsFor = {
  visitor: ['appSettings', 'translations'],
  customer: [
    'appSettings',
    'globalSettings',
    'pets',
    'cards',
    'travellers',
    'translations',
    'device',
  ],
} satisfies Record<string, LoadName[]>;

const load = (name: LoadName) => loads[name]().catch(() => undefined);

/** These come with the app and follow the country; their saved copies may be damaged or from an older version. */
const loadWhatIsOnSale = () => Promise.all([load('productLines'), load('providers')]);

const loadUser = async () => {
  const { countryResidence } = store.getState().settings;
  await load('user');
  // Only then: what a product has loaded is kept there too, and the customer may have opened one by now.
  if (store.getState().settings.countryResidence !== countryResidence) await loadWhatIsOnSale();
};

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
  if (isCustomer) await loadWhatIsOnSale();
  if (!(await connectivity.isConnected().finally(splash.hide))) return;
  const requests = requestsFor[isCustomer ? 'customer' : 'visitor'].map(load);
  await Promise.all(isCustomer ? [loadUser(), ...requests] : requests);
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
