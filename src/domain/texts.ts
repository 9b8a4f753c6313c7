/** One text for each language. */
export type LocalizedText = { en?: string; fr?: string };
export type TextParams = Record<string, string | number | null | undefined>;
/** A text of configuration or server data: plain, "i18n:" and a key, or a record that names a key. */
export type I18nText =
  string | { text?: string; uppercase?: boolean; params?: TextParams } | null | undefined;

/** For names, as they are typed: only the first letter changes. */
export const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** For comparing: nobody has to type capitals or accents. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
