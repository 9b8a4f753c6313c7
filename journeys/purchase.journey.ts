import { paymentsOf } from '../server/payments';
import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import type { Locale } from './support/customer';
import { handsOf, host, inFiveDays, inTwelveDays } from './support/visitors';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

type Purchase = {
  locale: Locale;
  people: readonly string[];
  isSuperVisa?: boolean;
  /** Sees the price of the recommended amount first, and wants another after all. */
  changesCover?: boolean;
  /** What the agency must have noted, beside the price. */
  bought: object;
};

/** From the home screen to the policy: what is charged is what the customer saw last, and it is charged once. */
const purchases: Record<string, Purchase> = {
  'cover for a visiting family': {
    locale: 'fr-CA',
    people: ['Ana', 'Luis', 'Pia'],
    bought: { provider: 'LLOYDS_VTC', request: { price_group: 'FAMILY' } },
  },
  'a Super Visa by instalments': {
    locale: 'en-CA',
    people: ['Ana'],
    isSuperVisa: true,
    bought: {
      provider: 'LLOYDS_SUPER_VISA',
      billing: 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE',
    },
  },
  'more cover than was quoted first': {
    locale: 'en-CA',
    people: ['Ana'],
    changesCover: true,
    bought: { insured_persons: [{ plans: [{ coverage: 100000 }] }] },
  },
};

for (const [name, { locale, people, isSuperVisa, changesCover, bought }] of Object.entries(
  purchases,
)) {
  const setting = host(locale);
  journey(
    `A customer buys ${name}`,
    async ({ page, step, photograph }) => {
      const { say, flow, press, see, tick, goOn, ...hands } = handsOf(page, locale);
      const due = flow.getByRole('button', { name: new RegExp(say('quote_summary:due_now'), 'i') });
      const readDue = async () => Number((await due.textContent())?.replace(/\D/g, '')) / 100;

      await step('chooses who comes', async () => {
        await hands.open(isSuperVisa ? 'super_visa:title' : 'visitors_insurance:title');
        for (const person of people) await tick(isSuperVisa ? 'radio' : 'checkbox', person);
        await hands.goOnWith(people);
      });
      await step('answers the insurer', hands.answer);
      await step('chooses the dates', async () => {
        await hands.pickDay(inFiveDays);
        if (!isSuperVisa) await hands.pickDay(inTwelveDays);
        await goOn();
        await hands.seeQuote();
      });
      await step('accepts the quote', async () => {
        await goOn();
        if (isSuperVisa) {
          await see(say('text:choose_your_payment_plan'));
          await hands.isReady();
          await tick('radio', say('text:monthly'));
          await goOn();
        }
        await hands.seeSummary();
      });
      if (changesCover) {
        await step('changes the cover', async () => {
          const before = await readDue();
          await hands.goBack();
          await tick('radio', hands.large);
          // A second tap right after the first counts as the same.
          await page.waitForTimeout(2000);
          await goOn();
          await hands.seeSummary();
          expect(await readDue()).toBeGreaterThan(before);
        });
      }
      const price = await readDue();
      await step('pays', async () => {
        await press(say('button:buy_now'));
        await press(say('button:accept_continue'));
        await press(/4242/);
        await photograph(`purchase ${name}`);
        await press(say('button:buy_now'));
        await see(say('payment:success'));
        await hands.isReady();
        await photograph(`purchased ${name}`);
      });

      const { account } = setting.prepared;
      expect(quotesOf(account)).toMatchObject([{ status: 'APPROVED', ...bought }]);
      expect(paymentsOf(account)).toMatchObject([{ amount: price }]);
    },
    setting,
  );
}
