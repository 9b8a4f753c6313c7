/** An amount insured by a priced plan. */
export type CoverageLimit = {
  /** As "LIFE", "CI", "TRIPINT" (interruption) or "TRIPCAN" (cancellation). */
  category?: string;
  limit: number;
  /** As "PM-CFAR-3" for cancel for any reason. */
  priceItemCode?: string;
};

/** The yes-or-no options are optional coverages. */
export type PlanOptions = {
  term?: number;
  deductible?: number;
  contents_coverage?: number;
  coinsurance?: number;
  [option: string]: number | boolean | undefined;
};

export type PriceItem = {
  planCode: string;
  price?: number;
  tax?: number;
  totalPreTax?: number;
  /** The deductible; the server spells it so. */
  deductable?: number;
  coverageLimits?: CoverageLimit[];
  options?: PlanOptions;
  modifiers?: { preExistingCondition?: number; deductible?: number; cancelForAnyReason?: number };
  multi_trip_days?: number;
};

/** A plan with the price that makes it one which can be bought. */
export type PricedPlan = PriceItem & { price: number };

/** What has no price can't be bought, nor what has no code. It isn't free: that is a price of 0. */
export const isPriced = (plan: PriceItem): plan is PricedPlan =>
  typeof plan.price === 'number' && Boolean(plan.planCode);

/** The amount that a plan insures. A second limit is critical illness cover that is sold with term life. */
export const insuredAmount = (plan?: PriceItem) => plan?.coverageLimits?.[0]?.limit;

/** One entry of a pricing reply. */
export type PersonPricing<Plan extends PriceItem = PriceItem> = {
  /** Text in Canadian travel replies; null is the account holder. */
  personId?: string | number | null;
  /** With cover for conditions the person already has, without, or "NA": plans that aren't medical. */
  prex?: boolean | 'NA';
  pricing: Plan[];
  /** Every plan that came, if some can't be bought and were left out of `pricing`. */
  allPlans?: PriceItem[];
};

/**
 * One priced plan of one person, as the purchase keeps it: totals add what is enabled, and quotes buy it. Travel lines
 * are found by their fixed English names.
 */
export type PlanLine = {
  name: string;
  displayText?: string;
  price: number | null;
  enabled: boolean;
  /** The server's id of the plan, once quoted. */
  id?: number;

  // Travel
  totalPreTax?: number | null;
  deductible?: number;
  deductibleName?: 'deductible-no-condition';
  /** With and for cancel for any reason; 0 when not priced. */
  priceWithCFAR?: number;
  cancelForAnyReason?: number;
  prex?: boolean;

  // Life, health, kids and pandemic
  code?: string;
  /** The server's code of a US term plan, whose `code` is the insurer. */
  planCode?: string;
  tax?: number;
  coverage?: number;
  term?: number | null;
};

/** A line of a life, health, kids or pandemic plan: these are found by code. */
export type ProductPlanLine = PlanLine & {
  code: string;
  price: number;
  tax: number;
  coverage: number;
};

/** Critical illness beside US term life. */
export type CriticalIllnessRider = {
  /** What both cost together. */
  product: PricedPlan;
  category: 'CI';
  limit: number;
};
