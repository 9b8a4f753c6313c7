import { builtInTranslations, type TranslationKey } from '../../src/config/texts';
import { dayjs, type Dayjs } from '../../src/domain/dates';
import type { LocalizedText, TextParams } from '../../src/domain/texts';

export type Locale = 'en-CA' | 'fr-CA' | 'en-US';

/** A text key, the words themselves, a pattern, or a text of the server's. */
export type Name = TranslationKey | (string & {}) | RegExp | LocalizedText;

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');

/** The app's texts in one language. Shared by the browser journeys and the phone runs. */
export const textsIn = (locale: Locale) => {
  const table = builtInTranslations[locale]?.translations ?? {};
  /** A text of the server's, which carries both languages. */
  const local = (text?: LocalizedText) => text?.[locale === 'fr-CA' ? 'fr' : 'en'] ?? '';
  return {
    /** The text of a key, with its placeholders filled in. */
    say: (key: TranslationKey, params: TextParams = {}) => {
      const text = table[key];
      if (text === undefined) throw new Error(`There is no text ${key} in ${locale}.`);
      return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(params[name] ?? ''));
    },
    local,
    /** Matches a name in upper or lower case. A placeholder matches any text, and markup is ignored. */
    pattern: (name: Name, match: 'whole' | 'start' | 'part' = 'whole') => {
      if (name instanceof RegExp) return name;
      const source = (typeof name === 'string' ? (table[name] ?? name) : local(name))
        .replace(/<br\s*\/?>/g, ' ')
        .replace(/<[^>]+>/g, '')
        .trim()
        .split(/\{\{\w+\}\}/)
        .map((part) => literally(part).replace(/\s+/g, '\\s*'))
        .join('.*');
      return new RegExp({ whole: `^${source}$`, start: `^${source}`, part: source }[match], 'i');
    },
    /** What a calendar calls a day. */
    dayName: (day: Dayjs) =>
      new Intl.DateTimeFormat(locale, { dateStyle: 'full' }).format(day.toDate()),
  };
};

export const inDays = (count: number) => dayjs().add(count, 'day');

/** The first amount with cents in a text, in either language: "$ 1,234.50 / mo" and "1 234,50$" both give 1234.5. */
export const amountIn = (text: string) => {
  const amount = /\d[\d\s,]*[.,]\d\d(?!\d)/.exec(text)?.[0];
  if (!amount) throw new Error(`There is no amount in "${text}".`);
  return Number(amount.replace(/\D/g, '')) / 100;
};
