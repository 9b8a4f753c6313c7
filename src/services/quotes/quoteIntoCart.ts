import { saveQuote, type QuotedProduct, type QuoteInput } from './saveQuote';
import { trackPurchaseStep } from '@/services/analytics';
import { PaymentService } from '@/services/api/paymentService';
import type { QuoteResponse } from '@/domain/quotes';
import { updateShoppingCart } from '@/state/slices/payment';
import { store } from '@/state/store';

/** Tells whether what is being bought, and for whom, is still the same. */
const watchPurchase = () => {
  const purchase = () => {
    const { flowType, travel, life } = store.getState().newPolicy;
    return [flowType, ...[...travel.travellers, ...life.insurers].map(({ id }) => id)].join();
  };
  const watched = purchase();
  return () => purchase() === watched;
};

/**
 * The last step of a purchase: quotes what was chosen and puts it into the cart. Who comes back and goes on again, with
 * the id of that quote, changes both. `keep` stores what the flow needs of the quote: from then on another try changes it
 * instead of making a second one.
 *
 * Gives the cart, which then holds this quote alone. There is none when nothing was quoted, which the customer has been
 * told, or when the flow was closed meanwhile: then nothing changes. A call for the cart that fails rejects.
 */
export const quoteIntoCart = async <Product extends QuotedProduct>(
  product: Product,
  input: QuoteInput<Product>,
  quoteId: number | null,
  keep: (quote: QuoteResponse) => void,
) => {
  const isOpen = watchPurchase();
  const quote = await saveQuote(product, input, quoteId);
  if (!quote || !isOpen()) return undefined;
  if (!quoteId) trackPurchaseStep('af_quote_received');
  keep(quote);

  const cartId = quoteId && store.getState().payment.shoppingCart.id;
  const cart = await (cartId
    ? PaymentService.updateShoppingCart(cartId, [quote.id])
    : PaymentService.createShoppingCart([quote.id]));
  if (!isOpen()) return undefined;
  store.dispatch(updateShoppingCart(cart));
  return cart;
};
