/** What the travel insurers offer, in whole dollars. The types ask for a text for each amount. */
export const travelAmounts = {
  CA: {
    deductibles: [0, 300, 1000, 5000],
    /** Sums insured. */
    cancellationAmounts: [1000, 3000, 5000],
    interruptionAmounts: [10000, 25000],
  },
  US: { deductibles: [0, 250, 500, 1000] },
} as const;

export type Deductible<Country extends keyof typeof travelAmounts> =
  (typeof travelAmounts)[Country]['deductibles'][number];
