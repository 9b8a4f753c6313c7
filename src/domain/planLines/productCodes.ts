import type { LifeFlowType } from '@/domain/flowTypes';

/** Term life has a code for each number of years. */
const canadianTermLife = [
  'TERM_LIFE_CA_10',
  'TERM_LIFE_CA_15',
  'TERM_LIFE_CA_20',
  'TERM_LIFE_CA_25',
];
const americanTermLife = ['TERM_LIFE_US_10', 'TERM_LIFE_US_20', 'TERM_LIFE_US_30'];

/** The insurers can add a number of years at any time. */
export const isTermLife = (planCode: string, country: 'CA' | 'US') =>
  planCode.startsWith(`TERM_LIFE_${country}_`);

export const pandemicCodeOf = (country: string) =>
  country === 'CA' ? 'MSHCA_PAN_1' : 'MSHUS_PAN_1';
export const pandemicCodes: readonly string[] = ['CA', 'US'].map(pandemicCodeOf);

const productCodes: Partial<Record<string, string | string[]>> = {
  'group-life-insurance': 'IA_LIFE',
  'cancer-insurance': 'IA_CANCER',
  'critical-illness-insurance': 'IA_CI',
  'accident-insurance': 'IA_ADD',
  'kids-insurance': 'MSHCA_KID_1',
  'income-protection-insurance': 'INCOME_PROTECTION_1',
  'hospital-cash-insurance': 'HOSPITAL_CASH_1',
  'accident-insurance-usa': 'AIG_US_ADD',
  'term-life-insurance': canadianTermLife,
  'life-insurance-usa': americanTermLife,
} satisfies Record<LifeFlowType, string | string[]>;

/** What a person must be eligible for to buy it: one code, or any of several. */
export const getProductCode = (flowType: string) => productCodes[flowType];
