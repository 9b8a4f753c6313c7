import { loadMedicalQuestions } from './tripQuestions';
import { parseMhqAnswers } from '@/domain/answers';
import type { MhqAnswers, TravellerInfo } from '@/domain/questionnaires';
import { RestApi } from '@/services/restApi';
import { store } from '@/state/store';
import { getCurrentLocaleAbbr } from '@/state/translation';

const { questionnaire } = RestApi;

type Person = Pick<TravellerInfo, 'id' | 'isTraveller'>;

/** One person's medical answers on the server. The holder's and a family member's have different paths. */
export const MedicalAnswers = {
  /** Resolves with the saved answers under their questions, or with nothing if they can't be loaded. */
  load: async ({ id, isTraveller }: Person) => {
    const questions = () => store.getState().questionnaire.travel.healthQuestions;
    // The request that was sent with the travellers may have failed.
    if (!questions().length) await loadMedicalQuestions();
    const saved = await (isTraveller
      ? questionnaire.getAllTravelAnswers(id)
      : questionnaire.getAllUserAnswers());
    return saved && parseMhqAnswers(questions(), saved, getCurrentLocaleAbbr());
  },

  /** Resolves with whether the server saved them. */
  send: ({ id, isTraveller }: Person, answers: MhqAnswers) =>
    isTraveller
      ? questionnaire.addAllTravellerAnswers(id, answers, getCurrentLocaleAbbr())
      : questionnaire.addAllUserAnswers(answers, getCurrentLocaleAbbr()),

  /** Declares that the saved answers still hold. Resolves with whether the server recorded that. */
  confirm: ({ id, isTraveller }: Person) =>
    isTraveller
      ? questionnaire.confirmAllTravellerAnswers(id)
      : questionnaire.confirmAllUserAnswers(),
};
