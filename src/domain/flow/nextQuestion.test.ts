import { nextQuestion } from './nextQuestion';
import type { ProviderQuestion } from '@/domain/questionnaires';

/** Each question by its condition; "!" marks the first answer as the one that ends the purchase. */
const asking = (conditions: string[], validation?: string) => ({
  validation,
  questions: conditions.map((condition, index): ProviderQuestion => {
    const code = `q${index + 1}`;
    return {
      code,
      type: 'yesNo',
      answers: [1, 2].map((answer) => ({ code: `${code}a${answer}`, text: {} })),
      condition: condition.replace('!', ''),
      ...(condition.includes('!') && { knockout: `${code}a1` }),
    };
  }),
});

const question = (index: number) => ({ question: index });

test.each<[string, string[], number, string, ReturnType<typeof nextQuestion>['next']]>([
  ['its follow-up', ['', 'q1a1', 'q1a2'], 0, 'q1a1', question(1)],
  ['the follow-up of another answer', ['', 'q1a1', 'q1a2'], 0, 'q1a2', question(2)],
  ['the end, with no follow-up left', ['', 'q1a1', 'q1a2'], 0, 'q1a3', 'end'],
  ['the next for everybody', ['', 'q1a1', ''], 0, 'q1a2', question(2)],
  ['never past a question for everybody', ['', '', 'q2a1'], 0, 'q1a1', question(1)],
  ['a stop', ['!', ''], 0, 'q1a1', 'declined'],
])('After an answer comes %s', (_, conditions, current, answer, next) => {
  expect(nextQuestion(asking(conditions), current, answer).next).toEqual(next);
});

test.each([
  ['q2a2', 'end'],
  ['q2a1', 'declined'],
])('The insurer judges all answers after the last: %s', (answer, next) => {
  const questionnaire = asking(['', ''], 'q1a2 && q2a2');
  expect(nextQuestion(questionnaire, 1, answer, ['q1a2', 'q2a1']).next).toBe(next);
});

test('One answer can lead to several questions', () => {
  const questionnaire = asking(['', 'q1a1', '', 'q1a1', 'q1a2']);
  expect(nextQuestion(questionnaire, 2, 'q3a1', ['q1a1', 'q2a1']).next).toEqual(question(3));
  expect(nextQuestion(questionnaire, 3, 'q4a1', ['q1a1', 'q2a1', 'q3a1']).next).toBe('end');
});

test('Answers to follow-ups that no longer come up are not sent', () => {
  const questionnaire = asking(['', 'q1a1', '']);
  const { answers } = nextQuestion(questionnaire, 0, 'q1a2', ['q1a1', 'q2a1', 'q3a2']);
  expect(answers).toEqual(['q3a2', 'q1a2']);
});
