import { checkedQuery, command, messageOf } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readRecord } from '@/services/http/replies';
import { send, type TransportError } from '@/services/http/transport';
import { newCard, type CreditCard } from '@/domain/payments';
import { store } from '@/state/store';
import { strings } from '@/state/translation';

type CardChange = Omit<ReturnType<typeof newCard>, 'token'> & {
  paymentCardId: number;
  exp_month: number;
  exp_year: number;
};

export const PaymentApi = {
  addCreditCard: (token: string) =>
    checkedQuery(
      readRecord<CreditCard>,
      API.ADD_CREDIT_CARD,
      'POST',
      newCard(token, store.getState().user),
    ),
  updatePaymentCard: ({ paymentCardId, ...card }: CardChange) =>
    command(API.UPDATE_PAYMENT_CARD(paymentCardId), 'PUT', card),
  deleteCreditCard: (cardId: number) => command(API.DELETE_CREDIT_CARD(cardId), 'DELETE'),

  /** Shows no toast: the result holds the message for a failure. */
  applyCouponCode: async (coupon: string) => {
    try {
      const request = { url: API.APPLY_COUPON, method: 'POST', data: { coupon } };
      const reply = await send<{ redeemed?: number | string }>(request);
      return { ...reply, status: 'success' } as const;
    } catch (caught) {
      const error = caught as TransportError;
      const reason = error.response ? messageOf(error) : strings('error:p:network');
      return {
        status: 'fail',
        message: reason || strings('gift_card:p:code_didnot_work'),
      } as const;
    }
  },
};
