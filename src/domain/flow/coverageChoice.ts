import { cents } from '@/domain/money';
import type { PriceItem } from '@/domain/pricing';
import type { ComponentDescriptor } from '@/domain/providers';

/** The amount that a plan covers. */
export const amountOf = ({ options, coverageLimits = [] }: PriceItem) =>
  options?.contents_coverage || (coverageLimits.length === 1 && coverageLimits[0]?.limit) || 0;

/** What a plan costs with its tax; 0 without a plan or a price. */
export const totalOf = (plan?: PriceItem) =>
  plan?.price ? cents(plan.price + (plan.tax ?? 0)) : 0;

/**
 * The ticked plan, always one of the current `plans`: the customer's answer, the plan of the same amount if the answer is
 * from earlier prices, or else the recommended one.
 */
export const chosenPlanOf = (
  plans: readonly PriceItem[],
  answer: PriceItem | null | undefined,
  recommendedIndex = 0,
) => {
  const amount = answer && amountOf(answer);
  return (
    plans.find((plan) => plan === answer) ??
    (amount ? plans.find((plan) => amountOf(plan) === amount) : undefined) ??
    plans[recommendedIndex]
  );
};

/** The position of the plan that a page's coverage choice recommends, also if the choice is inside a tab. */
export const recommendedIndexIn = (
  components: readonly ComponentDescriptor[] = [],
): number | undefined =>
  components
    .map((component) => {
      if (component.type === 'coverageSelectionWithRadio') {
        return component.recommendedCoverage?.coverageIndex;
      }
      if (component.type !== 'tabs') return undefined;
      return (
        recommendedIndexIn(component.leftTabContent?.components) ??
        recommendedIndexIn(component.rightTabContent?.components)
      );
    })
    .find((index) => index !== undefined);
