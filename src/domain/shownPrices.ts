import { cents } from './money';

/** No policy is sold for less. */
const MINIMUM_PRICE = 4;

/** A total as the price bar shows it. */
export const atLeastMinimum = (total: number) => Math.max(MINIMUM_PRICE, total);

/** A person's own price, or an equal share of the minimum when the whole purchase costs less than that. */
export const priceOrShare = (ownPrice: number, total: number, peopleCount: number) =>
  total >= MINIMUM_PRICE ? ownPrice : MINIMUM_PRICE / peopleCount;

/** Adds prices to the cent. A missing price counts as 0. */
export const sumPrices = (prices: readonly (number | null | undefined)[]) =>
  cents(prices.reduce<number>((sum, price) => sum + (price ?? 0), 0));
