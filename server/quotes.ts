import type { CreditCard } from '../src/domain/payments';
import type { CoverageLimit } from '../src/domain/pricing';
import type { QuoteRequest } from '../src/domain/quotes';
import { keep, listOf, type Account } from './accounts';
import { Refusal } from './refusal';

/** An offer to a customer, and the policy that it becomes when it's paid for. */
export type Quote = {
  id: number;
  reference_number: string;
  provider: string;
  /** The group of products, e.g. "single_trip". */
  product: string;
  status: 'QUOTE' | 'APPROVED';
  /** The body as the customer's app sent it. */
  request: Partial<QuoteRequest>;
  premium: number;
  tax_amount: number;
  discounts: unknown;
  effective_date: string;
  expiry_date_utc: string | null;
  insured_persons: InsuredPerson[];
  /** As last chosen; until then the request says it. */
  auto_renew?: boolean;
  /** How it is paid, where the customer had a choice. */
  billing?: 'ONE_TIME' | 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE';
  /** Pays what is due every month. */
  card?: CreditCard;
  /** The last attempt to pay for it was refused. */
  payment_failure?: boolean;
  /** The offer beside the customer's own choice that it comes from. */
  cross_sell?: number;
  /** The name of the insured pet. */
  pet?: string;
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
  tax?: number;
  coverage?: number | null;
  /** All that is insured, where a plan has several amounts. */
  coverage_limits?: CoverageLimit[];
  term?: number | null;
  deductible?: number;
  /** The customer's share of a claim, in percent. */
  coinsurance?: number;
};

export const quotesOf = (account: Account) => listOf<Quote>(account, 'quotes');

/** Puts the quote in the customer's list, in place of an earlier one with the same id. */
export const saveQuote = (account: Account, quote: Quote) => {
  if (quotesOf(account).some(({ id, status }) => id === quote.id && status !== 'QUOTE')) {
    throw new Refusal(400, 'This policy is already bought. Please contact us to change it.');
  }
  return keep(account, 'quotes', quote);
};
