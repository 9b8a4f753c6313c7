import { hasEveryQuestion, type USQuestionnaire } from '@/domain/life/usQuestionnaires';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { updateLifeQuestionanaries } from '@/state/slices/questionnaire';
import { store } from '@/state/store';
import { strings } from '@/state/translation';

const requests = {
  health1: 'getUSLifeInsuranceQuestionsHealth1',
  info: 'getUSLifeInsuranceQuestionsInfo',
  health2: 'getUSLifeInsuranceQuestionsHealth2',
  signature1: 'getUSLifeInsuranceQuestionsSignature1',
  usADDreplacement: 'getUSADDQuestionarieReplacement',
} as const satisfies Record<USQuestionnaire, keyof typeof RestApi.life>;

const stored = () => store.getState().questionnaire.life.questionnaires;
const isStored = (key: USQuestionnaire) => hasEveryQuestion(key, stored()[key]);

/**
 * Loads questionnaires at the same time and stores those that came beside the others. Returns whether all the `needed`
 * ones came, with all their questions; after false a toast has said why not.
 */
export const loadUSQuestionnaires = async (
  needed: readonly USQuestionnaire[],
  optional: readonly USQuestionnaire[] = [],
) => {
  const replies = await Promise.all(
    [...needed, ...optional].map(async (key) => {
      const questionnaire = await RestApi.life[requests[key]]();
      return questionnaire ? [[key, questionnaire] as const] : [];
    }),
  );
  const loaded = Object.fromEntries(replies.flat());
  store.dispatch(updateLifeQuestionanaries({ ...stored(), ...loaded }));
  if (!needed.every((key) => key in loaded)) return false;
  const isComplete = needed.every(isStored);
  if (!isComplete) showFailure(strings('error:p:questions_missing'));
  return isComplete;
};

/** The same for one questionnaire, unless it is stored already. */
export const ensureUSQuestionnaire = async (key: USQuestionnaire) =>
  isStored(key) || loadUSQuestionnaires([key]);
