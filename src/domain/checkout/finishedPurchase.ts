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

/** Whether it tells what the server says only of a bought cart. */
const isOfBought = (reply: CartReply) =>
  'recurring_payment_info' in reply ||
  reply.policies?.some((policy) => 'insured_names' in policy) === true;

/** A paid cart has policies, and neither prices nor a total. A null in their place isn't "paid" by itself. */
export const paymentSucessfull = (
  reply: CartReply,
): reply is Omit<FinishedPurchase, 'payment_sucessfull'> => {
  const { pricing_details: prices } = reply as QuoteSummaryReply;
  const total = prices && prices.total;
  return (total === null ? isOfBought(reply) : !total) && Boolean(reply.policies?.length);
};
