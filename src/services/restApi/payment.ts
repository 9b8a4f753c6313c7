import { buildQuery } from '../buildQuery';
import { API } from './endpoints';
import type { CreditCard } from '@/domain/payments';
import { store } from '@/state/store';

/** For the card that pays a policy every month. */
export const PaymentApi = {
  addCreditCard: (token: string) => {
    const { firstName, lastName, address, city, province, country, postal } = store.getState().user;
    return buildQuery<CreditCard>(API.ADD_CREDIT_CARD, 'POST', {
      token,
      name: `${firstName} ${lastName}`,
      address_line1: address,
      address_city: city,
      address_state: province,
      address_country: country,
      address_zip: postal,
    });
  },
  /** Cards that came from a phone's wallet can't pay every month. */
  getAllCreditCards: async () => {
    const cards = await buildQuery<CreditCard[]>(API.ADD_CREDIT_CARD);
    return Array.isArray(cards)
      ? cards.filter(({ stripe_obj }) => stripe_obj.tokenization_method === null)
      : undefined;
  },
  updateRecurringCard: (card: number, policyId: number) =>
    buildQuery(API.UPDATE_RECURRING_CARD(policyId), 'POST', { card }),
};
