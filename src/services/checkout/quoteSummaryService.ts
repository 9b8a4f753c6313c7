import { API } from '@/services/http/endpoints';
import { HttpClient, usable } from '@/services/http/httpClient';
import { readAmounts } from '@/services/http/replies';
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
    // Without prices or a total a cart is paid, with a null it isn't. A null traveller is the account holder. Any other null
    // means absent.
    const reply = withoutNullFields(body, ['pricing_details', 'total', 'traveller_id']);
    if (paymentSucessfull(reply)) return { ...reply, payment_sucessfull: true };
    const { total, premium, sales_tax, gift_card } = reply.pricing_details ?? {};
    readAmounts([total, premium, sales_tax, gift_card, reply.policies?.map((each) => each.total)]);
    return QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary(reply);
  },
};
