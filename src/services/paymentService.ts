import { HttpClient, list, saved } from './httpClient';
import { path } from './path';
import { serverRecord } from './serverRecord';
import type { BillingOption, CreditCard, CrossSellMeta, ShoppingCart } from '@/domain/payments';
import type { UserProfile } from '@/domain/people';

const chosenOffers = serverRecord<CrossSellMeta[]>([
  { travellerId: true, provider: true, planCode: true, coverage: true, crossSell: { id: true } },
]);

const itemsOf = (policyIds: number[]) => ({ items: policyIds.map((policy_id) => ({ policy_id })) });

export const PaymentService = {
  retriveCreditCard: () => list(HttpClient.get<CreditCard[]>('/card')),
  addCreditCard: (token: string, user: UserProfile) =>
    saved(
      HttpClient.post<CreditCard>('/card', {
        token,
        name: `${user.firstName} ${user.lastName}`,
        address_line1: user.address,
        address_city: user.city,
        address_state: user.province,
        address_zip: user.postal,
        address_country: user.country,
      }),
    ),
  deleteCreditCard: (cardId: number) => HttpClient.delete<void>(path`/card/${cardId}`),

  /** Card 0 is none. What the server refused is in `fail`. */
  purchaseShoppingCartByCard: (cartId: number, card: number) =>
    HttpClient.post<{ fail?: { error?: string }[] }>(path`/purchase/shopping-cart/${cartId}`, {
      card,
    }),
  /** The secrets confirm what a phone's wallet is to pay. */
  purchaseIntentShoppingCart: (cartId: number, payment_method: string) =>
    HttpClient.post<{ success?: { client_secret: string }[] }>(
      path`/purchase-intent/shopping-cart/${cartId}`,
      { payment_method },
    ),

  createShoppingCart: (policyIds: number[]) =>
    saved(HttpClient.post<ShoppingCart>('/user/shopping-cart', itemsOf(policyIds))),
  updateShoppingCart: (cartId: number, policyIds: number[]) =>
    saved(HttpClient.put<ShoppingCart>(path`/user/shopping-cart/${cartId}`, itemsOf(policyIds))),
  addCrossSellListToShoppingCart: (cartId: number, chosen: CrossSellMeta[]) =>
    saved(
      HttpClient.put<ShoppingCart>(path`/user/shopping-cart/cross-sells/${cartId}`, {
        cross_sells: chosenOffers.toServer(chosen),
      }),
    ),
  removeCrossSellFromShoppingCart: (cartId: number, dropped: CrossSellMeta) =>
    saved(
      HttpClient.delete<ShoppingCart>(path`/user/shopping-cart/cross-sells/${cartId}`, {
        data: { cross_sells: chosenOffers.toServer([dropped]) },
      }),
    ),

  retrieveBillingOptions: (type: string, provider: string, policyId: number) =>
    list(
      HttpClient.get<BillingOption[]>(
        path`/policies/${type}/${provider}/billing-options/${policyId}`,
      ),
    ),
  updateBillingOptions: (
    type: string,
    provider: string,
    policyId: number,
    billing_type: BillingOption['meta'],
  ) =>
    HttpClient.put(path`/policies/${type}/${provider}/update-billing-type/${policyId}`, {
      billing_type,
    }),
};
