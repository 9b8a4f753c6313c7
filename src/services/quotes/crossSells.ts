import type { CrossSellMeta, ShoppingCart } from '@/domain/payments';
import { PaymentService } from '@/services/api/paymentService';
import { updated } from '@/services/http/httpClient';
import { updateShoppingCart } from '@/state/slices/payment';
import { removeCrossSellPurchase } from '@/state/slices/policy';
import { store } from '@/state/store';

const currentCart = () => store.getState().payment.shoppingCart;

/** Stores the changed cart and returns true, unless the flow was closed meanwhile. A failed request rejects. */
const changeCart = async (request: (id: number) => Promise<Partial<ShoppingCart>>) => {
  const cart = currentCart();
  const changed = await updated(request(cart.id), cart);
  if (currentCart().id !== cart.id) return false;
  store.dispatch(updateShoppingCart(changed));
  return true;
};

/** Puts every ticked offer into the cart. Also sent when nothing is ticked. */
export const sendCrossSells = () =>
  changeCart((id) =>
    PaymentService.addCrossSellListToShoppingCart(id, store.getState().policy.crossSellPurchase),
  );

/** Unticks an offer. One that may be in the cart stays ticked until the server has taken it out. */
export const dropCrossSell = async (choice: CrossSellMeta, mayBeInCart: boolean) => {
  const untick = () => store.dispatch(removeCrossSellPurchase(choice));
  if (!mayBeInCart) untick();
  await changeCart((id) => PaymentService.removeCrossSellFromShoppingCart(id, choice));
  untick();
};
