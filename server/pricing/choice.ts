/*
 * Finds the price item behind a plan that a customer sends back. The price lists are narrowed to
 * the person, then to the answer about a medical condition, and the first item that fits the plan
 * is taken; without one the result is undefined.
 */
import type { PersonPricing, PriceItem } from '../../src/domain/pricing';
import type { InsuredPersonEntry, PlanChoice } from '../../src/domain/quotes';

const isChosen = ({ price_modifiers: modifiers = {}, options = {}, ...plan }: PlanChoice) => {
  // A choice that names no amount fits any amount.
  const amount = plan.sum_insured ?? plan.coverage ?? modifiers.coverage;
  return ({ planCode, deductable, coverageLimits = [], ...item }: PriceItem) => {
    const [main, ...riders] = coverageLimits;
    // The illness rider must agree even when absent: an item with one never fits a choice without.
    return (
      planCode === plan.plan_code &&
      (deductable ?? plan.deductable_buyout) === plan.deductable_buyout &&
      (amount === undefined || main?.limit === amount) &&
      riders.find(({ category }) => category === 'CI')?.limit === modifiers.ci_coverage &&
      !item.modifiers?.cancelForAnyReason === !plan.cancel_for_any_reason &&
      Object.entries(options).every(([name, value]) => item.options?.[name] === value)
    );
  };
};

/** What somebody was shown for the plan that they now choose. */
export const chosenItem = (
  pricing: PersonPricing[],
  { traveller_id }: InsuredPersonEntry,
  plan: PlanChoice,
) =>
  pricing
    .filter(({ personId }) => Number(personId ?? 0) === Number(traveller_id ?? 0))
    .filter(
      ({ prex }) => typeof prex !== 'boolean' || prex === (plan.pre_existing_condition ?? false),
    )
    .flatMap((entry) => entry.pricing)
    .find(isChosen(plan));
