/*
 * Turns a cart into what the app shows at checkout. The quotes of the cart are looked up and split
 * by status: while one is still unpaid, the answer is an offer with prices, terms and
 * questionnaires; otherwise it is a receipt with the next payments and a banner. Both are built on
 * the same head for each policy and the same rules for names and product groups. Nothing is stored
 * here; the account is only read.
 */
import { formateAddress } from '../src/domain/addresses';
import { cents } from '../src/domain/money';
import type { ShoppingCart } from '../src/domain/payments';
import { listOf, personIn, type Account } from './accounts';
import { quotesIn } from './carts';
import { creditsFor, nextPayment, planOf } from './payments';
import { groupOfPlan, productOf, providers } from './products';
import type { InsuredPerson, Plan, Quote } from './quotes';

/**
 * `policy_id` is the id of a quote, and an offer lists only the entries that match its own.
 */
export type Beneficiary = { id: number; policy_id: number; name: string; disbursement: number };

/**
 * Adding fractions leaves remainders (0.1 + 0.2 is 0.30000000000000004), so the total goes through
 * `cents` once at the end. An empty list gives the `cents` of 0.
 */
const sum = (amounts: number[]) => cents(amounts.reduce((total, amount) => total + amount, 0));
/**
 * A text key that takes the place of the expiry day when a policy has none, so a reader of
 * `dates.expiry` can't assume a date.
 */
const ongoing = 'i18n:ca:my_policies:my_policies:p:ongoing';

/**
 * The currency follows the provider's country, not the customer's. A provider that isn't in the
 * list counts as Canadian.
 */
const money = ({ provider }: Quote, value: number) => ({
  value,
  currency_code: providers[provider]?.country === 'US' ? 'USD' : 'CAD',
});

/** A line with an amount of cover, or none without an amount. */
const amountField = (quote: Quote, title: string, amount?: number | null) =>
  amount ? [{ title, value: { ...money(quote, amount), hidden_decimal: true } }] : [];

/** A policy keeps the names that it was bought with. */
export const nameIn = (account: Account, person: InsuredPerson) => {
  // The first name decides for both: if it is there, the last name is also taken from the policy,
  // so that old and current names never mix.
  const { first_name, last_name } = person.first_name
    ? person
    : personIn(account, person.traveller_id);
  // Exactly these two, in this order, because `fullName` joins every value of the object. Another
  // field here would turn up in the printed name.
  return { first_name, last_name };
};
const fullName = (account: Account, person: InsuredPerson) =>
  Object.values(nameIn(account, person)).join(' ');

/**
 * A choice of false made later must beat a true in the request, hence `??` and not `||`. The
 * result is undefined if neither says anything.
 */
export const autoRenews = ({ auto_renew, request }: Quote) => auto_renew ?? request.auto_renew;

/**
 * A plan whose code belongs to no group counts towards the quote's own product.
 */
const groupOf = ({ provider, product }: Quote, { plan_code }: Plan) =>
  groupOfPlan(provider, plan_code) ?? product;

const groupsOf = (quote: Quote) => {
  const plans = quote.insured_persons.flatMap((person) => person.plans);
  // The quote's own product comes first, then further groups in the order of their plans, each
  // once: product A with plans in A, B and B gives A, B.
  return [...new Set([quote.product, ...plans.map((plan) => groupOf(quote, plan))])];
};

/** A policy is named after everything that it insures. */
export const nameOf = (quote: Quote) => {
  const names = groupsOf(quote).map((group) => productOf(quote.provider, group).name);
  const inLanguage = (language: 'en' | 'fr') =>
    names.flatMap((name) => name[language] ?? []).join(', ');
  // Names without a French text are left out of the list. If none has one, the empty string
  // becomes undefined instead of a blank name.
  return { en: inLanguage('en'), fr: inLanguage('fr') || undefined };
};

/** What stands on the card of a policy before and after the purchase. */
const headOf = (quote: Quote) => ({
  policy_id: quote.id,
  provider_friendly_id: quote.provider,
  product_group_id: quote.product,
  product_group_ids: groupsOf(quote),
  reference_number: quote.reference_number,
  dates: {
    effective: quote.effective_date,
    expiry: quote.expiry_date_utc?.slice(0, 10) ?? ongoing,
  },
});

/**
 * The total here is the full premium with tax, before credits, which only `pricesOf` takes off. In
 * the list of limits the first entry is skipped when looking for critical illness: limits of
 * 250,000 and then 25,000 marked CI give a line of 25,000.
 */
