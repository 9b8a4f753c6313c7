import { ValidateAnswersUseCase } from './validateAnswers';

test.each<[rule: string, answers: string[] | undefined, holds: boolean]>([
  ['q1a2 && q2a2 && q3a2', ['q1a2', 'q2a2', 'q3a2'], true],
  ['q1a2 && q2a2 && q3a2', ['q1a2', 'q2a1', 'q3a2'], false],
  ['(q1a1 || q1a2) && !q2a1', ['q1a2'], true],
  ['(q1a1 || q1a2) && !q2a1', ['q1a2', 'q2a1'], false],
  ['q1a1 || q1a2 && q2a1', ['q1a1'], true],
  ['!!q1a1\n', ['q1a1'], true],
  ['!q1a1', [], true],
  ['!q1a1', undefined, false],
  ['q1a1', ['q1a1:'], false],
  ['q1a1', ['q1a1:Toronto'], true],
  ['q1a1', ['q1a1:Toronto:ON'], false],
  ['Q1A1', ['q1a1'], false],
  ['q1a1 & q2a1', ['q1a1', 'q2a1'], false],
  ['q1a1 = q2a1', ['q1a1', 'q2a1'], false],
  ['1a1', ['1a1'], false],
  ['(q1a1', ['q1a1'], false],
  ['q1a1)', ['q1a1'], false],
  ['q1a1 q2a1', ['q1a1', 'q2a1'], false],
  ['q1a1 ||', ['q1a1'], false],
  ['q1a1 || (', ['q1a1'], false],
  ['', ['q1a1'], false],
])('"%s" for %j: %s', (rule, answers, holds) => {
  expect(new ValidateAnswersUseCase(answers, rule).execute()).toBe(holds);
});
