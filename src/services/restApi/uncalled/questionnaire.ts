import { checkedQuery, withoutToken } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readQuestionnaire } from '@/services/http/replies';
import { store } from '@/state/store';

const questions = (url: string) => checkedQuery(readQuestionnaire, url);

export const QuestionnaireApi = {
  /** The health questions of group life, for somebody who isn't signed in. */
  getQuestions: () =>
    checkedQuery(readQuestionnaire, API.GET_QUESTIONS, 'GET', undefined, withoutToken),
  getRenterQuestions: () => questions(API.GET_RENTER_QUESTIONS),
  getPetsQuestions: () => {
    const { pets } = store.getState().newPolicy.property;
    return questions(pets.length > 1 ? API.GET_MULTI_PET_QUESTION : API.GET_PETS_QUESTIONS);
  },
};
