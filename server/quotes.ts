import { listOf, type Account } from './accounts';

/** An offer to a customer. Carts, purchases and policies all read this one record. */
export type Quote = {
  id: number;
  reference_number: string;
  provider: string;
  /** The group of products, e.g. "TRAVEL_INSURANCE". */
  product: string;
  status: 'QUOTE' | 'APPROVED' | 'CANCELLED';
  /** The body as the customer's app sent it. */
  request: Record<string, unknown>;
  premium: number;
  tax_amount: number;
  discounts: unknown[];
  effective_date: string;
  expiry_date_utc: string | null;
  insured_persons: {
    id: number;
    /** As sent: null for the holder. */
    traveller_id: number | string | null;
    plans: {
      id: number;
      plan_code: string;
      price: number;
      coverage?: number | null;
      term?: number | null;
    }[];
  }[];
};

/** Puts the quote in the customer's list, in place of an earlier one with the same id. */
export const saveQuote = (account: Account, quote: Quote) => {
  const quotes = listOf<Quote>(account, 'quotes');
  const place = quotes.findIndex(({ id }) => id === quote.id);
  quotes.splice(place < 0 ? quotes.length : place, 1, quote);
  return quote;
};
