import { saveQuote, type QuotedProduct, type QuoteInput, type QuoteOptions } from './saveQuote';
import { trackPurchaseStep } from '@/services/analytics';
import { PaymentService } from '@/services/api/paymentService';
import type { QuoteResponse } from '@/domain/quotes';
import { updateShoppingCart } from '@/state/slices/payment';
import { store } from '@/state/store';

/** A quote to create or update. */
type QuoteOrder<Product extends QuotedProduct = QuotedProduct> = {
  [Each in Product]: {
    product: Each;
    input: QuoteInput<Each>;
    /** The quote to update. Without it a new one is created. */
    quoteId?: number | null;
    /** Stores the reply. Called before the next request, so that a retry updates this quote instead of creating another. */
    keep?: (quote: QuoteResponse) => void;
  };
}[Product];

/** Returns a function that tells whether the product and the insured people are still the same as now. */
const watchPurchase = () => {
  const purchase = () => {
    const { flowType, travel, life } = store.getState().newPolicy;
    return [flowType, ...[...travel.travellers, ...life.insurers].map(({ id }) => id)].join();
  };
  const watched = purchase();
  return () => purchase() === watched;
};

/**
 * Saves the quotes one after the other, then makes the cart hold exactly these, in this order. A number stands for a
 * quote that exists already and stays as it is. Sends no analytics event.
 *
 *     quotesIntoCart([termId, { product: 'life', input }]); // adds accident cover to term life
 *     quotesIntoCart([termId]); // takes it out again
 *
 * Returns the cart. Returns undefined, with the cart unchanged, if a quote failed (a toast has said why) or the flow was
 * closed meanwhile. Rejects if the cart request fails.
 */
export const quotesIntoCart = async <Product extends QuotedProduct>(
  orders: readonly (QuoteOrder<Product> | number)[],
  { onRefused }: QuoteOptions = {},
) => {
  const isOpen = watchPurchase();
  const options: QuoteOptions = { onRefused: (status) => isOpen() && onRefused?.(status) };
  const quoteIds: number[] = [];
  for (const order of orders) {
    if (typeof order === 'number') {
      quoteIds.push(order);
      continue;
    }
    const quote = await saveQuote(order.product, order.input, order.quoteId, options);
    if (!quote || !isOpen()) return undefined;
    order.keep?.(quote);
    quoteIds.push(quote.id);
  }

  // If every quote is new, so is the purchase: a stored cart belongs to an earlier one.
  const isChange = orders.some((order) => typeof order === 'number' || order.quoteId);
  const cartId = isChange && store.getState().payment.shoppingCart.id;
  const cart = await (cartId
    ? PaymentService.updateShoppingCart(cartId, quoteIds)
    : PaymentService.createShoppingCart(quoteIds));
  if (!isOpen()) return undefined;
  store.dispatch(updateShoppingCart(cart));
  return cart;
};

/**
 * Creates a quote, or updates the one with `quoteId`, and makes it the only one in the cart. `keep` and the result are as
 * for `quotesIntoCart`. A new quote sends "af_quote_received", unless `sendsEvent` is false.
 */
export const quoteIntoCart = <Product extends QuotedProduct>(
  product: Product,
  input: QuoteInput<Product>,
  quoteId: number | null,
  keep: (quote: QuoteResponse) => void,
  { sendsEvent = true, ...options }: QuoteOptions & { sendsEvent?: boolean } = {},
) => {
  const trackAndKeep = (quote: QuoteResponse) => {
    if (sendsEvent && !quoteId) trackPurchaseStep('af_quote_received');
    keep(quote);
  };
  return quotesIntoCart<Product>([{ product, input, quoteId, keep: trackAndKeep }], options);
};
