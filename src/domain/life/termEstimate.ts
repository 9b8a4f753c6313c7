import { digitsOf } from '@/domain/phoneNumbers';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';

/** The prices of term life by plan code. */
export type TermEstimate = Partial<Record<string, PricedPlan[]>>;

/** Leaves out bundles with critical illness cover, and terms that are sold in no other way. */
export const withoutBundles = (estimate: TermEstimate): TermEstimate =>
  Object.fromEntries(
    Object.entries(estimate).flatMap(([plan, items = []]) => {
      const alone = items.filter(({ coverageLimits }) => coverageLimits?.length === 1);
      return alone.length ? [[plan, alone]] : [];
    }),
  );

/** What is selected among a term's items: the one with the amount chosen before, or else the first. */
export const itemForAmount = (items: readonly PricedPlan[] = [], amount?: number) =>
  items.find((item) => insuredAmount(item) === amount) ?? items[0];

/** "20" for "TERM_LIFE_US_20". */
export const yearsOf = (planCode: string) => planCode.slice(planCode.lastIndexOf('_') + 1);

/** An amount of the needs calculator while it is typed: everything that numbers are written with. */
export const amountTyped = (text: string) => text.replace(/[^\d\s.,]/g, '').trimStart();

/** A typed amount without its cents: 1200 for "1,200.50". */
export const wholeDollars = (typed: string) =>
  Number(digitsOf(typed.trimEnd().replace(/[.,]\d{0,2}$/, '')));

/** The codes of the priced plans, the one with the fewest years first. */
export const plansByLength = (estimate: TermEstimate) =>
  Object.keys(estimate).sort((one, other) => Number(yearsOf(one)) - Number(yearsOf(other)));

/** The highest amount of life cover in the shortest term; 0 without prices. */
export const highestAmount = (estimate: TermEstimate) => {
  const [shortest = ''] = plansByLength(estimate);
  return Math.max(0, ...(estimate[shortest] ?? []).map((item) => insuredAmount(item) ?? 0));
};

/** The item of each plan that sells this amount, in the reverse of the estimate's order: longest term first. */
export const termsForAmount = (estimate: TermEstimate, amount?: number) =>
  Object.values(estimate)
    .reverse()
    .flatMap((items) => items?.find((item) => insuredAmount(item) === amount) ?? []);
