import type { MhqAnswers, TravellerInfo } from '@/domain/questionnaires';
import { RestApi } from '@/services/restApi';
import { getCurrentLocaleAbbr } from '@/state/translation';

const { questionnaire } = RestApi;

type Person = Pick<TravellerInfo, 'id' | 'isTraveller'>;

/** One person's medical answers on the server. The holder's and a family member's have different paths. */
export const MedicalAnswers = {
  load: ({ id, isTraveller }: Person) =>
    isTraveller ? questionnaire.getAllTravelAnswers(id) : questionnaire.getAllUserAnswers(),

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
