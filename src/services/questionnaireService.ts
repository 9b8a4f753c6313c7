/*
 * Fetches a provider's questionnaire and posts a policy's answers; the request source travels with
 * the fetched questionnaire, so the caller still has it when answering.
 */
import { HttpClient } from './httpClient';
import { path } from './path';
import type {
  PolicyQuestionnaireAnswers,
  ProviderQuestionnaire,
  QuestionnaireRequestSource,
} from '@/domain/questionnaires';

const retreiveByProviderIdAndProductGroupId = (providerId: string, productGroupId: string) =>
  HttpClient.get<ProviderQuestionnaire>(
    path`/provider/questionnaire/${providerId}/${productGroupId}`,
  );

/**
 * `retreive` passes the questionnaire's friendly id as the product group, and its `requestSource`
 * replaces a field of that name in the reply.
 */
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
    HttpClient.post(path`/policies/${policyId}/questionnaires`, { questionnaires }),
};
