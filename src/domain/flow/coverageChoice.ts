import type { PricedPlan, PriceItem } from '@/domain/pricing';
import type { ComponentDescriptor } from '@/domain/providers';

/** The amount that a plan covers. */
export const amountOf = ({ options, coverageLimits = [] }: PricedPlan) =>
  options?.contents_coverage || (coverageLimits.length === 1 && coverageLimits[0]?.limit) || 0;

/** Configuration recommends a plan by its place among all that came. Undefined if that one can't be bought. */
export const recommendedPlanOf = (
  plans: readonly PricedPlan[],
  allPlans: readonly PriceItem[],
  coverageIndex = 0,
) => plans.find((plan) => plan === allPlans[coverageIndex]);

/**
 * The ticked plan, always one of the current `plans`: the customer's answer, the plan of the same amount if the answer is
 * from earlier prices, the recommended one or else the first.
 */
export const chosenPlanOf = (
  plans: readonly PricedPlan[],
  answer: PricedPlan | null | undefined,
  recommended: PricedPlan | undefined,
) => {
  const amount = answer && amountOf(answer);
  return (
    plans.find((plan) => plan === answer) ??
    (amount ? plans.find((plan) => amountOf(plan) === amount) : undefined) ??
    recommended ??
    plans[0]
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
