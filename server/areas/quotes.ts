/*
 * Prices insurance and makes or changes quotes, with the same three routes for each entry in one
 * table of products. Pricing and quoting both go through offer, which finds the provider for the
 * customer's country and works out the prices, so a quote costs what was shown. quote then matches
 * the chosen plans to those prices, adds them up and saves the result, and replyOf trims it for
 * the app. Changing a quote takes the same path, with the earlier one passed along.
 */
import type { FastifyInstance } from 'fastify';
import { dayjs } from '../../src/domain/dates';
import { cents } from '../../src/domain/money';
import type { PersonPricing } from '../../src/domain/pricing';
import { find, keep, newId, type Account } from '../accounts';
import { americanTravel } from '../pricing/americanTravel';
import { canadianTravel } from '../pricing/canadianTravel';
import { chosenItem } from '../pricing/choice';
import type { Prices } from '../pricing/items';
import * as life from '../pricing/life';
import { pandemic } from '../pricing/pandemic';
import { insured, startOf, type Asked } from '../pricing/people';
import { renters } from '../pricing/renters';
import { superVisa, visitorsToCanada } from '../pricing/visitors';
import { groupOfPlan, productOf, providers } from '../products';
import { saveQuote, type Quote } from '../quotes';
import { Refusal } from '../refusal';

/** By address: who insures it in Canada and in the USA, and what it costs. */
type Product = {
  /**
   * A country without a provider here is one where the product isn't sold; offer refuses its
   * customers.
   */
  CA?: string;
  US?: string;
  prices: Prices;
  /** Where the customer has no choice of one. */
  deductible?: number;
  /** The pricing reply, where it isn't simply the prices. */
  reply?: (account: Account, pricing: PersonPricing[], asked: Asked) => unknown;
};

/**
 * Each key becomes part of the addresses: "life/ia" gives /policies/life/ia/pricing/quote,
 * /policies/life/ia/quote and /policies/life/ia/update/:quote.
 */
const products: Record<string, Product> = {
  travel: {
    CA: 'TUGO',
    US: 'IMG',
    prices: (people, asked, country) =>
      (country === 'US' ? americanTravel : canadianTravel)(people, asked, country),
  },
  'travel/msh': { CA: 'MSH_CANADA', US: 'MSH_USA', prices: pandemic },
  'travel/lloyds-vtc': { CA: 'LLOYDS_VTC', prices: visitorsToCanada },
  'travel/lloyds-super-visa': { CA: 'LLOYDS_SUPER_VISA', prices: superVisa },
  'life/ia': {
    CA: 'IA',
    prices: life.group,
    // In the campaign, the prices are narrowed by guaranteedOnly as long as nobody has sent
    // answers. One person with answers is enough to get the full prices.
    reply: (account, pricing, { insured_persons }) => {
      const hasAnswers = insured_persons.some(({ questionnaires }) => questionnaires?.length);
      return account.isInCampaign && !hasAnswers ? pricing.map(life.guaranteedOnly) : pricing;
    },
  },
  'life/kids': { CA: 'MSH_KIDS_CANADA', prices: life.kids },
  'life/hospital-cash-ca': { CA: 'AIG_CANADA', prices: life.single('HOSPITAL_CASH_1') },
  'life/income-protection-ca': { CA: 'AIG_CANADA', prices: life.single('INCOME_PROTECTION_1') },
  'life/teachers-life': { CA: 'TEACHERS_LIFE', prices: life.canadianTermLife },
  'life/add-us': { US: 'AIG_USA', prices: life.single('AIG_US_ADD') },
  'life/occidental-life': {
    US: 'OCCIDENTAL_LIFE',
    prices: life.americanTermLife,
    // Each request for prices stores a new application, whose number the app sends back later for
    // the record checks.
    reply: (account, pricing) => ({
      applicationNumber: keep(account, 'applications', { id: newId() }).id,
      pricing,
    }),
  },
  'property/renter-msi': { US: 'MSI', prices: renters, deductible: 500 },
};

/**
 * Any country other than US is treated as Canada. The provider is checked before anything is
 * priced.
 */
const offer = (account: Account, product: Product, asked: Asked) => {
  const country = account.user.country === 'US' ? 'US' : 'CA';
  const provider = product[country];
  if (!provider) throw new Refusal(400, 'We don’t sell this insurance where you live.');
  const start = startOf(asked);
  return { provider, start, pricing: product.prices(insured(account, asked), asked, country) };
};

