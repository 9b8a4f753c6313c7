import { checkedQuery, request } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList } from '@/services/http/replies';
import { toCard, type CreditCard } from '@/domain/payments';

export const PaymentApi = {
  /** Cards that came from a phone's wallet can't pay every month. No toast tells why there is no list. */
  getAllCreditCards: async () => {
    const options = { isExpected: () => true };
    const outcome = await request(API.GET_ALL_CREDIT_CARD, 'GET', undefined, options);
    const cards = outcome.kind === 'done' ? readList<CreditCard>(outcome.body) : undefined;
    return cards?.map(toCard).filter(({ stripe_obj }) => !stripe_obj.tokenization_method);
  },
  /** Makes a saved card the one that pays a policy every month. Without a reply the policy has kept its card. */
  updateRecurringCard: (card: number, policyId: number) =>
    checkedQuery((reply) => reply, API.UPDATE_RECURRING_CARD(policyId), 'POST', { card }),
};
