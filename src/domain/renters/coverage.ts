import { cents } from '@/domain/money';
import { GetCoverages, GetNamesOfOptionalCoverages, priceWithTax } from '@/domain/pricedPlans';
import type { PricedPlan, PriceItem } from '@/domain/pricing';

/** The plan that prices the chosen contents amount with one optional coverage, beside the chosen plan's own price. */
export type OptionalCoverage = Omit<PricedPlan, 'coverageLimits'> & {
  coverageOptinalName: string;
  coveragePrice: number;
  coverageTax?: number;
};

/** All priced plans, and the chosen base plan with its optional coverages switched on or off. */
type Choice = { pricing: readonly PricedPlan[]; coverage: PricedPlan };

export const contentsOf = ({ options }: PriceItem) => options?.contents_coverage;

export const hasOption = ({ options }: PriceItem, name: string) => options?.[name] === true;

export const GetOptionalCoverages = {
  /** The optional coverages that have a price for the chosen contents amount. */
  execute: ({ pricing, coverage }: Choice): OptionalCoverage[] => {
    const plans = pricing.filter((plan) => contentsOf(plan) === contentsOf(coverage));
    const namesIn = (some: readonly PriceItem[]) => [
      ...new Set(some.flatMap(({ options = {} }) => GetNamesOfOptionalCoverages.execute(options))),
    ];
    const names = namesIn(plans);
    // The plan without any usually lists what can be added to it.
    const listed = namesIn(GetCoverages.execute(plans));
    return (listed.length > 0 ? listed : names).flatMap((name) => {
      const match = plans.findLast((plan) =>
        names.every((other) => hasOption(plan, other) === (other === name)),
      );
      if (!match?.planCode || !match.price) return [];
      const { coverageLimits, ...plan } = match;
      return {
        ...plan,
        coverageOptinalName: name,
        coveragePrice: coverage.price,
        coverageTax: coverage.tax,
      };
    });
  },
};

/** What an optional coverage adds each month, before tax. */
export const extraPriceOf = ({ price, coveragePrice }: OptionalCoverage) =>
  cents(price - coveragePrice);

/** Switches an optional coverage. The plan's code, price and tax stay those of the base plan. */
export const withOption = (coverage: PricedPlan, name: string, isOn: boolean): PricedPlan => ({
  ...coverage,
  options: { ...coverage.options, [name]: isOn },
});

/** The base plan with tax, plus the optional coverages that are on. Tax on those shows first in the quote summary. */
export const monthlyTotalOf = ({ pricing, coverage }: Choice) =>
  cents(
    GetOptionalCoverages.execute({ pricing, coverage })
      .filter((optional) => hasOption(coverage, optional.coverageOptinalName))
      .reduce((sum, optional) => sum + extraPriceOf(optional), priceWithTax(coverage)),
  );
