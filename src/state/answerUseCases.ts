import { replaceAnswers } from '@/domain/answers';
import type { AnswersByCode } from '@/domain/questionnaires';

export type AnswersState = { code: AnswersByCode | null };

const listUnder = ({ code: answers }: AnswersState, code: string) => {
  const list: unknown = answers?.[code];
  return Array.isArray(list) ? (list as string[]) : undefined;
};

/** Adds an answer to those of its code. A single answer takes the place of the question's earlier ones. */
export class InsertAnswerUseCase {
  constructor(
    private readonly questionnaireAnswer: AnswersState,
    private readonly code: string,
    private readonly answer: string,
    private readonly isSingleAnswer = false,
  ) {}

  execute(): AnswersByCode {
    const { questionnaireAnswer, code, answer, isSingleAnswer } = this;
    const earlier = listUnder(questionnaireAnswer, code) ?? [];
    const added = earlier.includes(answer) ? earlier : [...earlier, answer];
    return {
      ...questionnaireAnswer.code,
      [code]: isSingleAnswer ? replaceAnswers(earlier, [answer]) : added,
    };
  }
}

export class RemoveAnswerUseCase {
  constructor(
    private readonly questionnaireAnswer: AnswersState,
    private readonly code: string,
    private readonly answer: string,
  ) {}

  execute(): AnswersByCode | null {
    const { questionnaireAnswer, code, answer } = this;
    const list = listUnder(questionnaireAnswer, code);
    return list
      ? { ...questionnaireAnswer.code, [code]: list.filter((given) => given !== answer) }
      : questionnaireAnswer.code;
  }
}

export class ResetAnswerByQuestionnaireUseCase {
  constructor(
    private readonly questionnaireAnswer: AnswersState,
    private readonly code: string,
  ) {}

  execute(): AnswersByCode | null {
    const { code: answers } = this.questionnaireAnswer;
    return answers && this.code in answers ? { ...answers, [this.code]: [] } : answers;
  }
}

export class ResetAndInsertAnswerByQuestionnaireUseCase {
  constructor(
    private readonly questionnaireAnswer: AnswersState,
    private readonly code: string,
    private readonly answer: string,
  ) {}

  execute(): AnswersByCode {
    return { ...this.questionnaireAnswer.code, [this.code]: [this.answer] };
  }
}
