import { documents, paragraphsOf } from './documents';
import { builtInTranslations } from '@/config/texts';

test.each([
  ['privacyPolicyCA', 'en-CA'],
  ['privacyPolicyCA', 'fr-CA'],
  ['privacyPolicyUS', 'en-US'],
  ['termsOfServiceCA', 'en-CA'],
  ['termsOfServiceCA', 'fr-CA'],
  ['termsOfServiceUS', 'en-US'],
] as const)('The layout of %s fits its texts in %s', (name, locale) => {
  const { texts } = documents[name];
  const table = builtInTranslations[locale]?.translations ?? {};
  const written = Object.keys(table).filter((key) => key.startsWith(`${texts}:p:text_`));
  const paragraphs = paragraphsOf(documents[name]).map((paragraph) => ({
    ...paragraph,
    text: table[paragraph.key.replace('i18n:', '')] ?? '',
  }));
  expect(paragraphs).toHaveLength(written.length);

  // Only headings end without a mark, and only what introduces a list ends with a colon.
  const isSentence = (text: string) => /[.:]$/.test(text);
  expect(paragraphs.filter(({ text, isHeading }) => isSentence(text) === isHeading)).toEqual([]);
  const beforeLists = paragraphs.filter((_, index) => paragraphs[index + 1]?.mark === '1. ');
  expect(beforeLists.filter(({ text }) => !text.endsWith(':'))).toEqual([]);
});

test('The numbers of a list start afresh, and a question stands close to its answers', () => {
  const policy = paragraphsOf(documents.privacyPolicyUS);
  expect([17, 18, 23].map((number) => policy[number - 1]?.mark)).toEqual(['1. ', '2. ', '1. ']);
  expect([43, 44, 45, 46, 59].map((number) => policy[number - 1]?.roomBelow)).toEqual([
    6, 0, 0, 6, 15,
  ]);
});
