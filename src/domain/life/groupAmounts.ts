import { weeklyAmount } from './incomeProtection';
import { getProductCode } from '@/domain/planLines/productCodes';
import type { ProductPlanLine } from '@/domain/pricing';

/** What decides which amounts of group life a person is offered. */
export type GroupStanding = {
  /** False while a campaign waives the health questions. */
  areQuestionsRequired: boolean;
  /** Chose to answer them during a campaign. */
  isIgnoreCampaignPeriod: boolean;
  isHealthCheckPassed: boolean;
  isOver55: boolean;
};

export const highestLifeAmount = 100_000;
const underwrittenAmounts = [50_000, 75_000, highestLifeAmount];
export const criticalIllnessAmounts = [25_000, 50_000];
export const accidentAmounts = [50_000, 100_000, 150_000, 200_000, 250_000];
export const recommendedAccidentAmount = 200_000;
/** The one amount of accident cover that is offered with term life. */
export const termAccidentAmount = 100_000;
export const americanAccidentAmount = 200_000;

/** What everybody gets without a health check, of life and of critical illness cover. */
export const guaranteedAmount = (isOver55: boolean) => (isOver55 ? 25_000 : 50_000);

/** The amounts of the group life screen, and the one chosen at first. */
export const groupLifeAmounts = (standing: GroupStanding) => {
  const { areQuestionsRequired, isIgnoreCampaignPeriod, isHealthCheckPassed } = standing;
  if (areQuestionsRequired || (isIgnoreCampaignPeriod && isHealthCheckPassed)) {
    return { amounts: underwrittenAmounts, initial: highestLifeAmount };
  }
  const initial = guaranteedAmount(standing.isOver55);
  return { amounts: isIgnoreCampaignPeriod ? [initial] : [initial, highestLifeAmount], initial };
};

/** The amounts of group life that are offered beside critical illness cover. */
export const lifeOfferAmounts = ({ areQuestionsRequired, isOver55 }: GroupStanding) =>
  areQuestionsRequired ? underwrittenAmounts : [guaranteedAmount(isOver55)];

/** The priced lines of a plan for these amounts (by default all), in the order of `lines`. An amount without a price is left out. */
export const linesOfAmounts = (
  lines: readonly ProductPlanLine[] = [],
  code: string,
  amounts?: readonly number[],
) => lines.filter((line) => line.code === code && (amounts?.includes(line.coverage) ?? true));

/** The amounts that a flow's coverage page sells. Undefined: every amount that has a price. */
const amountsSoldIn = (flowType: string, isOver55: boolean): readonly number[] | undefined => {
  if (flowType === 'critical-illness-insurance') return [guaranteedAmount(isOver55)];
  if (flowType === 'accident-insurance') return accidentAmounts;
  if (flowType === 'accident-insurance-usa') return [americanAccidentAmount];
  return flowType === 'income-protection-insurance' ? [weeklyAmount] : undefined;
};

/** Whether a flow's coverage page has something to sell to a person with these priced lines. */
export const canBuyIn = (
  flowType: string,
  isOver55: boolean,
  lines: readonly ProductPlanLine[] = [],
) => {
  const amounts = amountsSoldIn(flowType, isOver55);
  return [getProductCode(flowType) ?? []]
    .flat()
    .some((code) => linesOfAmounts(lines, code, amounts).length > 0);
};

/**
 * What is chosen at first among priced amounts, the largest first: `wanted`, or without a price for it the next lower one,
 * or else the lowest. Null if there are none.
 */
export const initialAmount = (rows: readonly { id: number }[], wanted: number) =>
  (rows.find(({ id }) => id <= wanted) ?? rows.at(-1))?.id ?? null;
