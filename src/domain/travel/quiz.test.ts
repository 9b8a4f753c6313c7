import { quizChoices } from './quiz';

test.each([
  ['q1a1', ['0', '1', '2+']],
  ['q1a2', ['1', '2+']],
])('after %s the number of all medications is one of %j', (answerCode, offered) => {
  expect(quizChoices('QT-NOM', [{ answerCode }]).map(({ text }) => text)).toEqual(offered);
});
