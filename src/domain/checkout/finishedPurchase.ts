import type { PolicyDates, QuoteSummaryReply, SummaryValue } from './quoteSummary';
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

export type CartReply = QuoteSummaryReply | Omit<FinishedPurchase, 'payment_sucessfull'>;

/** A paid cart has policies and no total; a total of null still waits for its payment. */
export const paymentSucessfull = (
  reply: CartReply,
): reply is Omit<FinishedPurchase, 'payment_sucessfull'> => {
  const total = 'pricing_details' in reply ? reply.pricing_details?.total : undefined;
  return total === undefined && Boolean(reply.policies?.length);
};