const offerOf = (account: Account, quote: Quote) => {
  const isMonthly = providers[quote.provider]?.monthly;
  const [home] = quote.request.insured_property ?? [];
  return {
    ...headOf(quote),
    auto_renew: { status: autoRenews(quote) },
    footer_text: isMonthly && 'i18n:quote_summary:p:recurring_billing_cancel_anytime',
    total: {
      ...money(quote, cents(quote.premium + quote.tax_amount)),
      suffix: isMonthly && 'i18n:p:per_month',
    },
    insureds: quote.insured_persons.map((person) => ({
      name: fullName(account, person),
      products: person.plans.map((plan) => ({
        product_group_name: groupOf(quote, plan),
        show_beneficiaries: providers[quote.provider]?.line === 'LIFE_INSURANCE',
        custom_fields: [
          ...amountField(quote, 'i18n:quote_summary:coverage', plan.coverage),
          ...amountField(
            quote,
            'i18n:pricing:p:critical_illness_insurance',
            plan.coverage_limits?.slice(1).find(({ category }) => category === 'CI')?.limit,
          ),
        ],
      })),
    })),
    beneficiaries: listOf<Beneficiary>(account, 'beneficiaries').filter(
      ({ policy_id }) => policy_id === quote.id,
    ),
    address: home?.address && {
      street_name: formateAddress(home.address.address, home.address.address2),
      city: home.address.city,
      province_or_state: home.address.province,
      postal: home.address.postal,
    },
    payment_failure: quote.payment_failure ?? false,
  };
};

/** What a cart costs now, with what it is made of. */
const pricesOf = (account: Account, quotes: [Quote, ...Quote[]]) => {
  // The sums are shown in the currency of the first quote, so all quotes of a cart must share one.
  // The tuple type guarantees that there is a first.
  const [first] = quotes;
  const due = sum(quotes.map((quote) => planOf(quote).due));
  // Credits are worked out once against the sum, not per quote, so that they can't be counted
  // twice. With 50 due and credits of 20, the total is 30 and the gift card 20; without credits
  // that line is left out.
  const credits = creditsFor(account, due);
  return {
    total: money(first, cents(due - credits)),
    premium: money(first, sum(quotes.map(({ premium }) => premium))),
    sales_tax: money(first, sum(quotes.map(({ tax_amount }) => tax_amount))),
    gift_card: credits ? money(first, credits) : undefined,
    policies: quotes.map((quote) => {
      // Each plan is counted in exactly one group, because `groupsOf` and the filter below both
      // rely on `groupOf`.
      const plans = quote.insured_persons.flatMap((person) => person.plans);
      const { instalments, monthly } = planOf(quote);
      return {
        provider_friendly_id: quote.provider,
        product_groups: groupsOf(quote).map((id) => ({
          id,
          price: money(
            quote,
            sum(plans.filter((plan) => groupOf(quote, plan) === id).map(({ price }) => price)),
          ),
        })),
        custom_fields:
          instalments && monthly
            ? [{ title: 'i18n:text:monthly', value: money(quote, monthly) }]
            : [],
      };
    }),
  };
};

const boughtOf = (account: Account, quotes: Quote[]) => ({
  policies: quotes.map((quote) => ({
    ...headOf(quote),
    auto_renew: autoRenews(quote) ?? false,
    insured_names: quote.insured_persons.map((person) => fullName(account, person)),
  })),
  recurring_payment_info: quotes.flatMap((quote) => {
    // Quotes with no next payment or no card yield no entry, so this list can be shorter than the
    // policies and isn't matched to them by position. Noon UTC keeps the calendar day the same
    // across the Americas.
    const next = nextPayment(account, quote);
    return next && quote.card
      ? [
          {
            card: quote.card.brand,
            last4: quote.card.last4,
            amount: money(quote, next.amount),
            date_next_payment: `${next.day}T12:00:00Z`,
          },
        ]
      : [];
  }),
  // Whoever has no life insurance yet is asked about it.
  banner:
    account.user.country === 'CA' && !quotes.some(({ provider }) => provider === 'IA')
      ? { provider_id: 'IA', product_group_id: 'life' }
      : null,
});

/** A cart before the purchase, after it, or with what is left of it when a part was refused. */
export const summaryOf = (account: Account, cart: ShoppingCart) => {
  const quotes = quotesIn(account, cart);
  // Taking the first one apart proves to the compiler that the list for `pricesOf` isn't empty. In
  // a cart of two with one already bought, policies and terms cover both, but prices and
  // questionnaires only the unpaid one. With nothing unpaid, an empty cart included, the receipt
  // is returned.
  const [next, ...others] = quotes.filter(({ status }) => status === 'QUOTE');
  if (!next) return boughtOf(account, quotes);
  return {
    policies: quotes.map((quote) => offerOf(account, quote)),
    pricing_details: pricesOf(account, [next, ...others]),
    terms_and_conditions: quotes.map(({ provider, product }) => ({
      provider_friendly_id: provider,
      product_group_id: product,
    })),
    questionnaires: [next, ...others].flatMap(({ id, provider, cross_sell, insured_persons }) =>
      // Whoever takes it beside a trip hasn't been asked anything yet.
      cross_sell && provider === 'IA'
        ? [
            {
              provider_friendly_id: 'IA',
              questionnaire_friendly_id: 'life_eligibility',
              policy_id: id,
              traveller_id: insured_persons[0]?.traveller_id,
              meta: { policies: [id] },
            },
          ]
        : [],
    ),
  };
};
