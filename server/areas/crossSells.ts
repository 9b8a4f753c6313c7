/*
 * Offers extra cover to the people on a cart's trip and keeps the cart in step with what they
 * choose. GET prices each offer for each traveller whose age fits. PUT and DELETE compare the
 * choices sent with the quotes already in the cart, using a key made of offer and traveller. A
 * choice that is new becomes a quote of its own, and the cart's items are then rewritten from the
 * resulting quotes. What the customer came for and what is paid stays in the cart throughout.
 */
import type { FastifyInstance } from 'fastify';
import { cents } from '../../src/domain/money';
import type { ShoppingCart } from '../../src/domain/payments';
import { ageOf, newId, personIn, type Account } from '../accounts';
import { bodyWith, record } from '../bodies';
import { cartOf, quotesIn } from '../carts';
import { single } from '../pricing/life';
import { insured, startOf } from '../pricing/people';
import { productOf } from '../products';
import { saveQuote, type Quote } from '../quotes';
import { Refusal } from '../refusal';

/** What goes with a trip. Their amounts also stand in the app's texts. */
const offers = [
  {
    id: 1,
    friendly_id: 'CROSS_SELL_IA_ADD',
    provider: 'IA',
    product: 'add',
    plan_code: 'IA_ADD',
    coverage: 100_000,
  },
  {
    id: 2,
    friendly_id: 'CROSS_SELL_AIG_CANADA_HOSPITAL_CASH',
    provider: 'AIG_CANADA',
    product: 'hospital_cash',
    plan_code: 'HOSPITAL_CASH_1',
    coverage: 100,
  },
] as const;
type Offer = (typeof offers)[number];

/** One person's price of an offer, as the app sends it back to choose it. */
type Choice = { traveller_id: number; cross_sell: Pick<Offer, 'id'> };
type Call = { Params: { cart: string }; Body: { cross_sells: Choice[] } };

/**
 * The allowed ids are taken from `offers`, so a new offer there is accepted here without another
 * change.
 */
const choices = bodyWith({
  cross_sells: {
    type: 'array',
    items: record({
      traveller_id: { type: 'integer' },
      cross_sell: record({ id: { enum: offers.map(({ id }) => id) } }),
    }),
  },
});

/**
 * Prices the person as if insured alone, then picks the entry whose first limit equals the offer's
 * coverage, such as 100 for hospital cash. When no entry has that limit, price and tax are both 0.
 */
const priceOf = (account: Account, { plan_code, coverage }: Offer, traveller_id: number) => {
  const asked = { insured_persons: [{ traveller_id }] };
  const { price = 0, tax = 0 } =
    single(plan_code)(insured(account, asked), asked, account.user.country)
      .flatMap(({ pricing }) => pricing)
      .find(({ coverageLimits }) => coverageLimits?.[0]?.limit === coverage) ?? {};
  return { price, tax };
};

const isOfferedTo = (account: Account, { provider, product }: Offer, traveller_id: number) => {
  const age = ageOf(personIn(account, traveller_id));
  const [from, to] = productOf(provider, product).ages;
  // Both ends count: with a range of 18 to 64, somebody aged 18 or 64 gets the offer and somebody
  // aged 65 doesn't.
  return age >= from && age <= to;
};

/** Travellers of a cart with a Canadian trip; the holder is 0. */
const travellersIn = (account: Account, cart: ShoppingCart) => [
  ...new Set(
    quotesIn(account, cart)
      .filter(({ provider }) => provider === 'TUGO')
      .flatMap(({ insured_persons }) => insured_persons)
      .map(({ traveller_id }) => Number(traveller_id ?? 0)),
  ),
];

/**
 * Hospital cash for the holder gives "2 0". `keyOfQuote` has to build exactly the same text from a
 * stored quote, or a choice would never match the quote made from it.
 */
const keyOf = ({ traveller_id, cross_sell }: Choice) => `${cross_sell.id} ${traveller_id}`;
const keyOfQuote = ({ cross_sell, insured_persons: [person] }: Quote) =>
  `${cross_sell} ${person?.traveller_id}`;

