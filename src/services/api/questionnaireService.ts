import { API } from '@/services/http/endpoints';
import { checked, HttpClient } from '@/services/http/httpClient';
import { readQuestionnaire } from '@/services/http/replies';
import { isRecord } from '@/domain/records';
import type {
  PolicyQuestionnaireAnswers,
  QuestionnaireRequestSource,
} from '@/domain/questionnaires';

const retreiveByProviderIdAndProductGroupId = (
  providerId: string,
  productGroupId: string,
  read = readQuestionnaire,
) => checked(HttpClient.get(API.GET_QUESTIONNAIRE(providerId, productGroupId)), read);

/** Before a purchase, a questionnaire without questions only has to be confirmed. An empty reply isn't one. */
const readStep = (body: unknown) =>
  readQuestionnaire(
    isRecord(body) && body.code ? { ...body, questions: body.questions ?? [] } : body,
  );

export const QuestionnaireService = {
  retreiveByProviderIdAndProductGroupId,
  /** Adds `requestSource` to the questionnaire: it names the policy and the person that the answers are sent for. */
  retreive: async (requestSource: QuestionnaireRequestSource) => ({
    ...(await retreiveByProviderIdAndProductGroupId(
      requestSource.provider_friendly_id,
      requestSource.questionnaire_friendly_id,
      readStep,
    )),
    requestSource,
  }),
  updateQuestionnaire: (policyId: number, questionnaires: PolicyQuestionnaireAnswers[]) =>
    HttpClient.post(API.ADD_POLICY_ANSWERS(policyId), { questionnaires }),
};
