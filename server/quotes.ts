import { keep, listOf, type Account } from './accounts';
import { Refusal } from './refusal';

/** An offer to a customer, and the policy that it becomes when it's paid for. */
export type Quote = {
  id: number;
  reference_number: string;
  provider: string;
  /** The group of products, e.g. "single_trip". */
  product: string;
  status: 'QUOTE' | 'APPROVED' | 'CANCELLED';
  /** The body as the customer's app sent it. */
  request: Record<string, unknown>;
  premium: number;
  tax_amount: number;
  discounts: unknown;
  effective_date: string;
  expiry_date_utc: string | null;
  insured_persons: InsuredPerson[];
  /** How it is paid, where the customer had a choice. */
  billing?: string;
  payment?: Payment;
};

export type InsuredPerson = {
  id: number;
  /** As sent: null for the holder. */
  traveller_id: number | string | null;
  plans: Plan[];
  /** The names at the time of purchase: a policy keeps them. */
  first_name?: string;
  last_name?: string;
};

export type Plan = {
  id: number;
  plan_code: string;
  price: number;
  coverage?: number | null;
  term?: number | null;
};

export type Payment = {
  /** Nothing when a wallet or the customer's credits paid. */
  card?: { id: number; last4: string; brand: string; expiry: string };
  amount: number;
  day: string;
};

export const quotesOf = (account: Account) => listOf<Quote>(account, 'quotes');

/** Puts the quote in the customer's list, in place of an earlier one with the same id. */
export const saveQuote = (account: Account, quote: Quote) => {
  if (quotesOf(account).some(({ id, status }) => id === quote.id && status !== 'QUOTE')) {
    throw new Refusal(400, 'This policy is already bought. Please contact us to change it.');
  }
  return keep(account, 'quotes', quote);
};

export const cents = (amount: number) => Math.round(amount * 100) / 100;
