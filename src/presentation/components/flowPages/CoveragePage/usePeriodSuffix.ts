import { useTexts } from '@/state/translation';

const periodTexts = { month: 'life_coverage:p:month', year: 'p:yr' } as const;

/** How often a price is charged. A price without a period is charged once. */
export type PricePeriod = keyof typeof periodTexts;

/** What follows a recurring price, such as " / mo". Empty without a period. */
export const usePeriodSuffix = (period?: PricePeriod) => {
  const { strings } = useTexts();
  return period ? ` / ${strings(periodTexts[period])}` : '';
};
