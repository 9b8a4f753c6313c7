import { builtInText, builtInTranslations, type TranslationTable } from '.';

const textsIn = (locale: string) => builtInTranslations[locale]!.translations;
const english = textsIn('en-CA');
const french = textsIn('fr-CA');

const placeholders = (text = '') => (text.match(/\{\{\w+\}\}/g) ?? []).sort();
const tags = (text = '') => (text.match(/<\/?\w+/g) ?? []).sort();

const isWellFormed = (text: string) => {
  if (/\{\{|\}\}/.test(text.replace(/\{\{\w+\}\}/g, ''))) return false;
  const open: string[] = [];
  for (const [, closing, tag] of text.matchAll(/<(\/?)(\w+)[^>]*>/g)) {
    if (!closing) open.push(tag!);
    else if (open.pop() !== tag) return false;
  }
  return open.length === 0;
};

const keysWhere = (table: TranslationTable, isWrong: (text: string, key: string) => boolean) =>
  Object.entries(table).flatMap(([key, text]) => (isWrong(text ?? '', key) ? [key] : []));

test('English and French have the same keys and markup', () => {
  expect(Object.keys(french).sort()).toEqual(Object.keys(english).sort());
  expect(
    keysWhere(english, (text, key) => String(tags(text)) !== String(tags(french[key]))),
  ).toEqual([]);
});

test('no sentence is left in English in French', () => {
  const isSentence = (text: string) => /[a-z]{2} [a-z]{2}/.test(text);
  expect(keysWhere(french, (text, key) => isSentence(text) && text === english[key])).toEqual([]);
});

test.each(['fr-CA', 'en-US'])('%s fills in what Canadian English does', (locale) => {
  const table = textsIn(locale);
  expect(
    keysWhere(
      english,
      (text, key) => String(placeholders(text)) !== String(placeholders(table[key])),
    ),
  ).toEqual([]);
});

test.each(Object.keys(builtInTranslations))('%s holds finished, well-formed texts', (locale) => {
  const table = textsIn(locale);
  const isUnfinished = (text: string, key: string) =>
    !text ||
    text !== text.trim() ||
    (text === key && key.includes(':')) ||
    /\b(todo|tbd|lorem|undefined|missing)\b/i.test(text);
  expect(keysWhere(table, isUnfinished)).toEqual([]);
  expect(keysWhere(table, (text) => !isWellFormed(text))).toEqual([]);
  expect(keysWhere(table, (text) => /(?<!\r)\n/.test(text))).toEqual([]);
});

test.each(Object.keys(builtInTranslations))(
  '%s gives each text alone as in its table',
  (locale) => {
    expect(keysWhere(textsIn(locale), (text, key) => builtInText(locale, key) !== text)).toEqual(
      [],
    );
  },
);
