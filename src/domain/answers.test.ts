import { parseMhqAnswers, replaceAnswers } from './answers';
import type { ProviderQuestion } from './questionnaires';

test.each([
  ['the first answer', [], ['q1a0'], ['q1a0']],
  ['question 2, not 12', ['q2a1', 'q12a3'], ['q2a0'], ['q12a3', 'q2a0']],
  ['several at once', ['q3a5', 'q4a6'], ['q3a1', 'q3a2'], ['q4a6', 'q3a1', 'q3a2']],
  ['a typed one', ['q1a0:Teacher', 'q2a3'], ['q1a0:Nurse'], ['q2a3', 'q1a0:Nurse']],
  ['a typed text that reads like a code', ['q1a0:q2a clerk'], ['q2a1'], ['q1a0:q2a clerk', 'q2a1']],
  ['none', ['q1a0', 'q2a3'], [], ['q1a0', 'q2a3']],
])('a new answer replaces those of its own question: %s', (_, earlier, answers, kept) => {
  expect(replaceAnswers(earlier, answers)).toEqual(kept);
});

const question = (code: string, heading: string, answer: string): ProviderQuestion => ({
  code,
  type: 'checkbox',
  headerContent: { en: heading },
  content: { en: `About ${answer}` },
  answers: [{ code: answer, text: { en: answer } }],
});
const questions = [
  question('TQ-1', 'Heart? Tick all', 'q1a1'),
  question('TQ-6', 'Heart? Since when', 'q6a1'),
  question('TQ-2', 'Lungs?', 'q2a1'),
  question('TQ-7', 'Other?', 'q7a1'),
];

test.each([
  ['saved answers, follow-ups under their heading', ['q1a1', 'q6a1', 'q7a1'], ['q1a1', 'q6a1']],
  ['no reply', undefined, []],
])('the health summary with %s', (_, answers, underHeart) => {
  const summary = parseMhqAnswers(questions, answers && { data: { answers } }, 'en');
  expect(
    summary.map((entry) => [entry.questionText, entry.answers.map(({ answerCode }) => answerCode)]),
  ).toEqual([
    ['Heart', underHeart],
    ['Lungs', []],
  ]);
});
