import type { PolicyDates, QuoteSummary, QuoteSummaryReply, SummaryValue } from './quoteSummary';
import type { I18nText } from '@/domain/texts';

export type PurchasedPolicy = {
  policy_id: number;
  provider_friendly_id: string;
  product_group_id?: string;
  product_group_ids?: string[];
  reference_number?: string;
  dates?: PolicyDates;
  auto_renew?: boolean;
  insured_label?: I18nText;
  insured_names?: string[];
};

export type RecurringPaymentInfo = {
  card?: string;
  last4: string;
  amount?: SummaryValue;
  /** Absent where nothing more is due. */
  date_next_payment?: string;
};

export type FinishedPurchaseBanner = { provider_id?: string; product_group_id?: string };

/** A paid cart, as the server describes it. */
export type FinishedPurchase = {
  payment_sucessfull: true;
  policies: PurchasedPolicy[];
  recurring_payment_info?: RecurringPaymentInfo[];
  banner?: FinishedPurchaseBanner | null;
};

export const isFinished = (cart: FinishedPurchase | QuoteSummary): cart is FinishedPurchase =>
  'payment_sucessfull' in cart;

export type CartReply = QuoteSummaryReply | Omit<FinishedPurchase, 'payment_sucessfull'>;

/**
 * A paid cart has policies, and neither prices nor a total. A total of null isn't "paid", and prices of null are only where
 * the policies name the insured as bought ones do.
 */
export const paymentSucessfull = (
  reply: CartReply,
): reply is Omit<FinishedPurchase, 'payment_sucessfull'> => {
  const { pricing_details: prices } = reply as QuoteSummaryReply;
  const { policies = [] } = reply;
  if (prices === null) return policies.some((policy) => 'insured_names' in policy);
  return prices?.total === undefined && policies.length > 0;
};
