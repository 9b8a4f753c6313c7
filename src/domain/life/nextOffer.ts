/** What the group insurer offers beside a cover: the screen, and the product that the person must be eligible for. */
export const offeredPlans = {
  LifeUpsell: 'IA_LIFE',
  CIUpsell: 'IA_CI',
  ADDUpsell: 'IA_ADD',
} as const;

export type OfferRoute = keyof typeof offeredPlans;

/** The offers of each Canadian flow, in the order they are made. */
const offersByFlow: Partial<Record<string, readonly OfferRoute[]>> = {
  'group-life-insurance': ['CIUpsell', 'ADDUpsell'],
  'critical-illness-insurance': ['LifeUpsell', 'ADDUpsell'],
  'term-life-insurance': ['ADDUpsell'],
};

/** The flow's first offer that the person may buy, or the next one `after` an offer. Undefined: the quote summary follows. */
export const nextOffer = (
  flowType: string,
  eligibleProducts: readonly string[],
  after?: OfferRoute,
) => {
  const routes = offersByFlow[flowType] ?? [];
  return routes
    .slice(after ? routes.indexOf(after) + 1 : 0)
    .find((route) => eligibleProducts.includes(offeredPlans[route]));
};
