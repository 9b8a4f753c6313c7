import { checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readQuestionnaire, readQuote, readRecord } from '@/services/http/replies';
import { americanTermLifeQuote, type AmericanTermLifeQuoteInput } from '@/domain/quoteBodies/life';
import { answerBlock } from '@/domain/quoteBodies/persons';
import type { ProductSettings } from '@/domain/serverSettings';

const questions = (url: string) => () => checkedQuery(readQuestionnaire, url);
const settings = (url: string) => () => checkedQuery(readRecord<ProductSettings>, url);

export const LifeApi = {
  getLifeEligibilityQuestions: questions(API.GET_ELIGIBILITY_QUESTIONS),
  updateCanadaLifeWithEligilibityQuote: (given: { insuredPersonId: number; answer: string }) =>
    command(API.UPDATE_LIFE_QUOTE_WITH_ELIGIBILITY(given.insuredPersonId), 'PUT', {
      questionnaires: [answerBlock('IAEL', [given.answer], { provider: 'IA', version: '1' })],
    }),
  getTermEligibilityQuestion: questions(API.GET_TERM_ELIGIBILITY_QUESTION),
  getSettingsProductsOccidentalLife: settings(API.GET_SETTINGS_PRODUCTS_OCCIDENTAL_LIFE),
  updateUSTermLifeQuoteUpSell: (input: AmericanTermLifeQuoteInput) =>
    checkedQuery(
      readQuote,
      API.UPDATE_US_TERM_LIFE_QUOTE_UPSELL,
      'POST',
      americanTermLifeQuote(input),
    ),
  getSettingsProductsADDUsa: settings(API.GET_SETTINGS_PRODUCTS_ADD),
};
