import { escapeMarkup, parseBlocks, parseMarkup, toPlainText } from './markup';

const mark = (tag: string, content: unknown[], attributes = {}) => ({ tag, attributes, content });

test.each<[text: string, read: unknown[]]>([
  ['AD&D < 3', ['AD&D < 3']],
  ['a <bold>b <u>c</u></bold> d', ['a ', mark('bold', ['b ', mark('u', ['c'])]), ' d']],
  ['<mailto email="a@b.ca">a</mailto>', [mark('mailto', ['a'], { email: 'a@b.ca' })]],
  ['a</b> b', ['a', ' b']],
  ['a <b>b <u>c</b> d', ['a ', mark('b', ['b ', mark('u', ['c'])]), ' d']],
  ['&bull; Included<sup>10</sup>', ['• Included¹⁰']],
  ['', []],
])('%s', (text, read) => {
  expect(parseMarkup(text)).toEqual(read);
});

test('list items get rows of their own, with one bullet each', () => {
  expect(
    parseBlocks(
      'How many?\r\n<ul><li>a</li><li><bull>&bull;</bull><bulltext>b</bulltext></li></ul>\r\n<checkicon>c</checkicon>\r\nEnd',
    ),
  ).toEqual([
    { kind: 'text', nodes: ['How many?'] },
    { kind: 'bullet', nodes: ['a'] },
    { kind: 'bullet', nodes: [mark('bulltext', ['b'])] },
    { kind: 'tick', nodes: ['c'] },
    { kind: 'text', nodes: ['End'] },
  ]);
});

test('a plain text keeps its footnote digits, also upper-cased', () => {
  expect(toPlainText('<BOLD>MAX</BOLD> COVERAGE<SUP>2</SUP>')).toBe('MAX COVERAGE²');
});

test('an escaped name is shown as typed', () => {
  const name = '<pdf source="https://x.example">Al</pdf><sup>1</sup>&bull;';
  expect(parseMarkup(`Hi <b>${escapeMarkup(name)}</b>`)).toEqual(['Hi ', mark('b', [name])]);
});
