import { API } from '@/services/http/endpoints';
import { checked, HttpClient } from '@/services/http/httpClient';
import { readQuestionnaire } from '@/services/http/replies';
import type {
  PolicyQuestionnaireAnswers,
  QuestionnaireRequestSource,
} from '@/domain/questionnaires';

const retreiveByProviderIdAndProductGroupId = (providerId: string, productGroupId: string) =>
  checked(HttpClient.get(API.GET_QUESTIONNAIRE(providerId, productGroupId)), readQuestionnaire);

export const QuestionnaireService = {
  retreiveByProviderIdAndProductGroupId,
  /** Keeps for whom and which policy it asks: the answers go there. */
  retreive: async (requestSource: QuestionnaireRequestSource) => ({
    ...(await retreiveByProviderIdAndProductGroupId(
      requestSource.provider_friendly_id,
      requestSource.questionnaire_friendly_id,
    )),
    requestSource,
  }),
  updateQuestionnaire: (policyId: number, questionnaires: PolicyQuestionnaireAnswers[]) =>
    HttpClient.post(API.ADD_POLICY_ANSWERS(policyId), { questionnaires }),
};
