import { retriveQuestionnaire } from '@/domain/answers';
import type { USQuestionnaire } from '@/domain/life/usApplication';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { updateLifeQuestionanaries } from '@/state/slices/questionnaire';
import { store } from '@/state/store';

/** Each questionnaire's request, and the first question that a page asks of it. */
const sources = {
  health1: { call: 'getUSLifeInsuranceQuestionsHealth1', first: 'OCCIDENTAL-HEALTH-1-Q1' },
  info: { call: 'getUSLifeInsuranceQuestionsInfo', first: 'OCCIDENTAL-INFO-OCCUPATION' },
  health2: { call: 'getUSLifeInsuranceQuestionsHealth2', first: 'OCCIDENTAL-HEALTH-2-Q1' },
  signature1: { call: 'getUSLifeInsuranceQuestionsSignature1', first: 'OCCIDENTAL-SIGNATURE-1-Q1' },
  usADDreplacement: { call: 'getUSADDQuestionarieReplacement', first: 'AIG-USA-INFO-REPLACEMENT' },
} as const satisfies Record<USQuestionnaire, { call: keyof typeof RestApi.life; first: string }>;

const stored = () => store.getState().questionnaire.life.questionnaires;
const isStored = (key: USQuestionnaire) =>
  Boolean(retriveQuestionnaire(stored(), key, sources[key].first));

/**
 * Loads questionnaires at the same time and stores those that came beside the others. Returns whether all the `needed`
 * ones came; after false a toast has said why not.
 */
export const loadUSQuestionnaires = async (
  needed: readonly USQuestionnaire[],
  optional: readonly USQuestionnaire[] = [],
) => {
  const replies = await Promise.all(
    [...needed, ...optional].map(async (key) => {
      const questionnaire = await RestApi.life[sources[key].call]();
      return questionnaire ? [[key, questionnaire] as const] : [];
    }),
  );
  const loaded = Object.fromEntries(replies.flat());
  store.dispatch(updateLifeQuestionanaries({ ...stored(), ...loaded }));
  if (!needed.every((key) => key in loaded)) return false;
  const isComplete = needed.every(isStored);
  if (!isComplete) showFailure();
  return isComplete;
};

/** The same for one questionnaire, unless it is stored already. */
export const ensureUSQuestionnaire = async (key: USQuestionnaire) =>
  isStored(key) || loadUSQuestionnaires([key]);
