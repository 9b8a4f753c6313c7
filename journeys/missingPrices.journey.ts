import type { PersonPricing, PriceItem } from '../src/domain/pricing';
import { journey, type Customer, type Setting } from './support/journey';
import { rentersSteps } from './support/renters';
import { host, inFiveDays, inTwelveDays } from './support/visitors';

const amountOf = ({ options, coverageLimits }: PriceItem) =>
  Number(options?.contents_coverage ?? coverageLimits?.[0]?.limit);

const withoutAmount = ({ options, ...plan }: PriceItem) => ({
  ...plan,
  coverageLimits: null,
  ...(options && { options: { ...options, contents_coverage: null } }),
});

/** Takes the price off an amount, or off all of them. One more plan has a price, but doesn't say how much it insures. */
const without = (amount?: number) => (reply: PersonPricing[]) =>
  reply.map((entry) => ({
    ...entry,
    pricing: [
      ...entry.pricing.map((plan) =>
        (amount ?? amountOf(plan)) === amountOf(plan) ? { ...plan, price: null } : plan,
      ),
      ...entry.pricing.slice(0, 1).map(withoutAmount),
    ],
  }));

type Product = {
  setting: Setting;
  path: string;
  /** From home to the request for prices. */
  ask: (customer: Customer) => Promise<unknown>;
  /** By default Continue. */
  askAgain?: (customer: Customer) => Promise<unknown>;
  /** The amount without a price, and what is chosen at first among the others. */
  missing: [amount: number, row: RegExp];
  chosen: RegExp;
  /** From the price to the summary. */
  accept?: (customer: Customer) => Promise<number>;
};

const products: Record<string, Product> = {
  'hospital cash': {
    setting: { customer: { province: 'AB' } },
    path: 'life/hospital-cash-ca',
    ask: ({ begin }) => begin('hospitalCash'),
    missing: [75, /^\$75/],
    chosen: /^\$50/,
  },
  'accident cover': {
    setting: { customer: { province: 'AB' }, locale: 'fr-CA' },
    path: 'life/ia',
    ask: ({ begin }) => begin('accident'),
    missing: [200_000, /^200/],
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
    missing: [25_000, /^\$25/],
    chosen: /^\$50/,
  },
  'renters insurance': {
    setting: { customer: {}, locale: 'en-US' },
    path: 'property/renter-msi',
    ask: async (customer) => {
      await customer.openProduct('renters');
      await customer.press('yes');
      await customer.answerQuestions('renters');
      await rentersSteps(customer).chooseDate();
    },
    askAgain: (customer) => rentersSteps(customer).confirmDate(),
    missing: [10_000, /^\$10,/],
    chosen: /^\$20/,
    accept: async (customer) => {
      const price = await rentersSteps(customer).acceptQuote();
      await customer.answerQuestions('rentersLandlord');
      return price;
    },
  },
};

for (const [name, product] of Object.entries(products)) {
  const { setting, path, ask, askAgain, missing, chosen, accept } = product;
  journey(
    `A customer isn’t sold ${name} without a price, and buys what has one`,
    async (customer) => {
      const { step, fault, seeAlert, choice, isTicked, goOn, acceptPrice, pay } = customer;
      const [amount, row] = missing;
      const priceWith = (reply: unknown) =>
        fault(`/policies/${path}/pricing/quote`, 'odd', { reply });
      await step('is told that there are no prices, and stays', async () => {
        priceWith(without());
        await ask(customer);
        await seeAlert('error:modal:p:title');
      });
      await step('tries again, and finds another amount chosen', async () => {
        priceWith(without(amount));
        await (askAgain?.(customer) ?? goOn());
        await isTicked(chosen);
        expect(await choice(row).count()).toBe(0);
        expect(await choice(/^\$?0/).count()).toBe(0);
      });
      await step('pays', async () => {
        await pay({ price: await (accept?.(customer) ?? acceptPrice()) });
      });
    },
    setting,
  );
}
