import type { AnsweredQuestion } from '@/domain/answers';
import { withNoneAnswers, withPageAnswers } from '@/domain/checklist';
import type { AnsweredContentEntry, TravellerInfo } from '@/domain/questionnaires';

/**
 * Whose answers are being given or reviewed: the first who hasn't confirmed theirs. An id wouldn't say who is meant, since
 * the holder's user id can equal a family member's traveller id.
 */
export const currentTraveller = (entries: readonly TravellerInfo[]) =>
  entries.find(({ questionnaireConfirm }) => !questionnaireConfirm);

/** The entries after this traveller's answers were sent or confirmed. */
export const withConfirmed = (entries: readonly TravellerInfo[], traveller: TravellerInfo) =>
  entries.map((entry) =>
    entry.id === traveller.id && entry.isTraveller === traveller.isTraveller
      ? { ...entry, questionnaireConfirm: true, questionsIncomplete: false }
      : entry,
  );

/** Where the questionnaire goes on: with the next traveller's saved answers or questions, or with the trip. */
export const nextMedicalRoute = (entries: readonly TravellerInfo[]) => {
  const next = currentTraveller(entries);
  if (!next) return 'LeftCanada';
  return next.questionsIncomplete ? 'ModalOveragePrompt' : 'TripViewAnswered';
};

/** The "none of these" answers of the two questions that share the first page. */
export const firstPageNoneCodes = ['q1a4', 'q2a4'];

/** The list to send: with the smoking answer, and "none" for a question of the first page that was left unticked. */
export const completeAnswers = (stored: readonly string[], smoking: readonly string[]) => {
  const answers = withPageAnswers(stored, smoking);
  const completed = withNoneAnswers(answers, firstPageNoneCodes);
  return completed.length === answers.length + 1 ? completed.sort() : answers;
};

/** The answers of this purchase, with pages that share a heading under one question. */
export const groupAnsweredPages = (pages: readonly AnsweredContentEntry[]): AnsweredQuestion[] =>
  [...new Set(pages.map(({ questionText }) => questionText))].map((questionText) => ({
    questionText,
    answers: pages
      .filter((page) => page.questionText === questionText)
      .flatMap((page) =>
        page.answers.map(({ answerCode, answerText, questionSubText }) => ({
          answerCode,
          answerText,
          answerSubTitle: questionSubText ?? page.questionSubText,
        })),
      ),
  }));
