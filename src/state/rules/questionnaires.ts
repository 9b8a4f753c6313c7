import {
  resetAndUpdateTravellerInfo,
  resetTravelQuestionnaire,
  updateUserHealthAnswers,
} from '@/state/slices/questionnaire';
import { store, type RootState } from '@/state/store';
import { languageStrings } from '@/state/translation';
import { answerOnTheWay } from '@/domain/answers';
import type { USQuestionnaire } from '@/domain/life/usQuestionnaires';
import type { PersonId } from '@/domain/people';
import type { HealthAnswers, TravellerInfo } from '@/domain/questionnaires';

export const locate = languageStrings;

const noAnswers: HealthAnswers = {};

/** The account holder's answers in a US life flow, by questionnaire. They include identity numbers: never save or log them. */
export const selectUSAnswers = (state: RootState) => {
  const { answers } = state.questionnaire.life.userInsurer;
  return Array.isArray(answers) ? noAnswers : answers;
};

/** The action that stores the answers to one US life question. Only those on the customer's way are kept, and so sent. */
export const saveAnswer = (
  answer: string | readonly string[],
  key: USQuestionnaire,
  answers: HealthAnswers,
) =>
  updateUserHealthAnswers({
    ...answers,
    [key]: answerOnTheWay(answers[key] ?? [], [answer].flat()),
  });

/** Removes an unticked traveller from the medical questionnaire, and clears the answers given so far. */
export const travellerInfoWithoutUncheckedTravellersHandle = (
  traveller: { id: PersonId },
  travellers: readonly TravellerInfo[],
) => {
  store.dispatch(resetTravelQuestionnaire());
  store.dispatch(resetAndUpdateTravellerInfo(travellers.filter(({ id }) => id !== traveller.id)));
};
