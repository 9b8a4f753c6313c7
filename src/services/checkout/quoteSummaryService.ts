import { API } from '@/services/http/endpoints';
import { HttpClient, usable } from '@/services/http/httpClient';
import {
  paymentSucessfull,
  type CartReply,
  type FinishedPurchase,
} from '@/domain/checkout/finishedPurchase';
import { QuoteSummaryDTO, type QuoteSummary } from '@/domain/checkout/quoteSummary';
import { withoutNullFields } from '@/domain/records';

export const QuoteSummaryService = {
  paymentSucessfull,
  /** The policies that were bought with a cart, or what is still to be paid. */
  retreive: async (cartId: number): Promise<FinishedPurchase | QuoteSummary> => {
    const body = await usable(
      HttpClient.get<CartReply>(API.GET_QUOTE_SUMMARY(cartId)),
      ({ policies }) => Array.isArray(policies),
    );
    // A null total marks an unpaid cart and a null traveller the account holder; any other null means absent.
    const reply = withoutNullFields(body, ['total', 'traveller_id']);
    return paymentSucessfull(reply)
      ? { ...reply, payment_sucessfull: true }
      : QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary(reply);
  },
};
