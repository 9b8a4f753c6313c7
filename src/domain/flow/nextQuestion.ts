import { replaceAnswers } from '../answers';
import type { ProviderQuestionnaire } from '../questionnaires';
import { ValidateAnswersUseCase } from './validateAnswers';

type Step = {
  /** All answers so far, without those to questions that no longer come up. */
  answers: string[];
  next: { question: number } | 'declined' | 'end';
};

/** What follows an answer: another question, the end, or a stop for what the insurer doesn't insure. */
export const nextQuestion = (
  { questions, validation }: Pick<ProviderQuestionnaire, 'questions' | 'validation'>,
  current: number,
  answer: string,
  earlier: readonly string[] = [],
): Step => {
  const later = questions
    .slice(current + 1)
    .findIndex(({ condition }) => !condition || condition === answer);
  const next = later < 0 ? questions.length : current + 1 + later;
  const skipped = questions
    .slice(current + 1, next)
    .flatMap((question) => question.answers.map(({ code }) => code));
  const answers = replaceAnswers(earlier, [answer]).filter((given) => !skipped.includes(given));

  if (questions[current]?.knockout === answer) return { answers, next: 'declined' };
  if (next < questions.length) return { answers, next: { question: next } };
  const isAccepted = !validation || new ValidateAnswersUseCase(answers, validation).execute();
  return { answers, next: isAccepted ? 'end' : 'declined' };
};
