/** The keys of Canadian travel lines. They are English in every language, and have no thousands separator. */
export const TravelPlanLineNames = {
  medical: 'Emergency Medical Insurance',
  /** Cover for unstable conditions at the base deductible. The names for each deductible start with it. */
  condition: 'Pre-existing Condition',
  conditionAt: (deductible: number) => `Pre-existing Condition - ${deductible}`,
  deductible: (kind: 'With' | 'No', amount: number) => `Deductible ${kind} Condition ($${amount})`,
  baggage: 'Baggage',
  cancellation: 'Trip Cancellation',
  interruption: 'Trip Interruption',
  /** Cancellation or interruption with its sum insured. */
  insuring: (cover: string, amount: number) => `${cover} ($${amount})`,
} as const;

/** The Canadian travel insurer's plans. */
export const TravelPlanCodes = {
  medical: { withoutUSA: 'PL-SMED-4', withUSA: 'PL-SMED-3', year: 'PL-MMED-3' },
  /** Prices for a year of trips come under either code. */
  pricedYear: ['PL-MMED-18', 'PL-MMED-3'],
  baggage: { single: 'PL-SBAG-1' },
  cancellation: { single: 'PL-STCAN-1', multi: 'PL-MTCAN-1' },
  interruption: { single: 'PL-STI-1', multi: 'PL-MTI-1' },
};
