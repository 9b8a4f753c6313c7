import type { LocalizedText } from './texts';

/** A policy that the customer has bought. Dates are "YYYY-MM-DD". */
export type Policy = {
  id: number;
  reference_number: string;
  provider: string;
  description: string;
  app_description?: LocalizedText;
  app_data?: { icon?: string; description?: LocalizedText };
  trip_start_date?: string | null;
  trip_end_date?: string | null;
  departure_date?: string | null;
  expiry_date?: string | null;
  expiry_date_utc?: string | null;
  auto_renew?: boolean;
  multi_trip_days?: number | null;
  /** Monthly payments; null for a policy paid at once. */
  active_recurring_profile?: {
    in_error: boolean;
    method: { last4: string; brand: string };
    total_amount: number;
    payment_total_amount?: number;
    next_billing_date: string;
  } | null;
  charges?: { last_digits: string; brand: string; amount: number }[];
  insured_persons?: PolicyPerson[];
  insured_property?: { address?: { postal?: string }; name?: string }[];
};

export type PolicyPerson = {
  id: number;
  first_name?: string;
  last_name?: string;
  /** First and last name as last asked from the server. */
  name?: string;
  plans?: {
    id: number;
    plan_code: string;
    charged_price?: number;
    coverage_limits?: { limit: number }[];
    deductible_buyout?: number;
    price_modifiers?: { coinsurance?: number };
  }[];
};
