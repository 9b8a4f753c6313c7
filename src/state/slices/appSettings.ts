import { classicSlice } from '@/state/slice';
import type { FormattedTranslations, LocalizationMeta } from '@/config/texts';
import type { AppSettings, GlobalSettings, ProductSettings } from '@/domain/serverSettings';

const slice = classicSlice('appSettings', {
  global: {} as GlobalSettings,
  app: {} as AppSettings['app'],
  /** By provider. */
  products: {} as Partial<Record<string, ProductSettings>>,
  /** What older versions of the app kept; start-up takes the language over from here. */
  languages: {
    default: 'en-CA:English',
    active: '' as string | null,
    meta: {} as Partial<LocalizationMeta>,
    translations: {} as FormattedTranslations,
  },
  navigationBarPadding: 0,
  firstLoad: true,
  isCountrySelected: false,
  /** Nothing reads it: country rules follow `settings.countryResidence`. */
  countryResidence: '',
});

export const loadGlobalSettings = slice.set('GLOBAL_SETTINGS', 'global', 'settings');
export const loadAppSettings = slice.on(
  'APP_SETTINGS',
  ['settings'],
  (state, { app }: AppSettings) => {
    state.app = app;
  },
);
export const loadProductSettings = slice.set('PRODUCT_SETTINGS', 'products', 'settings');
export const updateAppSettingsCountryResidence = slice.on(
  'COUNTRY_RESIDENCE',
  ['countryResidence'],
  (state, countryResidence?: string | null) => {
    if (countryResidence) state.countryResidence = countryResidence.toUpperCase();
  },
);
export const updateFirstLoad = slice.set('FIRST_LOAD', 'firstLoad');
export const updateCountrySelect = slice.set('COUNTRY_SELECT', 'isCountrySelected');
export const updateNavigationBarPadding = slice.set(
  'NAVIGATION_BAR_PADDING_SETTINGS',
  'navigationBarPadding',
  'value',
);

const languages = slice.at('languages');

export const updateAppSettingsActiveLanguage = languages.set('ACTIVE_LANGUAGE_SETTINGS', 'active');
export const updateAppSettingsTranslations = languages.set('TRANSLATION_SETTINGS', 'translations');
export const updateMeta = languages.set('LANGUAGE_META_SETTINGS', 'meta', 'languageMeta');

export const appSettingsReducers = slice.reducer;
