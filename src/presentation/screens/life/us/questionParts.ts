import { isValidAnswers, retriveQuestionnaire } from '@/domain/answers';
import type { USQuestionnaire } from '@/domain/life/usQuestionnaires';
import { questionHeading, type Answered } from '@/presentation/components/flowPages/questionRows';
import { insuredName } from '@/presentation/screens/life/shared/insuredName';
import { saveAnswer, selectUSAnswers } from '@/state/rules/questionnaires';
import type { RootState } from '@/state/store';

// What the rows of the US life questions are made of.

export const declined = { decline: 'BindingStop' } as const;

/** A row's `question`: the one with this code in a loaded questionnaire. */
export const questionIn = (key: USQuestionnaire, code: string) => (state: RootState) =>
  retriveQuestionnaire(state.questionnaire.life.questionnaires, key, code);

/** A step's `store`: keeps the page's answers under a questionnaire's key. */
export const saveUnder =
  (key: USQuestionnaire) =>
  ({ state, codes }: Answered) =>
    saveAnswer(codes, key, selectUSAnswers(state));

/** The heading, name and progress of a page of the application. Its steps count from 0, and 42 is the last. */
export const lifeQuestionFrame = (step: number) =>
  ({
    title: questionHeading,
    caption: insuredName,
    progress: { step: step + 1, of: 43, look: 'slider' },
  }) as const;

/** For a checklist that goes on only with its "none of the above" answer. */
export const noneOnly = (noneCode: string) => ({
  noneCodes: [noneCode],
  knockOut: { if: ({ codes }: Answered) => !isValidAnswers(codes, [noneCode]), to: declined },
});
