import { isAxiosError } from 'axios';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';
import { answerBlock } from '@/domain/quoteBodies/persons';
import { QuestionnaireService } from '@/services/api/questionnaireService';
import { isRefusal } from '@/services/http/refusal';
import { quoteIntoCart } from '@/services/quotes/quoteIntoCart';
import { RestApi } from '@/services/restApi';
import {
  keepLifeLines,
  keepLifePolicy,
  selectInsuredAnswers,
  selectInsuredPerson,
  selectLifeQuoteId,
} from '@/state/rules/lifePurchase';
import { generateCALifePolicies } from '@/state/rules/planLines';
import {
  updateReplacementPolicyQuestion,
  updateTermLifeQuestions,
} from '@/state/slices/questionnaire';
import { store } from '@/state/store';

// Each step returns whether the flow may go on. After false a toast has said why not.

export const loadTermQuestions = async () => {
  const questionnaire = await RestApi.life.getTermLifeQuestions();
  if (questionnaire) store.dispatch(updateTermLifeQuestions(questionnaire));
  return Boolean(questionnaire);
};

export const loadReplacementQuestion = async () => {
  const questionnaire = await RestApi.life.getReplacementPolicyQuestion();
  if (questionnaire) store.dispatch(updateReplacementPolicyQuestion(questionnaire));
  return Boolean(questionnaire);
};

/** Quotes the chosen term and amount with the health answers, and makes that quote the only one in the cart. */
export const quoteTermLife = async (item: PricedPlan) => {
  const state = store.getState();
  const insurer = selectInsuredPerson(state);
  if (!insurer) return false;
  const prices = [{ personId: insurer.id, pricing: [item] }];
  const [priced] = await generateCALifePolicies([insurer], prices);
  // The accident offer needs the lines that were priced earlier.
  const others = insurer.pricing?.filter(({ code }) => code !== 'TEACHERS_LIFE') ?? [];
  keepLifeLines([{ ...insurer, pricing: [...(priced?.pricing ?? []), ...others] }]);

  const questionnaire = answerBlock('TEACHERS-HEALTH-1', selectInsuredAnswers(state), {
    provider: 'TEACHERS_LIFE',
    version: 1,
  });
  const input = {
    insurer,
    planCode: item.planCode,
    coverage: insuredAmount(item) ?? 0,
    questionnaire,
  };
  const quoteId = selectLifeQuoteId(state);
  return Boolean(
    await quoteIntoCart('canadianTermLife', input, quoteId, keepLifePolicy, { sendsEvent: false }),
  );
};

/**
 * Records on the term policy whether it replaces another. An answer that the server refuses holds nobody back; after any other
 * failure this rejects, since trying again may work.
 */
export const sendReplacementAnswer = async (answers: string[]) => {
  const state = store.getState();
  const policyId = selectLifeQuoteId(state);
  if (!policyId) return true;
  await QuestionnaireService.updateQuestionnaire(policyId, [
    {
      code: 'TEACHERS-REPLACEMENT-1',
      language: 'en',
      version: 1,
      answers,
      traveller_id: selectInsuredPerson(state)?.id,
      meta: { policies: [policyId] },
    },
  ]).catch((error: unknown) => {
    if (!isAxiosError(error) || !isRefusal(error.response?.status)) throw error;
  });
  return true;
};
