import type { TranslationKey } from './texts';

/** A type-checked text key for configuration data; screens look it up with `i18n`. */
export const text = (key: TranslationKey) => `i18n:${key}` as const;

/** What comes before an ending in the keys that have it: `KeyStart<':p:title'>` takes "life_insurance". */
export type KeyStart<End extends string, Key = TranslationKey> = Key extends `${infer Start}${End}`
  ? Start
  : never;

/** What follows a beginning in the keys that have it. */
export type KeyEnd<Start extends string, Key = TranslationKey> = Key extends `${Start}${infer End}`
  ? End
  : never;
