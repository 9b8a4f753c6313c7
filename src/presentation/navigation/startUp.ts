import { isSignedIn } from './signedIn';
import { installFonts } from '@/presentation/theme/installFonts';
import { waitForAll } from '@/domain/lists';
import { connectivity } from '@/platform/connectivity';
import { splash } from '@/platform/splash';
import { loads, type LoadName } from '@/services/account/accountLoads';
import { Analytics } from '@/services/analytics';
import { getSessionSignal, HttpClientConfig } from '@/services/http/session';
import { updateAppSettingsActiveLanguage } from '@/state/slices/appSettings';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { updateIsLoading } from '@/state/slices/ui';
import { forgetCustomer, store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

/** Rows are loaded side by side. Within a row each load waits for the one before, whether that one worked or not. */
const rowsFor = {
  visitor: [['appSettings'], ['translations']],
  customer: [
    // What is on sale follows the customer's country.
    ['user', 'productLines', 'providers'],
    ['appSettings', 'globalSettings'],
    ['pets'],
    ['cards'],
    ['travellers'],
    ['translations'],
    ['device'],
  ],
} satisfies Record<string, LoadName[][]>;

const loadRow = async (row: LoadName[]) => {
  const session = getSessionSignal();
  for (const name of row) {
    // The saved session may turn out to be over.
    if (session.aborted) return;
    await loads[name]().catch(() => undefined);
  }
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
  const rows = rowsFor[isCustomer ? 'customer' : 'visitor'];
  const isConnected = await connectivity.isConnected().finally(splash.hide);
  if (!isConnected) {
    // These come with the app; their saved copies may be damaged or from an older version.
    if (isCustomer) await loadRow(['productLines', 'providers']);
    return;
  }
  store.dispatch(updateIsLoading(true));
  await Promise.all(rows.map(loadRow));
  store.dispatch(updateIsLoading(false));
};

/** Everything that must have happened before the customer sees a screen. What fails is left as the phone remembers it. */
export const startUp = async () => {
  // A sign-in that was cut off may have left its family and cards, and the next account would show them.
  if (!isSignedIn(store.getState())) store.dispatch(forgetCustomer());
  installTexts();
  const { token } = store.getState().userAppInfo;
  if (token) HttpClientConfig.setToken(token);
  Analytics.init();
  await waitForAll([loadFromAgency(), installFonts()]);
};
