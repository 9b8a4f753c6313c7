import {
  resetAndUpdateTravellerInfo,
  resetTravelQuestionnaire,
  updateUserHealthAnswers,
} from '@/state/slices/questionnaire';
import { store, type AppDispatch } from '@/state/store';
import { getActiveLanguage } from '@/state/translation';
import { replaceAnswers } from '@/domain/answers';
import type { PersonId } from '@/domain/people';
import type { HealthAnswers, TravellerInfo } from '@/domain/questionnaires';
import type { LocalizedText } from '@/domain/texts';

export const locate = (text: LocalizedText | null | undefined) => text?.[getActiveLanguage()] ?? '';

/** Keeps an answer of the US life questions in place of the earlier ones to the same question. */
export const saveAnswer = (
  answer: string | readonly string[],
  group: string,
  answers: HealthAnswers,
  dispatch: AppDispatch,
) => {
  const changed = { ...answers, [group]: replaceAnswers(answers[group] ?? [], [answer].flat()) };
  dispatch(updateUserHealthAnswers(changed));
  return changed;
};

/** Somebody who stays at home has no health questions to answer; the others begin anew. */
export const travellerInfoWithoutUncheckedTravellersHandle = (
  traveller: { id: PersonId },
  travellers: readonly TravellerInfo[],
) => {
  store.dispatch(resetTravelQuestionnaire());
  store.dispatch(resetAndUpdateTravellerInfo(travellers.filter(({ id }) => id !== traveller.id)));
};
