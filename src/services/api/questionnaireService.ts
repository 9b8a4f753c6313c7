import { API } from '@/services/http/endpoints';
import { HttpClient, usable } from '@/services/http/httpClient';
import type {
  PolicyQuestionnaireAnswers,
  ProviderQuestionnaire,
  QuestionnaireRequestSource,
} from '@/domain/questionnaires';

/** Without its questions a purchase would go on as if they had been answered. */
const retreiveByProviderIdAndProductGroupId = (providerId: string, productGroupId: string) =>
  usable(
    HttpClient.get<ProviderQuestionnaire>(API.GET_QUESTIONNAIRE(providerId, productGroupId)),
    ({ questions }) => Array.isArray(questions),
  );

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
