import type { TranslationKey } from '@/config/texts';
import type { DocumentSource } from '@/domain/policyDocuments';
import type { CrossSellKind } from '@/domain/travel/crossSells';
import type { IconName } from '@/presentation/assets/icons';
import { getAIGolicyPdfSource, getLifePolicyPdfSource } from '@/state/rules/policyDocuments';

type OfferContent = {
  /** Whom to ask who is eligible. */
  provider: string;
  productGroup: string;
  icon: IconName;
  title: TranslationKey;
  text: TranslationKey;
  hasBenefitsTable: boolean;
  /** Underlined words in them open the wording. */
  notes: TranslationKey[];
  wording: (province: string) => DocumentSource | undefined;
};

export const offerContents: Record<CrossSellKind, OfferContent> = {
  CROSS_SELL_IA_ADD: {
    provider: 'IA',
    productGroup: 'add',
    icon: 'rehabilitationbenefit',
    title: 'add_cross_sell:p:title',
    text: 'add_cross_sell:p:text',
    hasBenefitsTable: true,
    notes: ['add_upsell:p:note'],
    wording: () => getLifePolicyPdfSource(),
  },
  CROSS_SELL_AIG_CANADA_HOSPITAL_CASH: {
    provider: 'AIG_CANADA',
    productGroup: 'hospital_cash',
    icon: 'hospitalCashUpSell',
    title: 'ca:hospitalcash_insurance:introduction:p:title',
    text: 'hospitalcash_cross_sell:p:text',
    hasBenefitsTable: false,
    notes: ['hospcash_ref_notes:p:text', 'ca:hospitalcash_insurance:coverage:p:notes'],
    wording: (province) => getAIGolicyPdfSource('HOSPITAL_CASH_1', province, 'AIG_CANADA'),
  },
};
