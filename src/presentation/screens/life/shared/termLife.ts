import type { PriceItem } from '@/domain/pricing';
import { isLifeOnly } from '@/domain/life/termEstimate';

export type Country = 'CA' | 'US';

export type TermPopupProps = { country: Country; onClose: () => void };

/** What differs between the two countries wherever an amount and a term are chosen. */
export const termLife = {
  CA: {
    /** The start of the screens' text keys. */
    texts: 'ca:termlife_insurance',
    firstPlan: 'TERM_LIFE_CA_10',
    isOffered: (_item: PriceItem) => true,
  },
  US: {
    texts: 'termlife_insurance',
    firstPlan: 'TERM_LIFE_US_10',
    /** Bundles with critical illness cover are offered later. */
    isOffered: isLifeOnly,
  },
} as const;
