/*
 * Creates carts, replaces their contents and shows their summary. A cart holds only the ids of
 * quotes; the quotes themselves stay in the account's own list.
 */
import type { FastifyInstance } from 'fastify';
import type { ShoppingCart } from '../../src/domain/payments';
import { find, keep, newId } from '../accounts';
import { bodyWith, record } from '../bodies';
import { cartOf } from '../carts';
import { summaryOf } from '../summary';

type Items = { Params: { cart: string }; Body: Pick<ShoppingCart, 'items'> };

const items = bodyWith({
  items: { type: 'array', items: record({ policy_id: { type: 'integer' } }) },
});

export const carts = (api: FastifyInstance) => {
  api.post<Items>('/user/shopping-cart', items, async ({ account, body }) => {
    // Called only for its refusal: an id that isn't among this account's quotes stops the request
    // before a cart is stored.
    for (const { policy_id } of body.items) find(account, 'quotes', policy_id);
    return keep(account, 'carts', { id: newId(), items: body.items });
  });

  api.put<Items>('/user/shopping-cart/:cart', items, async ({ account, params, body }) => {
    for (const { policy_id } of body.items) find(account, 'quotes', policy_id);
    // The new list replaces the old one whole, while the cart and its id stay.
    return Object.assign(cartOf(account, params.cart), { items: body.items });
  });

  api.get<Items>('/user/shopping-cart/quote-summary/:cart', async ({ account, params }) =>
    summaryOf(account, cartOf(account, params.cart)),
  );
};
