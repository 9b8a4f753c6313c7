import { cents } from './money';
import type { PersonPricing, PlanOptions, PricedPlan, PriceItem } from './pricing';

type Reply = readonly PersonPricing<PricedPlan>[];

/** The entry of the first person who has to pay. */
export const payerIn = (reply: Reply) => reply.find(({ pricing }) => pricing[0]?.price);

export const GetPricing = {
  /** The plans of the first person who has to pay for them. */
  execute: (reply: Reply): PricedPlan[] => payerIn(reply)?.pricing ?? [],
};

export const GetNamesOfOptionalCoverages = {
  execute: (options: PlanOptions) =>
    Object.keys(options).filter((name) => typeof options[name] === 'boolean'),
};

export const GetCoverages = {
  /** The plans without anything optional, the smallest amount first. Plans without options stay as they are. */
  execute: <Plan extends PriceItem>(plans: readonly Plan[]) =>
    plans
      .filter(({ options = {} }) => !Object.values(options).includes(true))
      .sort(
        (one, other) =>
          (one.options?.contents_coverage ?? 0) - (other.options?.contents_coverage ?? 0),
      ),
};

export const priceWithTax = ({ price, tax = 0 }: PricedPlan) => cents(price + tax);

/** Leaves only the plans that can be sold. Undefined if there is nothing left to buy. */
export const onlyPlans = (reply: Reply, canBeSold: (plan: PricedPlan) => unknown) => {
  const prices = reply.map((entry) => ({
    allPlans: entry.pricing,
    ...entry,
    pricing: entry.pricing.filter(canBeSold),
  }));
  return GetCoverages.execute(GetPricing.execute(prices)).length > 0 ? prices : undefined;
};
