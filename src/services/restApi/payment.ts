import { checkedQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList } from '@/services/http/replies';
import { toCard, type CreditCard } from '@/domain/payments';

export const PaymentApi = {
  /** Cards that came from a phone's wallet can't pay every month. */
  getAllCreditCards: async () => {
    const cards = await checkedQuery(readList<CreditCard>, API.GET_ALL_CREDIT_CARD);
    return cards?.map(toCard).filter(({ stripe_obj }) => !stripe_obj.tokenization_method);
  },
  /** Makes a saved card the one that pays a policy every month. Without a reply the policy has kept its card. */
  updateRecurringCard: (card: number, policyId: number) =>
    checkedQuery((reply) => reply, API.UPDATE_RECURRING_CARD(policyId), 'POST', { card }),
};
