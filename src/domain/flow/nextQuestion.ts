import { ValidateAnswersUseCase } from './validateAnswers';
import { replaceAnswers } from '@/domain/answers';
import type { ProviderQuestion, ProviderQuestionnaire } from '@/domain/questionnaires';

type Step = {
  /** All answers so far, without those to questions that no longer come up. */
  answers: string[];
  next: { question: number } | 'declined' | 'end';
};

const codesOf = (questions: readonly ProviderQuestion[]) =>
  questions.flatMap(({ answers }) => answers.map(({ code }) => code));

/** What follows an answer: another question, the end, or a stop for what the insurer doesn't insure. */
export const nextQuestion = (
  { questions, validation }: Pick<ProviderQuestionnaire, 'questions' | 'validation'>,
  current: number,
  answer: string,
  earlier: readonly string[] = [],
): Step => {
  const given = replaceAnswers(earlier, [answer]);
  // One answer can lead to several questions: those that come after the first of them still have to be asked.
  const reasons = codesOf(questions.slice(0, current + 1)).filter((code) => given.includes(code));
  const later = questions
    .slice(current + 1)
    .findIndex(({ condition }) => !condition || reasons.includes(condition));
  const next = later < 0 ? questions.length : current + 1 + later;
  const skipped = codesOf(questions.slice(current + 1, next));
  const answers = given.filter((code) => !skipped.includes(code));

  if (questions[current]?.knockout === answer) return { answers, next: 'declined' };
  if (next < questions.length) return { answers, next: { question: next } };
  const isAccepted = !validation || new ValidateAnswersUseCase(answers, validation).execute();
  return { answers, next: isAccepted ? 'end' : 'declined' };
};
