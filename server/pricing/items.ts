import { cents } from '../../src/domain/money';
import type { CoverageLimit, PersonPricing, PriceItem } from '../../src/domain/pricing';
import type { Asked, Insured } from './people';

/** What a product costs these people, in the form in which it is sent. */
export type Prices = (people: Insured[], asked: Asked, country: string) => PersonPricing[];

/** Amounts for people under an age. */
export type ByAge = [under: number, amount: number][];
export const forAge = ({ age }: Insured, table: ByAge) =>
  table.find(([under]) => age < under)?.[1] ?? 0;

/** Tax on premiums, where customers pay it. */
const taxes: Record<string, number> = {
  ON: 0.08,
  QC: 0.09,
  MB: 0.07,
  SK: 0.06,
  FL: 0.01,
  KY: 0.018,
};
export const taxOn = (price: number, { province }: Insured) =>
  cents(price * (taxes[province] ?? 0));

export const item = (
  planCode: string,
  person: Insured,
  amount: number,
  coverageLimits: CoverageLimit[],
  more?: Partial<PriceItem>,
) => {
  const price = cents(amount);
  return {
    planCode,
    price,
    tax: taxOn(price, person),
    totalPreTax: price,
    coverageLimits,
    ...more,
  };
};
