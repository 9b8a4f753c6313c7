import type { PersonId, Relationship } from './people';
import type { ServerForm } from './serverForm';

/** A person of the account, as far as a product may be sold to them. */
export type EligiblePerson = {
  id: PersonId;
  displayName: string;
  age: number;
  province: string;
  relationship: Relationship | null;
  isEligible?: boolean;
  isHidden: boolean;
  isAlreadyCovered: boolean;
  questionnaires: unknown;
  messages: unknown;
};

export type EligibilityResponse = {
  /** Somebody can have several entries: they are out only when every one says so. */
  persons: ServerForm<EligiblePerson>[];
  flags?: { friendly_id: string; value: boolean }[];
  properties?: { is_eligible: boolean; is_already_covered: boolean }[];
};

/** Product codes that each person may buy; the account holder is "0". */
export type ProductEligibility = Record<string, string[]>;

/** Health data of the insured and the limits of the US life insurer, as "provider.min_weight". */
export type ProviderTags = Record<string, string | number | boolean | null>;
