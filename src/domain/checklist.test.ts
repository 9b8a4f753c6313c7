import { toggleAnswer, withNoneAnswers, withPageAnswers, type ChecklistRule } from './checklist';

test.each<[ChecklistRule['choose'], string, string]>([
  ['many', 'b a', 'b a'],
  ['many', 'a b a', 'b'],
  ['many', 'a b none', 'none'],
  ['many', 'none a', 'a'],
  ['many', 'none none', ''],
  ['one', 'a b', 'b'],
  ['one', 'a a', 'a'],
  ['one', 'a none none', ''],
  ['oneOrNothing', 'a b b', ''],
])('choosing %s: pressing "%s" leaves "%s" ticked', (choose, presses, expected) => {
  const ticked = presses
    .split(' ')
    .reduce<string[]>((now, code) => toggleAnswer(now, code, { choose, noneCodes: ['none'] }), []);
  expect(ticked.join(' ')).toBe(expected);
});

test('only an unanswered question gets its "none of these"', () => {
  expect(withNoneAnswers(['q2a1', 'q10a1'], ['q1a4', 'q2a4'])).toEqual(['q2a1', 'q10a1', 'q1a4']);
});

test('answering a page again replaces its own questions, and question 1 is not question 10', () => {
  const stored = ['q1a1', 'q1a2', 'q2a1', 'q10a4'];
  expect(withPageAnswers(stored, ['q1a3'])).toEqual(['q2a1', 'q10a4', 'q1a3']);
  expect(withPageAnswers(stored, ['q1a3'], ['q2a4'])).toEqual(['q10a4', 'q1a3']);
});
