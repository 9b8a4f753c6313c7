/** Pandemic cover: who is asked what, how the answers are sent, and what each traveller pays. */
import { isUnderSixty } from '@/domain/ages';
import type { PolicyTraveller } from '@/domain/people';
import { pandemicCodes } from '@/domain/planLines/productCodes';
import { answerBlock } from '@/domain/quoteBodies/persons';

/** What the insurer of each country calls its questionnaires. */
const friendlyIds = {
  CA: { smoking: 'smoking', health: 'health_2' },
  US: { smoking: 'smoking_us', health: 'health_us_2' },
};

/** The health questions are asked once somebody is 60. Today's age counts, not that on the first day of cover. */
export const asksPandemicHealth = (travellers: readonly PolicyTraveller[]) =>
  travellers.some(({ birthday }) => !isUnderSixty(birthday));

/** Adds a health answer at the end. Answering again after going back doesn't list it twice. */
export const withHealthAnswer = (answers: readonly string[], code: string) => [
  ...answers.filter((earlier) => earlier !== code),
  code,
];

type PandemicAnswers = {
  country: keyof typeof friendlyIds;
  travellers: readonly PolicyTraveller[];
  smoking: { code?: string; answer: string };
  health: { code?: string; answers: string[] };
  /** Quotes name the language of the questions; pricing requests don't. */
  language?: string;
};

/** The `questionnaires` of a pricing or quote request. */
export const pandemicQuestionnaires = (given: PandemicAnswers) => {
  const { country, travellers, smoking, health, language } = given;
  const blockOf = (name: 'smoking' | 'health', code = '', answers: string[]) =>
    answerBlock(code, answers, { friendly_id: friendlyIds[country][name], language });
  return [
    blockOf('smoking', smoking.code, [smoking.answer]),
    ...(asksPandemicHealth(travellers) ? [blockOf('health', health.code, health.answers)] : []),
  ];
};

/** What a traveller pays: 0 for somebody whom the family's price includes. */
export const pandemicPrice = ({ pricing = [] }: PolicyTraveller) =>
  pricing.find(({ code = '' }) => pandemicCodes.includes(code))?.price ?? 0;
