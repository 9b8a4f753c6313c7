/*
 * Buys visitor cover from the home screen to the policy and compares the screens with the quotes
 * and payments held for the account. A table of cases feeds one shared journey, whose branches
 * cover a long stay paid by instalments and a change of cover; the price read on the way is handed
 * to the payment. A second journey breaks off between payment and confirmation and checks that one
 * quote and one payment remain. The steps build on each other's screens and variables, so their
 * order matters.
 */
import { paymentsOf } from '../server/payments';
import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import { amountIn, type Locale } from './support/texts';
import { host, inFiveDays, inTwelveDays, largeAmount, visitorSteps } from './support/visitors';

type Purchase = {
  locale: Locale;
  people: readonly string[];
  /**
   * Decides four things in the journey: the product opened, whether an end date is picked, whether
   * a payment plan follows the quote, and the last day expected on the policy.
   */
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

// Each entry registers a journey of its own as the module loads. The key becomes the end of its
// title, so it has to read well after "buys".
for (const [name, { locale, people, isSuperVisa, changesCover, bought }] of Object.entries(
  purchases,
)) {
  journey(
    `A customer buys ${name}`,
    async (customer) => {
      const { account, step, see, tick, choice, goOn, goBack, pickDay } = customer;
      const { answerQuestions, openProduct, acceptPrice, seeSummary, readDue, pay } = customer;
      const visitor = visitorSteps(customer);
      let price: number | undefined;
      let instalment: number | undefined;

      await step('chooses who comes', async () => {
        await openProduct(isSuperVisa ? 'superVisa' : 'visitors');
        await tick(...people);
        await visitor.goOnWith(people);
      });
      await step('answers the insurer', () => answerQuestions('visitors'));
      await step('chooses the dates', async () => {
        await pickDay(inFiveDays);
        // The long stay takes a start date alone; its end is worked out in the policy check below.
        if (!isSuperVisa) await pickDay(inTwelveDays);
        await goOn();
        await visitor.seeQuote();
      });
      await step('accepts the quote', async () => {
        price = await acceptPrice();
        if (isSuperVisa) {
          await see('text:choose_your_payment_plan');
          await tick('text:monthly');
          const plan = await choice('text:monthly').innerText();
          instalment = amountIn(plan);
          // An insurer may leave out what is due now.
          const [due] = /\S+(?= today)/.exec(plan) ?? [];
          // With "$120.50 today" in the label, the lookahead leaves "today" out and due is
          // "$120.50". Without a match, the empty array makes due undefined, and the payment then
          // gets no price to compare.
          price = due ? amountIn(due) : undefined;
          await goOn();
        }
        await seeSummary();
      });
      if (changesCover) {
        await step('changes the cover', async () => {
          // Read before going back, because that leaves the summary that shows it.
          const before = await readDue();
          await goBack();
          await tick(largeAmount);
          // Replaces the first price, so that the payment is held against the larger cover.
          price = await acceptPrice();
          await seeSummary();
          expect(await readDue()).toBeGreaterThan(before);
        });
      }
      let amount = 0;
      await step('pays', async () => (amount = await pay({ price })));
      // The long stay ends one year less a day after its start: from the 10th of a month to the
      // 9th, a year later. With instalments the policy shows the instalment, otherwise the amount
      // paid.
      await step('finds the policy', () =>
        customer.findPolicy({
          people,
          from: inFiveDays,
          to: isSuperVisa ? inFiveDays.add(1, 'year').subtract(1, 'day') : inTwelveDays,
          amount: instalment ?? amount,
        }),
      );
      // The host lives in Ontario, so every amount above includes sales tax.
      expect(quotesOf(account)[0]?.tax_amount).toBeGreaterThan(0);
      // The array must match in length too, so a second quote would fail here, even after a change
      // of cover. Fields that the case doesn't name are ignored.
      expect(quotesOf(account)).toMatchObject([{ status: 'APPROVED', ...bought }]);
    },
    { locale, customer: host },
  );
}

journey(
  'A customer whose purchase is unconfirmed finds no way to a second quote',
  async (customer) => {
    const { account, answerQuestions, begin, page, step, fault } = customer;
    const { see, press, button, pickDay, goOn } = customer;
    const visitor = visitorSteps(customer);
    await step('gets a quote', async () => {
      await begin('visitors', 'Ana');
      await answerQuestions('visitors');
      await pickDay(inFiveDays);
      await pickDay(inTwelveDays);
      await goOn();
      await visitor.seeQuote();
      await goOn();
      await customer.seeSummary();
    });
    await step('pays, but the cart can’t be read afterwards', async () => {
      await customer.chooseCard();
      // The fault is set as the purchase request leaves, so earlier reads of the summary can't use
      // it up. The request itself goes through, and the payment is made.
      await page.route('**/api/purchase/**', (route) => {
        fault('/user/shopping-cart/quote-summary/*');
        return route.continue();
      });
      await press('button:buy_now');
      // Waiting for this title comes first: count() doesn't wait, and would also give 0 on a
      // screen that is still loading.
      await see('quote_summary:unconfirmed:title');
      expect(await customer.text('quote_summary:due_now').count()).toBe(0);
    });
    await step('tries to go back, and can only leave', async () => {
      expect(await button('button:go_back').count()).toBe(0);
      await customer.systemBack();
      await press('yes');
      await customer.isClosed();
    });
    await step('opens the product again, and sees the policy', async () => {
      await press('vtc:title');
      await see('My Policies');
    });
    // Leaving and opening the product again must have added neither a quote nor a payment.
    expect(quotesOf(account)).toHaveLength(1);
    expect(paymentsOf(account)).toHaveLength(1);
  },
  { customer: host },
);
