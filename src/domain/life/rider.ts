import type { PricedPlan, ProductPlanLine } from '@/domain/pricing';

/**
 * The critical illness rider that a US term plan sells with this life amount, if any. It is `included` when both together
 * cost what life cover alone does.
 */
export const riderOffer = (items: readonly PricedPlan[] = [], amount?: number) => {
  let offer: { product: PricedPlan; category: 'CI'; limit: number } | undefined;
  let included = false;
  // The server lists an amount alone, and then with its riders.
  let lifePrice = 0;
  for (const product of items) {
    const limits = product.coverageLimits ?? [];
    let lifeAmount: number | undefined;
    for (const { category, limit } of limits) {
      if (category === 'LIFE') lifeAmount = limit;
      if (category === 'LIFE' && limits.length === 1) lifePrice = product.price;
      // A rider that doesn't say how much it insures can't be bought.
      if (category === 'CI' && limit && lifeAmount !== undefined && lifeAmount === amount) {
        offer = { product, category, limit };
        included ||= product.price === lifePrice;
      }
    }
  }
  return { offer, included };
};

export const riderCode = 'CI';

/** The answer to the last health question that rules the rider out. */
const rulesOutRider = 'q31a2';

/** What becomes of the rider once the beneficiaries are saved: a free one is added unasked, any other is offered. */
export const riderStep = (
  lines: readonly Pick<ProductPlanLine, 'code' | 'price'>[] = [],
  healthAnswers: readonly string[] = [],
) => {
  const rider = lines.find(({ code }) => code === riderCode);
  if (!rider || healthAnswers.includes(rulesOutRider)) return 'none';
  return rider.price === 0 ? 'add' : 'offer';
};
