import type { PolicyTraveller } from '@/domain/people';
import type { PersonPricing, PriceItem } from '@/domain/pricing';

/** What each deductible changes about a premium, and what cover for unstable conditions adds at it. */
const deductibles = [
  { deductable: 0, change: 20.5, condition: 14 },
  { deductable: 300, change: 0, condition: 12 },
  { deductable: 1000, change: -5.1, condition: 9 },
  { deductable: 5000, change: -10, condition: 6 },
];

export const medicalItems = (premium: number, prex: boolean, more?: Partial<PriceItem>) =>
  deductibles.map(({ deductable, change, condition }): PriceItem => ({
    planCode: 'PL-SMED-4',
    deductable,
    price: premium + change + (prex ? condition : 0),
    totalPreTax: premium + change + (prex ? condition : 0),
    modifiers: { deductible: change, preExistingCondition: prex ? condition : 0 },
    ...more,
  }));

export const replyFor = (
  { id }: PolicyTraveller,
  medical: (prex: boolean) => PriceItem[],
  extras: PriceItem[],
): PersonPricing[] => [
  { personId: String(id), prex: false, pricing: medical(false) },
  { personId: String(id), prex: true, pricing: medical(true) },
  { personId: String(id), prex: 'NA', pricing: extras },
];
