import type { PersonPricing, PlanOptions, PriceItem } from './pricing';

export const GetPricing = {
  /** The plans of the first person who has to pay for them. */
  execute: (reply: PersonPricing[]): PriceItem[] =>
    reply.find(({ pricing }) => pricing[0]?.price)?.pricing ?? [],
};

export const GetNamesOfOptionalCoverages = {
  execute: (options: PlanOptions) =>
    Object.keys(options).filter((name) => typeof options[name] === 'boolean'),
};

export const GetCoverages = {
  /** The plans without anything optional, the smallest amount first. Plans without options stay as they are. */
  execute: (plans: PriceItem[]) =>
    plans[0]?.options
      ? plans
          .filter(({ options = {} }) => !Object.values(options).includes(true))
          .sort(
            (one, other) =>
              (one.options?.contents_coverage ?? 0) - (other.options?.contents_coverage ?? 0),
          )
      : plans,
};
