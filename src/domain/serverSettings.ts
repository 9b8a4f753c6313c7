import type { LocalizedText } from './texts';

/** A document that depends on the plan. */
export type ProductDocument = { product: string; lang: LocalizedText };

/** Amounts that a travel insurer sells in some states. */
export type CoverageGroup = {
  states: string[];
  medical_coverage: string;
  /** Label and amount. */
  coverage_amounts: [string, string][];
};

export type ProviderSettings = {
  /** Provinces or states where the insurer sells. */
  regions_enabled?: string[];
  policy?: { coverages?: CoverageGroup[]; show_renewal_credit_days?: number };
  docs?: { policy_wording?: LocalizedText | ProductDocument[] } | ProductDocument[];
};

export type InsuranceLine = 'TRAVEL_INSURANCE' | 'LIFE_INSURANCE' | 'PROPERTY_INSURANCE';

/** Settings of each insurer, by line. Empty until loaded. */
export type GlobalSettings = {
  [Line in InsuranceLine]?: Partial<Record<string, ProviderSettings>>;
};

export type AppSettings = { app?: { support_hours?: string; [setting: string]: unknown } };

/** What one insurer sells and where, with its documents. Empty until loaded. */
export type ProductSettings = {
  products?: {
    code: string;
    regions?: { region: string; documents: LocalizedText }[];
  }[];
  extra?: {
    /** Addresses of documents by name. */
    docs?: Partial<Record<string, string>>;
    countries?: { name: string; code: string }[];
    max_pet_age?: number;
    breeds?: { cat_breeds: string[]; dog_breeds: string[] };
  };
};

export type PetSettings = ProductSettings;
