import { useAppSelector } from './hooks';
import { updateActiveLanguage } from './slices/internationalization';
import { store } from './store';
import {
  builtInText,
  builtInTranslations,
  type FormattedTranslations,
  type TranslationKey,
  type TranslationTable,
} from '@/config/texts';
import { dayjs } from '@/domain/dates';
import { escapeMarkup } from '@/domain/markup';
import type { I18nText, LocalizedText, TextParams } from '@/domain/texts';

/** The locale in use and its downloaded texts, if any. The built-in ones are loaded only when a text is missing here. */
let active: { locale: string; table: TranslationTable } = { locale: '', table: {} };

export const getCurrentLocale = () =>
  store.getState().internationalization.languages.activeLanguage;

/** "en" or "fr". Server records have texts in only these two, so any other downloaded language counts as English. */
export const getCurrentLocaleAbbr = (override?: string): keyof LocalizedText =>
  (override || getCurrentLocale()).startsWith('fr') ? 'fr' : 'en';

export const getActiveLanguage = () => getCurrentLocaleAbbr();

/** The locale itself if it has texts, otherwise its country's English: a user record can say "fr-US". */
export const servedLocale = (
  locale: string,
  downloaded = store.getState().internationalization.languages.translations,
) =>
  locale in builtInTranslations || locale in downloaded
    ? locale
    : locale.endsWith('-US')
      ? 'en-US'
      : 'en-CA';

export const verifyHasInternationalizationInCache = (
  locale: string,
  formatted?: FormattedTranslations,
) => Boolean(formatted?.[locale]);

export const setActiveTranslation = (locale: string, formatted: FormattedTranslations) => {
  const served = servedLocale(locale, formatted);
  active = { locale: served, table: formatted[served]?.translations ?? {} };
  dayjs.locale(served === 'fr-CA' ? 'fr-ca' : 'en-ca');
};

/** Switches every text to this locale, or to the nearest one that has texts, and saves the choice. */
export const switchLanguage = (locale: string) => {
  const served = servedLocale(locale);
  setActiveTranslation(served, store.getState().internationalization.languages.translations);
  store.dispatch(updateActiveLanguage(served));
};

/** Falls back to the built-in text: a downloaded table may be older than this version of the app, or damaged. */
const find = (key: string) => {
  const text: unknown = active.table[key];
  if (typeof text === 'string') return text;
  return builtInText(servedLocale(active.locale, {}), key);
};

const look = (key: string, uppercase: boolean, params: TextParams) => {
  const text = find(key).replace(/\{\{(\w+)\}\}/g, (_, name: string) =>
    escapeMarkup(String(params[name] ?? '')),
  );
  return uppercase ? text.toUpperCase() : text;
};

/** A record's text in the active language; empty for anything else. */
export const languageStrings = (value: LocalizedText | string | null | undefined) =>
  typeof value === 'string' ? '' : (value?.[getCurrentLocaleAbbr()] ?? '');

/**
 * The text of a key, or of a record that carries both languages, in the language in use. Components call it through
 * `useTexts`, so that they re-render when the language changes.
 */
export const strings = (
  key: TranslationKey | LocalizedText | null,
  uppercase = false,
  params: TextParams = {},
) => {
  if (typeof key === 'string') return look(key, uppercase, params);
  // Blanks in place of a missing record keep the height of its line.
  return key ? languageStrings(key) : '  ';
};

const i18nPrefix = 'i18n:';

export const i18n = (value: I18nText, uppercase = false, params: TextParams = {}): string => {
  if (!value) return '';
  if (typeof value !== 'string') {
    return look(
      (value.text ?? '').replace(i18nPrefix, ''),
      value.uppercase ?? false,
      value.params ?? {},
    );
  }
  if (value.includes(i18nPrefix)) return look(value.replace(i18nPrefix, ''), uppercase, params);
  return uppercase ? value.toUpperCase() : value;
};

type Texts = { strings: typeof strings; i18n: typeof i18n };
const textsByLocale = new Map<string, Texts>();

/** `strings` and `i18n` for a component: new functions for each language, so that memoized texts follow a change. */
export const useTexts = (): Texts => {
  const locale = useAppSelector((state) => state.internationalization.languages.activeLanguage);
  const known = textsByLocale.get(locale);
  if (known) return known;
  const texts: Texts = {
    strings: (...args) => strings(...args),
    i18n: (...args) => i18n(...args),
  };
  textsByLocale.set(locale, texts);
  return texts;
};