/** Not for this step to take away: what the customer came for, and what is paid. */
const isOwn = ({ cross_sell, status }: Quote) => !cross_sell || status !== 'QUOTE';

/**
 * The age is checked again because the choice comes from the request and not straight from the
 * list that GET gave.
 */
const quoteFor = (account: Account, { traveller_id, cross_sell }: Choice) => {
  const offer = offers.find(({ id }) => id === cross_sell.id);
  if (!offer || !isOfferedTo(account, offer, traveller_id)) {
    throw new Refusal(400, 'This isn’t offered to this person.');
  }
  const { price, tax } = priceOf(account, offer, traveller_id);
  const { provider, product, plan_code, coverage } = offer;
  const id = newId();
  return saveQuote(account, {
    id,
    reference_number: String(id),
    provider,
    product,
    status: 'QUOTE',
    request: {},
    premium: price,
    tax_amount: tax,
    discounts: null,
    effective_date: startOf({ insured_persons: [{ traveller_id }] }),
    expiry_date_utc: null,
    insured_persons: [
      {
        id: newId(),
        traveller_id,
        plans: [{ id: newId(), plan_code, price, coverage }],
      },
    ],
    cross_sell: offer.id,
  });
};

export const crossSells = (api: FastifyInstance) => {
  const address = '/user/shopping-cart/cross-sells/:cart';

  api.get<Call>(address, async ({ account, params }) => {
    const travellers = travellersIn(account, cartOf(account, params.cart));
    // `order` is the place in `offers` and is set before empty offers are filtered out, so when
    // only the second offer is left it still has order 1.
    const available = offers.map((offer, order) => ({
      friendly_id: offer.friendly_id,
      order,
      provider: offer.provider,
      product: offer.product,
      meta: { coverage: offer.coverage },
      options: [
        {
          insured_persons: travellers
            .filter((traveller_id) => isOfferedTo(account, offer, traveller_id))
            .map((traveller_id) => {
              const { provider, plan_code, coverage, id } = offer;
              const { price, tax } = priceOf(account, offer, traveller_id);
              const meta = { traveller_id, provider, plan_code, coverage, cross_sell: { id } };
              return { traveller_id, pricing: [{ coverage, total: cents(price + tax), meta }] };
            }),
        },
      ],
    }));
    // An offer that suits nobody is left out. A cart without a trip from TUGO has no travellers
    // here and so gets an empty list.
    return {
      available_cross_sells: available.filter(({ options }) =>
        options.some(({ insured_persons }) => insured_persons.length),
      ),
    };
  });

  // The app sends all that is chosen, each time it gets to this step.
  api.put<Call>(address, choices, async ({ account, params, body }) => {
    const cart = cartOf(account, params.cart);
    // The map drops duplicates: the same offer sent twice for one person is one choice.
    const chosen = new Map(body.cross_sells.map((choice) => [keyOf(choice), choice]));
    const kept = quotesIn(account, cart).filter(
      (quote) => isOwn(quote) || chosen.has(keyOfQuote(quote)),
    );
    // What is already in the cart is struck off, so it keeps its quote and isn't added twice. With
    // a trip and "2 0" in the cart and "1 0" and "2 0" sent, only "1 0" is left to quote, and the
    // cart ends with three items. An empty list sent takes out every unpaid extra.
    for (const quote of kept) chosen.delete(keyOfQuote(quote));
    const added = [...chosen.values()].map((choice) => quoteFor(account, choice));
    // Set last, so a refusal in `quoteFor` leaves the cart's items as they were.
    cart.items = [...kept, ...added].map(({ id }) => ({ policy_id: id }));
    return cart;
  });

  api.delete<Call>(address, choices, async ({ account, params, body }) => {
    const cart = cartOf(account, params.cart);
    const dropped = body.cross_sells.map(keyOf);
    // Only the named extras go, and a paid one stays even when named. The quote itself isn't
    // deleted, it just leaves the cart.
    cart.items = quotesIn(account, cart)
      .filter((quote) => isOwn(quote) || !dropped.includes(keyOfQuote(quote)))
      .map(({ id }) => ({ policy_id: id }));
    return cart;
  });
};