/** Until when it is paid: what is paid every month goes on. */
const endOf = (provider: string, start: string, { expiry_date }: Asked) => {
  // Null stands for no end date, not for an unknown one.
  if (providers[provider]?.monthly) return null;
  // The last day is included: without an expiry date, a start on 2026-03-01 runs until the end of
  // 2027-02-28.
  const end = expiry_date ?? dayjs(start).add(1, 'year').subtract(1, 'day').format('YYYY-MM-DD');
  return `${end}T23:59:59Z`;
};

/** People and plans keep their ids when a quote is changed: the app holds on to them. */
const quote = (account: Account, product: Product, asked: Asked, earlier?: Quote): Quote => {
  // Comes before the plans are looked at, so a product that isn't sold here is refused before a
  // missing plan is.
  const { provider, start, pricing } = offer(account, product, asked);
  const insured_persons = asked.insured_persons.map((entry) => {
    const { traveller_id, plans = [] } = entry;
    if (!plans.length) throw new Refusal(400, 'Please choose a plan for everybody.');
    // People are matched by traveller_id, null included. Somebody new to the quote finds no match
    // and gets a new id.
    const before = earlier?.insured_persons.find((person) => person.traveller_id === traveller_id);
    return {
      id: before?.id ?? newId(),
      traveller_id,
      plans: plans.map((plan) => {
        // The price comes from the pricing worked out just now; an amount sent by the app isn't
        // used for it.
        const item = chosenItem(pricing, entry, plan);
        if (!item) throw new Refusal(400, 'We don’t sell this plan. Please choose another one.');
        const { plan_code } = plan;
        // A plan keeps its id only while its code stays the same. A missing price or tax counts as
        // 0, so the sums below don't become NaN.
        return {
          id: before?.plans.find((same) => same.plan_code === plan_code)?.id ?? newId(),
          plan_code,
          price: item.price ?? 0,
          tax: item.tax ?? 0,
          coverage: item.coverageLimits?.[0]?.limit,
          coverage_limits: item.coverageLimits,
          term: item.options?.term,
          deductible: item.deductable ?? product.deductible,
        };
      }),
    };
  });
  // The plans of all people together decide the product and add up to the premium: 40.10 and 25.25
  // make 65.35.
  const plans = insured_persons.flatMap((person) => person.plans);
  const id = earlier?.id ?? newId();
  // The earlier quote is spread first, so fields not named below, such as billing, survive a
  // change. The status goes back to QUOTE, which makes the quote open for payment again.
  return saveQuote(account, {
    ...earlier,
    id,
    reference_number: String(id),
    provider,
    product: groupOfPlan(provider, ...plans.map(({ plan_code }) => plan_code)) ?? '',
    status: 'QUOTE',
    // An update of pandemic cover doesn't repeat that it renews by itself.
    request:
      product.prices === pandemic
        ? { ...asked, auto_renew: (earlier?.request ?? asked).auto_renew }
        : asked,
    premium: cents(plans.reduce((sum, { price }) => sum + price, 0)),
    tax_amount: cents(plans.reduce((sum, { tax }) => sum + tax, 0)),
    discounts: null,
    effective_date: start,
    expiry_date_utc: endOf(provider, start, asked),
    insured_persons,
  });
};

/**
 * Takes the request, premium and status out of what the app receives; the stored quote keeps them.
 */
const replyOf = ({ request, premium, status, ...quote }: Quote) => ({
  ...quote,
  description: productOf(quote.provider, quote.product).name.en,
});

const schema = {
  body: {
    type: 'object',
    properties: { insured_persons: { type: 'array', items: { type: 'object' } } },
  },
};

export const quotes = (api: FastifyInstance) => {
  for (const [path, product] of Object.entries(products)) {
    api.post<{ Body: Asked }>(
      `/policies/${path}/pricing/quote`,
      { schema },
      async ({ account, body }) => {
        const { pricing } = offer(account, product, body);
        // Products without a reply of their own send the bare prices.
        return product.reply?.(account, pricing, body) ?? pricing;
      },
    );

    api.post<{ Body: Asked }>(`/policies/${path}/quote`, { schema }, async ({ account, body }) =>
      replyOf(quote(account, product, body)),
    );

    // The earlier quote is looked up in the caller's account before quote runs, so nothing is
    // priced or saved if that lookup throws.
    api.put<{ Params: { quote: string }; Body: Asked }>(
      `/policies/${path}/update/:quote`,
      { schema },
      async ({ account, params, body }) =>
        replyOf(quote(account, product, body, find<Quote>(account, 'quotes', params.quote))),
    );
  }
};
