import { parseMarks } from './parse';

const mark = (tag: string, content: unknown[], attributes = {}) => ({ tag, attributes, content });

test.each<[text: string, read: unknown[]]>([
  ['AD&D < 3', ['AD&D < 3']],
  ['a <bold>b <u>c</u></bold> d', ['a ', mark('bold', ['b ', mark('u', ['c'])]), ' d']],
  ['<mailto email="a@b.ca">a</mailto>', [mark('mailto', ['a'], { email: 'a@b.ca' })]],
  ['a</b> b', ['a', ' b']],
  ['a <b>b <u>c</b> d', ['a ', mark('b', ['b ', mark('u', ['c'])]), ' d']],
  ['', []],
])('%s', (text, read) => {
  expect(parseMarks(text)).toEqual(read);
});
