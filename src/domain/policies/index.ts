import type { LocalizedText } from '@/domain/texts';

/** A policy that the customer has bought. Dates are "YYYY-MM-DD", except `expiry_date_utc`, which is a date-time. */
export type Policy = {
  id: number;
  /** Null until the insurer has given one. */
  reference_number: string | null;
  provider: string;
  description: string;
  app_description?: LocalizedText;
  /** `icon` is the product code, such as "MULTI_TRIP". */
  app_data?: { icon?: string; description?: LocalizedText };
  trip_start_date?: string | null;
  trip_end_date?: string | null;
  departure_date?: string | null;
  expiry_date?: string | null;
  expiry_date_utc?: string | null;
  auto_renew?: boolean;
  multi_trip_days?: number | null;
  /** Null for a policy that was paid at once. */
  active_recurring_profile?: RecurringPaymentProfile | null;
  /** `expiry` is the card's, as "MM/YYYY". */
  charges?: { last_digits: string; brand: string; amount: number; expiry?: string }[];
  insured_persons?: PolicyPerson[];
  insured_property?: PolicyProperty[];
  /** Present while the document is still being made. Its value doesn't matter. */
  isNewPurchase?: boolean;
};

/** The monthly payments of a policy. */
export type RecurringPaymentProfile = {
  in_error: boolean;
  method?: { id: number; last4: string; brand: string } | null;
  total_amount: number;
  /** Shown in place of `total_amount` for term life. */
  payment_total_amount?: number | null;
  next_billing_date?: string | null;
};

export type PolicyPerson = {
  id: number;
  first_name?: string;
  last_name?: string;
  /** First and last name as last asked from the server. */
  name?: string;
  plans?: PolicyPlan[];
};

export type PolicyPlan = {
  id: number;
  plan_code: string;
  charged_price?: number;
  coverage_limits?: { limit: number | null; category?: string }[];
  app_data?: { description?: LocalizedText };
  /** The deductible. The server spells it this way. */
  deductable_buyout?: number;
  price_modifiers?: { coinsurance?: number };
};

/** A rented home has an `address`, a pet a `name`. */
export type PolicyProperty = {
  name?: string;
  address?: Partial<Record<'address' | 'address2' | 'city' | 'province' | 'postal', string | null>>;
};
