import { builtInTranslations, type TranslationTable } from '.';

const tables = Object.entries(builtInTranslations).map(
  ([locale, { translations }]) => [locale, translations] as const,
);
const english = builtInTranslations['en-CA']!.translations;
const french = builtInTranslations['fr-CA']!.translations;

const placeholders = (text = '') => (text.match(/\{\{\w+\}\}/g) ?? []).sort();
const tags = (text = '') => (text.match(/<\/?\w+/g) ?? []).sort();

const isWellFormed = (text: string) => {
  const open: string[] = [];
  for (const [, closing, tag] of text.matchAll(/<(\/?)(\w+)[^>]*>/g)) {
    if (!closing) open.push(tag!);
    else if (open.pop() !== tag) return false;
  }
  return open.length === 0;
};

const keysWhere = (table: TranslationTable, isWrong: (text: string, key: string) => boolean) =>
  Object.entries(table).flatMap(([key, text]) => (isWrong(text ?? '', key) ? [key] : []));

test('English and French say the same things', () => {
  expect(Object.keys(french).sort()).toEqual(Object.keys(english).sort());
  expect(
    keysWhere(english, (text, key) => {
      const inFrench = french[key];
      return (
        String(placeholders(text)) !== String(placeholders(inFrench)) ||
        String(tags(text)) !== String(tags(inFrench))
      );
    }),
  ).toEqual([]);
});

test.each(tables)('%s holds finished, well-formed texts', (_, table) => {
  const isUnfinished = (text: string, key: string) =>
    !text.trim() ||
    (text === key && key.includes(':')) ||
    /\b(todo|tbd|lorem|undefined|missing)\b/i.test(text);
  expect(keysWhere(table, isUnfinished)).toEqual([]);
  expect(keysWhere(table, (text) => !isWellFormed(text))).toEqual([]);
  expect(keysWhere(table, (text) => /(?<!\r)\n/.test(text))).toEqual([]);
});
