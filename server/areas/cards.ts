/*
 * Turns a card number into a token and then the token into a card on an account. Both steps share
 * the `waiting` map, which is created anew for each agency, so a token is known only to the agency
 * that issued it. The first step needs no account; the second ties the card to whoever is signed
 * in.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { CreditCard } from '../../src/domain/payments';
import { keep, listOf, newId, remove } from '../accounts';
import { bodyWith, text } from '../bodies';
import { Refusal } from '../refusal';

type TestCard = { number: string; exp_month: number; exp_year: number };

/**
 * The first match gives the brand: 4242… is Visa, 2221… is MasterCard, and a number that fits none
 * becomes "Unknown".
 */
const brands: [beginning: RegExp, name: string][] = [
  [/^4/, 'Visa'],
  [/^(5[1-5]|2[2-7])/, 'MasterCard'],
  [/^3[47]/, 'American Express'],
  [/^3[068]/, 'Diners Club'],
  [/^6/, 'Discover'],
];

/**
 * `cvc` is checked for its form here, but the handler neither reads nor stores it.
 */
const testCard = bodyWith({
  number: { type: 'string', pattern: '^\\d{12,19}$' },
  exp_month: { type: 'integer', minimum: 1, maximum: 12 },
  exp_year: { type: 'integer' },
  cvc: { type: 'string', pattern: '^\\d{3,4}$' },
});

export const cards = (api: FastifyInstance) => {
  /** Cards that nobody has put into an account yet. The number itself is forgotten at once. */
  const waiting = new Map<string, Omit<CreditCard, 'id'>>();

  // In a browser this plays the payment service, which the app reaches without an account.
  api.post<{ Body: TestCard }>(
    '/test-cards',
    { config: { open: true }, ...testCard },
    async ({ body: { number, exp_month, exp_year } }) => {
      const id = `tok_${randomUUID()}`;
      waiting.set(id, {
        last4: number.slice(-4),
        brand: brands.find(([beginning]) => beginning.test(number))?.[1] ?? 'Unknown',
        stripe_obj: {
          id: `card_${randomUUID()}`,
          exp_month,
          exp_year,
          tokenization_method: null,
        },
      });
      return { id };
    },
  );

  api.get('/card', async ({ account }) => listOf<CreditCard>(account, 'cards'));

  api.post<{ Body: { token: string } }>(
    '/card',
    bodyWith({ token: text }),
    async ({ account, body }) => {
      const card = waiting.get(body.token);
      if (!card) throw new Refusal(400, 'Please enter your card again.');
      // Removing the token makes it good for one card only; sending it again ends in the refusal
      // above.
      waiting.delete(body.token);
      return keep(account, 'cards', { id: newId(), ...card });
    },
  );

  api.delete<{ Params: { card: string } }>('/card/:card', async ({ account, params }) => {
    remove(account, 'cards', params.card);
  });
};
