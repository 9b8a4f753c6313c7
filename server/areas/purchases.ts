/*
 * Serves the paying side of the API: buying the quotes in a cart with a stored card or a phone's
 * wallet, and showing or changing how a policy is billed. Both purchase routes pick their quotes
 * with toPay and hand them to buy, which charges and then approves. For iOS clients the charge is
 * put off: a callback waits in a map under a client secret until the test payment route runs it.
 * The billing routes work out their figures through optionOf and charge nothing.
 */
import type { FastifyInstance } from 'fastify';
import type { BillingOption, CreditCard } from '../../src/domain/payments';
import { find, keep, newId, type Account } from '../accounts';
import { bodyWith, record, text } from '../bodies';
import { cartOf, quotesIn } from '../carts';
import type { Fault } from '../faults';
import { charge, planOf } from '../payments';
import type { Quote } from '../quotes';
import { Refusal } from '../refusal';
import { nameIn } from '../summary';

type Purchase<Body> = { Params: { cart: string }; Body: Body };
type Billing = {
  Params: { policy: string };
  Body: { billing_type: { friendly_id: (typeof billings)[number] } };
};

/**
 * With one approved and one open quote in the cart, only the open one is returned. When none is
 * open, the whole list comes back; an empty cart gives an empty list, which the callers have to
 * handle.
 */
const toPay = (account: Account, cartId: string) => {
  const quotes = quotesIn(account, cartOf(account, cartId));
  const open = quotes.filter(({ status }) => status === 'QUOTE');
  // Whoever sends a purchase again pays again: a journey must be able to see it.
  return open.length ? open : quotes;
};

const buy = (account: Account, quote: Quote, card?: CreditCard, fault?: Fault) => {
  const { payment, error } = charge(account, quote, card, fault);
  // Only a payment changes the quote. After a failed charge its status stays as it was, so toPay
  // picks it again on the next try.
  if (payment) {
    quote.insured_persons.forEach((person) => Object.assign(person, nameIn(account, person)));
    const approve = () => Object.assign(quote, { status: 'APPROVED', card });
    // When the fault carries a promise, approval waits for it but the reply doesn't: the caller
    // can see a payment while the quote's status is still QUOTE.
    if (fault?.heard) void fault.heard.then(approve);
    else approve();
  }
  return { policy_id: quote.id, payment, error };
};

/** What a phone's wallet hands over is a card too, marked as the wallet's. */
const walletCard = (id: string): Omit<CreditCard, 'id'> => ({
  last4: '4242',
  brand: 'Visa',
  stripe_obj: { id, exp_month: 12, exp_year: 2040, tokenization_method: 'wallet' },
});

/**
 * This one list feeds the Billing type, the enum in the update's schema and the options offered,
 * so a new entry reaches all three.
 */
const billings = ['ONE_TIME', 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE'] as const;

/**
 * planOf gets a copy with the billing filled in, so an option can be worked out without changing
 * the quote.
 */
const optionOf = (quote: Quote, billing: Quote['billing'] = 'ONE_TIME'): BillingOption => {
  const { due, monthly, instalments = 0, instalmentFee = 0 } = planOf({ ...quote, billing });
  // With due 30, monthly 20 and 11 instalments, amount is 20 and down_payment 30. Without
  // instalments down_payment is 0, and amount is due if there is no monthly figure.
  return {
    meta: { friendly_id: billing },
    data: {
      is_recurring: instalments > 0,
      content_type: billing,
      amount: monthly ?? due,
      down_payment: instalments ? due : 0,
      instalments,
      instalment_fee: instalmentFee,
    },
  };
};

export const purchases = (api: FastifyInstance) => {
  api.post<Purchase<{ card: number }>>(
    '/purchase/shopping-cart/:cart',
    bodyWith({ card: { type: 'integer' } }),
    async ({ account, params, body, fault }) => {
      const card = body.card ? find<CreditCard>(account, 'cards', body.card) : undefined;
      // Each quote is charged by itself, so one reply can hold both successes and failures.
      const results = toPay(account, params.cart).map((quote) => buy(account, quote, card, fault));
      return {
        success: results.filter(({ payment }) => payment),
        fail: results.filter(({ error }) => error),
      };
    },
  );

  /** What Apple Pay has yet to pay. */
  const intents = new Map<string, () => ReturnType<typeof buy>>();

  api.post<Purchase<{ payment_method: string }> & { Querystring: { client?: string } }>(
    '/purchase-intent/shopping-cart/:cart',
    bodyWith({ payment_method: text }),
    async ({ account, params, query, body, fault }) => {
      const card = keep(account, 'cards', { id: newId(), ...walletCard(body.payment_method) });
      const quotes = toPay(account, params.cart);
      if (query.client?.startsWith('ios')) {
        const success = quotes.map((quote) => {
          const client_secret = `payment_${newId()}_secret`;
          // Nothing is charged here. The callback holds on to the account, quote, card and fault,
          // because the route that runs it later has no account of its own.
          intents.set(client_secret, () => buy(account, quote, card, fault));
          // It isn't paid until the phone confirms it.
          quote.payment_failure = true;
          return { client_secret };
        });
        return { success };
      }
      const results = quotes.map((quote) => buy(account, quote, card, fault));
      const success = results.flatMap(({ payment }) =>
        payment ? [{ client_secret: `payment_${payment.id}_secret` }] : [],
      );
      // Refused only when not one quote was paid. The first quote's error is the reason given; an
      // empty cart has no results and so gets the other message.
      if (!success.length) throw new Refusal(402, results[0]?.error ?? 'Your cart is empty.');
      return { success };
    },
  );

  // For an iPhone in tests this plays the payment service, which the app reaches without an account.
  api.post<{ Params: { secret: string } }>(
    '/test-payments/:secret',
    { config: { open: true } },
    async ({ params }) => ({ isPaid: Boolean(intents.get(params.secret)?.().payment) }),
  );

  api.get<Billing>(
    '/policies/:line/:provider/billing-options/:policy',
    async ({ account, params }) => {
      const quote = find<Quote>(account, 'quotes', params.policy);
      return billings.map((billing) => optionOf(quote, billing));
    },
  );

  api.put<Billing>(
    '/policies/:line/:provider/update-billing-type/:policy',
    bodyWith({ billing_type: record({ friendly_id: { enum: billings } }) }),
    async ({ account, params, body: { billing_type } }) => {
      const quote = find<Quote>(account, 'quotes', params.policy);
      // Set straight on what find returns and not saved again, so this relies on find handing out
      // the stored quote rather than a copy.
      quote.billing = billing_type.friendly_id;
      return optionOf(quote, quote.billing);
    },
  );
};
