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

/** Whether it names any price. A null in place of the prices or the total counts as one: it doesn't mean "paid" by itself. */
const hasPrices = ({ policies = [], pricing_details: prices }: QuoteSummaryReply) =>
  prices === null ||
  prices?.total !== undefined ||
  Boolean(prices?.premium ?? prices?.gift_card ?? prices?.policies?.length) ||
  policies.some(({ total }) => total);

/**
 * A paid cart has policies and no total. So has one that is still for sale where credits cover it all, but that one has
 * prices.
 */
export const paymentSucessfull = (
  reply: CartReply,
): reply is Omit<FinishedPurchase, 'payment_sucessfull'> => {
  const summary = reply as QuoteSummaryReply;
  if (!summary.policies?.length || summary.pricing_details?.total) return false;
  return isOfBought(reply) || !hasPrices(summary);
};
