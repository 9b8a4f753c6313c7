import { CrossSellDTO } from './crossSellService';
import { API } from '@/services/http/endpoints';
import {
  HttpClient,
  ensureArray,
  ensureDeleted,
  saved,
  updated,
  usable,
} from '@/services/http/httpClient';
import { isPayable } from '@/domain/flow/paymentPlans';
import {
  cartOf,
  newCard,
  toCard,
  type BillingOption,
  type CreditCard,
  type CrossSellMeta,
  type PurchaseReply,
  type ShoppingCart,
} from '@/domain/payments';
import type { UserProfile } from '@/domain/people';

const crossSellsOf = (prices: CrossSellMeta[]) => ({
  cross_sells: CrossSellDTO.parseMetaPropertiesToMetaPropertiesInputService(prices),
});

export const PaymentService = {
  retriveCreditCard: async () =>
    (await ensureArray(HttpClient.get<CreditCard[]>(API.GET_ALL_CREDIT_CARD))).map(toCard),
  addCreditCard: (token: string, user: UserProfile) =>
    HttpClient.post<Partial<CreditCard>>(API.ADD_CREDIT_CARD, newCard(token, user)),
  deleteCreditCard: (cardId: number) => ensureDeleted(API.DELETE_CREDIT_CARD(cardId)),

  /** `card` is 0 when none is chosen. */
  purchaseShoppingCartByCard: (cartId: number, card: number) =>
    HttpClient.post<PurchaseReply>(API.PURCHASE_SHOPPING_CART(cartId), { card }),
  /** Prepares a wallet payment. The reply's `client_secret` confirms it. */
  purchaseIntentShoppingCart: (cartId: number, payment_method: string) =>
    HttpClient.post<{ success?: { client_secret: string }[] }>(
      API.PURCHASE_INTENT_SHOPPING_CART(cartId),
      { payment_method },
    ),

  createShoppingCart: (policyIds: number[]) => {
    const cart = cartOf(policyIds);
    const call = HttpClient.post<ShoppingCart>(API.CREATE_SHOPPING_CART, cart);
    return saved(updated(call, { id: 0, ...cart }));
  },
  updateShoppingCart: (cartId: number, policyIds: number[]) => {
    const cart = cartOf(policyIds);
    const call = HttpClient.put<Partial<ShoppingCart>>(API.UPDATE_SHOPPING_CART(cartId), cart);
    return updated(call, { id: cartId, ...cart });
  },
  addCrossSellListToShoppingCart: (cartId: number, chosen: CrossSellMeta[]) =>
    HttpClient.put<Partial<ShoppingCart>>(API.ADD_CROSS_SELLS(cartId), crossSellsOf(chosen)),
  removeCrossSellFromShoppingCart: (cartId: number, dropped: CrossSellMeta) =>
    HttpClient.delete<Partial<ShoppingCart>>(API.DELETE_CROSS_SELLS(cartId), {
      data: crossSellsOf([dropped]),
    }),

  /** An insurer may offer none. */
  retrieveBillingOptions: (type: string, provider: string, policyId: number) =>
    usable(
      ensureArray(
        HttpClient.get<BillingOption[]>(API.GET_BILLING_OPTIONS(type, provider, policyId)),
      ),
      (offered) => !offered.length || offered.some(isPayable),
    ),
  updateBillingOptions: (
    type: string,
    provider: string,
    policyId: number,
    billing_type: BillingOption['meta'],
  ) =>
    HttpClient.put(API.UPDATE_BILLING_TYPE(type, provider, policyId), {
      billing_type,
    }),
};
