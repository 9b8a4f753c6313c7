import { highestAmount, plansByLength, withoutBundles } from '@/domain/life/termEstimate';
import { useAppSelector } from '@/state/hooks';

export type Country = 'CA' | 'US';

export type TermPopupProps = { country: Country; onClose: () => void };

/** The start of each country's text keys, wherever an amount and a term are chosen. */
export const termTexts = { CA: 'ca:termlife_insurance', US: 'termlife_insurance' } as const;

/** The terms and amounts of life cover that have a price, for the pages on which the customer chooses among them. */
export const useEstimate = (country: Country) => {
  const priced = useAppSelector((state) => state.newPolicy.life.priceEstimate);
  // The US bundles are offered only once life cover is chosen.
  const estimate = country === 'US' ? withoutBundles(priced) : priced;
  const plans = plansByLength(estimate);
  const [shortest = ''] = plans;
  return {
    /** By plan code. */
    estimate,
    shortest,
    longest: plans.at(-1) ?? '',
    /** Of the shortest term, also where it is sold only in a bundle. */
    maxAmount: highestAmount(priced),
  };
};
