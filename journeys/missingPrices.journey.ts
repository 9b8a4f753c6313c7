import type { PersonPricing, PriceItem } from '../src/domain/pricing';
import { journey, type Customer, type Setting } from './support/journey';
import { rentersSteps } from './support/renters';
import { host, inFiveDays, inTwelveDays } from './support/visitors';

const amountOf = ({ options, coverageLimits }: PriceItem) =>
  options?.contents_coverage ?? coverageLimits?.[0]?.limit;

/** Takes the price off an amount, or off all of them: for everybody, or from a place in the reply on. */
const without =
  (amount?: number, from = 0) =>
  (reply: PersonPricing[]) =>
    reply.map((entry, place) => ({
      ...entry,
      pricing: entry.pricing.map((plan) =>
        place >= from && (amount ?? amountOf(plan)) === amountOf(plan)
          ? { ...plan, price: null }
          : plan,
      ),
    }));

type Product = {
  setting: Setting;
  path: string;
  /** From home to the request for prices. */
  ask: (customer: Customer) => Promise<unknown>;
  /** By default Continue. */
  askAgain?: (customer: Customer) => Promise<unknown>;
  /** What is chosen at first if it has a price, and what takes its place. */
  recommended: [amount: number, row: RegExp];
  chosen: RegExp;
  /** How many people have a price although others lack it. */
  priced?: number;
  /** From the price to the summary. */
  accept?: (customer: Customer) => Promise<number>;
};

const products: Record<string, Product> = {
  'hospital cash': {
    setting: { customer: { province: 'AB' } },
    path: 'life/hospital-cash-ca',
    ask: ({ begin }) => begin('hospitalCash'),
    recommended: [75, /^\$75/],
    chosen: /^\$50/,
  },
  'accident cover': {
    setting: { customer: { province: 'AB' }, locale: 'fr-CA' },
    path: 'life/ia',
    ask: ({ begin }) => begin('accident'),
    recommended: [200_000, /^200/],
    chosen: /^150/,
  },
  'cover for two visitors': {
    setting: { customer: { ...host, province: 'AB' } },
    path: 'travel/lloyds-vtc',
    ask: async ({ answerQuestions, begin, pickDay, goOn }) => {
      await begin('visitors', 'Ana', 'Luis');
      await answerQuestions('visitors');
      await pickDay(inFiveDays);
      await pickDay(inTwelveDays);
      await goOn();
    },
    recommended: [50_000, /^\$50/],
    chosen: /^\$100/,
    priced: 1,
  },
  'renters insurance': {
    setting: { customer: {}, locale: 'en-US' },
    path: 'property/renter-msi',
    ask: async (customer) => {
      await customer.openProduct('renters');
      await customer.answerQuestions('renters');
      await rentersSteps(customer).chooseDate();
    },
    askAgain: (customer) => rentersSteps(customer).confirmDate(),
    recommended: [10_000, /^\$10,/],
    chosen: /^\$20/,
    accept: async (customer) => {
      const price = await rentersSteps(customer).acceptQuote();
      await customer.press('no');
      return price;
    },
  },
};

for (const [name, product] of Object.entries(products)) {
  const { setting, path, ask, askAgain, recommended, chosen, priced, accept } = product;
  journey(
    `A customer isn’t sold ${name} without a price, and buys what has one`,
    async (customer) => {
      const { step, fault, seeAlert, choice, isTicked, goOn, acceptPrice, pay } = customer;
      const [amount, row] = recommended;
      const priceWith = (reply: unknown) =>
        fault(`/policies/${path}/pricing/quote`, 'odd', { reply });
      await step('is told that there are no prices, and stays', async () => {
        priceWith(without(undefined, priced));
        await ask(customer);
        await seeAlert('error:modal:p:title');
      });
      await step('tries again, and finds another amount chosen', async () => {
        priceWith(without(amount, priced));
        await (askAgain?.(customer) ?? goOn());
        await isTicked(chosen);
        expect(await choice(row).count()).toBe(0);
      });
      await step('pays', async () => {
        await pay({ price: await (accept?.(customer) ?? acceptPrice()) });
      });
    },
    setting,
  );
}
