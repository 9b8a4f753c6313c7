import { checkedQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readRecord, readStored } from '@/services/http/replies';
import { cartOf, type PurchaseReply, type ShoppingCart } from '@/domain/payments';

export const ShoppingCartApi = {
  createShoppingCart: (policyIds: number[]) =>
    checkedQuery(readStored<ShoppingCart>, API.CREATE_SHOPPING_CART, 'POST', cartOf(policyIds)),
  /** Has no guard against a second charge: screens buy with `buyByCard`. */
  purchaseShoppingCart: (cartId: number, card: number) =>
    checkedQuery(readRecord<PurchaseReply>, API.PURCHASE_SHOPPING_CART(cartId), 'POST', { card }),
};
