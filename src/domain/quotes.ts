import type { InsuredAddress, PersonId } from './people';
import type { PostDepartureData, QuestionnaireAnswerBlock } from './questionnaires';

/** One plan that a person buys. Names are the server's, misspellings included. */
export type PlanChoice = {
  plan_code: string;
  deductable_buyout?: number;
  pre_existing_condition?: boolean;
  sum_insured?: number;
  cancel_for_any_reason?: boolean;
  coverage?: number;
  price_modifiers?: Record<string, number>;
  options?: Record<string, number | boolean | undefined>;
};

export type InsuredPersonEntry = {
  /** Null is the account holder. */
  traveller_id: PersonId | null;
  /** False when the trip has begun. */
  in_home_province?: boolean;
  plans?: PlanChoice[];
  questionnaires?: QuestionnaireAnswerBlock[];
};

export type DestinationType = 'DESTWW' | 'DESTWWUSA' | 'DESTUSONLY';
export type PriceGroup = 'FAMILY' | 'INDIVIDUAL';

/** What pricing and quote calls share. Dates are "YYYY-MM-DD". */
type QuotedPersons = {
  effective_date?: string;
  destination_type?: DestinationType;
  price_group?: PriceGroup;
  pricing_type?: 'FAMILY';
  top_up_provider?: string;
  top_up_days?: number;
  insured_persons: InsuredPersonEntry[];
  questionnaires?: QuestionnaireAnswerBlock[];
  insured_property?: { id: number | null; address?: InsuredAddress }[];
};

export type PricingRequest = QuotedPersons & {
  trip_type?: 'SINGLE' | 'MULTI';
  product_types?: ('NON_MEDICAL' | 'PANDEMIC' | 'ADD')[];
  start_date?: string;
  end_date?: string;
  expiry_date?: string;
  departure_province?: string;
  multi_trip_days_list?: number[];
  deductables?: number[];
  trip_cost?: number;
};

export type QuoteRequest = QuotedPersons & {
  expiry_date?: string;
  departure_date?: string;
  trip_start_date?: string;
  trip_end_date?: string;
  trip_cost?: number | string;
  multi_trip_days?: number;
  post_departure_data?: PostDepartureData | never[];
  auto_renew?: boolean;
  application_number?: number | string;
  mib_rx_transaction_id?: string | null;
};

export type QuoteResponse = {
  id: number;
  /** Without it nothing was quoted. */
  reference_number?: string;
  /** The product's English name, such as "Hospital Cash". */
  description?: string;
  tax_amount?: number | string | null;
  /** Kept as the server sends it. */
  discounts?: unknown;
  effective_date?: string;
  expiry_date_utc?: string;
  insured_persons?: {
    id: number;
    traveller_id: PersonId | null;
    plans: { id: number; plan_code: string }[];
  }[];
};
