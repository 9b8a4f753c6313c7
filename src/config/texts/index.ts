import type enCa from './en-CA';
import type enUs from './en-US';

export type TranslationKey = keyof typeof enCa | keyof typeof enUs;
export type TranslationTable = Partial<Record<string, string>>;

/** Texts by locale: "en-CA", "fr-CA" and "en-US". */
export type FormattedTranslations = Record<
  string,
  { name: string; translations: TranslationTable }
>;
export type LocalizationMeta = {
  version: number;
  md5?: string;
  md5sum?: string;
  created: string;
};

/**
 * The texts that come with the app. A language is loaded when it is first read, so the others cost neither start-up
 * time nor memory.
 */
export const builtInTranslations: FormattedTranslations = {
  'en-CA': {
    name: 'English',
    get translations() {
      return require('./en-CA').default as TranslationTable;
    },
  },
  'fr-CA': {
    name: 'French',
    get translations() {
      return require('./fr-CA').default as TranslationTable;
    },
  },
  'en-US': {
    name: 'English',
    get translations() {
      return require('./en-US').default as TranslationTable;
    },
  },
};

/** The texts of the app outside its products, each locale's own first. A first start needs no others. */
const accountTexts: Record<string, () => TranslationTable[]> = {
  'en-CA': () => [require('./en-CA/account').default],
  'fr-CA': () => [require('./fr-CA/account').default],
  'en-US': () => [require('./en-US/account').default, require('./en-CA/account').default],
};

/** One of the texts that come with the app, or an empty one. Loads the products' texts only when it needs them. */
export const builtInText = (locale: string, key: string) =>
  accountTexts[locale]?.().find((table) => key in table)?.[key] ??
  builtInTranslations[locale]?.translations[key] ??
  '';
