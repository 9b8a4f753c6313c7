import {
  type AnswersState,
  InsertAnswerUseCase,
  RemoveAnswerUseCase,
  ResetAndInsertAnswerByQuestionnaireUseCase,
  ResetAnswerByQuestionnaireUseCase,
} from '@/state/answerUseCases';
import { namedSlice } from '@/state/slice';
import type { FlowAnswers } from '@/domain/questionnaires';

type GivenAnswer = { code: string; answer: string };

const slice = namedSlice<AnswersState>('answers', { code: null });

export const insertAnswer = slice.on(
  'insertAnswer',
  (answers, { code, answer, isSingleAnswer }: GivenAnswer & { isSingleAnswer?: boolean }) => {
    answers.code = new InsertAnswerUseCase(answers, code, answer, isSingleAnswer).execute();
  },
);
export const removeAnswer = slice.on('removeAnswer', (answers, { code, answer }: GivenAnswer) => {
  answers.code = new RemoveAnswerUseCase(answers, code, answer).execute();
});
export const insertAnswers = slice.on(
  'insertAnswers',
  <Code extends string>(
    answers: AnswersState,
    given: { code: Code; answers?: Readonly<AnswerUnder<Code>> | null },
  ) => {
    answers.code = { ...answers.code, [given.code]: given.answers };
  },
);
export const resetAndInsertAnswerbyCode = slice.on(
  'resetAndInsertAnswerbyCode',
  (answers, { code, answer }: GivenAnswer) => {
    answers.code = new ResetAndInsertAnswerByQuestionnaireUseCase(answers, code, answer).execute();
  },
);
export const resetAnswerbyCode = slice.on(
  'resetAnswerbyCode',
  (answers, { code }: Pick<GivenAnswer, 'code'>) => {
    answers.code = new ResetAnswerByQuestionnaireUseCase(answers, code).execute();
  },
);
export const resetAnswers = slice.reset('resetAnswers', 'code');

/** Questions and questionnaires have lists of answer codes; some screens keep a record of their own. */
type AnswerUnder<Code extends string> = Code extends keyof FlowAnswers
  ? FlowAnswers[Code]
  : string[];

export const selectAnswerByCode =
  <Code extends string>(code: Code) =>
  ({ answers }: { answers: AnswersState }) =>
    (code && answers.code ? answers.code[code] : null) as AnswerUnder<Code> | null | undefined;

export default slice.reducer;
