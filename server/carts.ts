import type { ShoppingCart } from '../src/domain/payments';
import { find, type Account } from './accounts';
import type { Quote } from './quotes';

export const cartOf = (account: Account, id: string) => find<ShoppingCart>(account, 'carts', id);

export const quotesIn = (account: Account, cart: ShoppingCart) =>
  cart.items.map(({ policy_id }) => find<Quote>(account, 'quotes', policy_id));
