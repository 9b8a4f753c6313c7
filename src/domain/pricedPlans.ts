import { cents } from './money';
import type { PersonPricing, PlanOptions, PricedPlan } from './pricing';

export const GetPricing = {
  /** The plans of the first person who has to pay for them. */
  execute: (reply: readonly PersonPricing<PricedPlan>[]): PricedPlan[] =>
    reply.find(({ pricing }) => pricing[0]?.price)?.pricing ?? [],
};

export const GetNamesOfOptionalCoverages = {
  execute: (options: PlanOptions) =>
    Object.keys(options).filter((name) => typeof options[name] === 'boolean'),
};

export const GetCoverages = {
  /** The plans without anything optional, the smallest amount first. Plans without options stay as they are. */
  execute: (plans: PricedPlan[]) => {
    if (!plans.some(({ options }) => options)) return plans;
    const names = plans.flatMap(({ options = {} }) => GetNamesOfOptionalCoverages.execute(options));
    return plans
      .filter(({ options }) => options && names.every((name) => options[name] === false))
      .sort(
        (one, other) =>
          (one.options?.contents_coverage ?? 0) - (other.options?.contents_coverage ?? 0),
      );
  },
};

export const priceWithTax = ({ price, tax = 0 }: PricedPlan) => cents(price + tax);

/** Whether anything in a reply can be bought. */
export const hasCoverages = (reply: readonly PersonPricing<PricedPlan>[]) =>
  GetCoverages.execute(GetPricing.execute(reply)).length > 0;
