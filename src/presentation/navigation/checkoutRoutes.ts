import type { FinishedPurchase } from '@/domain/checkout/finishedPurchase';

type Hosted = {
  /** The customer came with a link to the cart, so there is nothing to go back to. */
  shoppingCart?: boolean;
};

/** Where every purchase ends, whichever stack it began in. */
export type CheckoutRoutes = {
  'quote-summary': Hosted | undefined;
  'finished-purchase': Hosted & { finishedPurchase: FinishedPurchase | null };
};
