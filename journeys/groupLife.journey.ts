import { homeOf } from '../server/customers';
import { quotesOf } from '../server/quotes';
import { cents } from '../src/domain/money';
import { coverOf } from './support/customer';
import { amountRow, boughtAmounts, groupProducts, spouse } from './support/groupLife';
import { journey, type Customer } from './support/journey';

const closed = 'The agency is closed for a moment.';
const whoIsInsured = 'life:select_insurers:p:title';
const fitness = 'life:questionnaires:p:fitness_title';
const none = /^(None of the above|Aucune de ces réponses)/;

const stepsOf = (customer: Customer) => {
  const { account, find, goOn, openProduct, pay, press, read, see, seeSummary, tap, tick } =
    customer;
  return {
    open: async (product: keyof typeof groupProducts, name = 'Marie') => {
      const [tab, tile, card] = groupProducts[product];
      await openProduct(tab, tile, card);
      await tick(name);
      await goOn();
    },
    answerHabits: async () => {
      await press('p:female', 'radio');
      await press('no', 'radio');
    },
    /** "None of the above" on all five pages, unless another answer is given for the first. */
    answerHealthQuestions: async (first = none) => {
      for (const answer of [first, none, none, none, none]) {
        await tap(find('checkbox', answer, { checked: false }).first());
        await goOn();
      }
    },
    /** Confirms the height and weight that the pickers start with. */
    enterMeasures: async () => {
      await see(fitness);
      for (const measure of ['p:height', 'p:weight']) {
        await tap(find('button', measure));
        await press('button:confirm');
      }
    },
    /** Expects the summary and the one bought policy to hold these amounts, and its premium to be the price on the bar. */
    buy: async (price: number, amounts: Record<string, number>) => {
      await seeSummary();
      await tap(find('button', 'quote_summary:coverage_details'));
      for (const amount of Object.values(amounts)) await read(amountRow(amount));
      const paid = await pay();
      expect(boughtAmounts(account)).toEqual(amounts);
      const policy = quotesOf(account).at(-1)!;
      expect([policy.premium, cents(price + policy.tax_amount)]).toEqual([price, paid]);
      return policy;
    },
  };
};

for (const locale of ['en-CA', 'fr-CA'] as const) {
  journey(
    `A Canadian insures their spouse against accidents, through failures and a change of mind (${locale})`,
    async (customer) => {
      const { step, account, acceptPrice, fault, find, goBack, goOn, isTicked, press } = customer;
      const { see, seeAlert, seeSummary, tick } = customer;
      const { open, buy } = stepsOf(customer);
      await step('stays with the choice when no prices come', async () => {
        fault('/policies/life/ia/pricing/quote');
        await open('accident', 'Paul');
        await seeAlert(closed);
        await isTicked('Paul');
        await goOn();
        await isTicked(amountRow(200_000));
      });
      await step('reads the benefits, and the wording above them', async () => {
        await press('add_coverage:p:see_full_list');
        await press('add_coverage_detail:p:section1_wording', 'link');
        await press('button:got_it');
        await see('add_coverage_detail:p:title');
        await press('button:close');
        await find('tab', 'add_coverage:p:exclusion_title').click();
      });
      await step('keeps the amount when the quote is refused', async () => {
        await tick(amountRow(100_000));
        fault('/policies/life/ia/quote');
        await goOn();
        await seeAlert(closed);
        await isTicked(amountRow(100_000));
        await goOn();
        await seeSummary();
      });
      await step('goes back for more, and pays for that', async () => {
        await goBack();
        await tick(amountRow(150_000));
        const policy = await buy(await acceptPrice(), { IA_ADD: 150_000 });
        expect(policy.insured_persons).toMatchObject([{ first_name: 'Paul' }]);
        expect(quotesOf(account)).toHaveLength(1);
      });
    },
    { locale, customer: { family: [spouse] } },
  );
}

journey(
  'Only an adult who lives with the customer can be named their spouse',
  async (customer) => {
    const { step, account, button, choice, goOn, press, read, see, tick } = customer;
    await step('sees who can be insured', async () => {
      await customer.openProduct(...groupProducts.accident);
      await read('life:select_insurers:p:ineligible');
      await choice('Marie', { checked: true, disabled: true }).waitFor();
      await choice('Zoé', { disabled: true }).waitFor();
    });
    await step('names somebody who lives elsewhere', async () => {
      await tick('Luc');
      await goOn();
      await press('yes');
      await see('life:is_same_spouse_address:modal:title');
      await press('button:got_it');
    });
    await step('says that a friend is not their spouse', async () => {
      await tick('Paul');
      await goOn();
      await press('no');
      await choice('Paul', { checked: false }).waitFor();
      expect(await button('button:continue').isEnabled()).toBe(false);
    });
    await step('says that he is after all', async () => {
      await tick('Paul');
      await goOn();
      await press('yes');
      await see('add_coverage:p:title');
      expect(account.records.travellers?.[0]).toMatchObject({ relationship: 'SPOUSE' });
    });
  },
  {
    customer: {
      family: [
        { ...spouse, relationship: 'OTHER' },
        { ...homeOf({}), first_name: 'Luc', age: 45, city: 'Ottawa' },
        { first_name: 'Zoé', age: 8, relationship: 'CHILD' },
      ],
      policies: [coverOf('life/ia', { plan_code: 'IA_ADD', coverage: 50_000 })],
    },
  },
);

journey(
  'A customer in a territory without service is sent to their profile',
  async ({ step, find, openProduct, press, see, isClosed }) => {
    await step('opens a life product', async () => {
      await openProduct(...groupProducts.accident);
      await see('no_service:p:title');
      expect(await find('button', 'button:go_back').count()).toBe(0);
    });
    await step('goes to the profile', async () => {
      await press('no_service:button:edit_profile');
      await isClosed();
      await find('tab', 'bottomtab:p:profile', { selected: true }).waitFor();
    });
  },
  { customer: { province: 'NU' } },
);

journey(
  'A Canadian takes the guaranteed offer of group life after a failed health check, with both other covers',
  async (customer) => {
    const { step, acceptPrice, choice, fault, goOn, isTicked, press, see, seeAlert } = customer;
    const { systemBack, tick } = customer;
    const { open, answerHabits, answerHealthQuestions, enterMeasures, buy } = stepsOf(customer);
    await step('is offered one amount without questions', async () => {
      await open('life');
      await answerHabits();
      await isTicked(amountRow(50_000));
      expect(await choice(/000/).count()).toBe(1);
    });
    await step('asks for more, and keeps the guaranteed amount', async () => {
      await press('life_coverage:p:check_eligibility');
      await answerHealthQuestions(/./);
      await enterMeasures();
      await goOn();
      await see('life_coverage:p:higher_offer_title');
      await press('button:got_it');
      await isTicked(amountRow(50_000));
      expect(await choice(/000/).count()).toBe(1);
    });
    await step('closes the question about beneficiaries, then meets a refused quote', async () => {
      await goOn();
      await see('beneficiaries:p:add_title');
      await systemBack();
      await goOn();
      fault('/policies/life/ia/quote');
      await press('beneficiaries:button:no');
      await seeAlert(closed);
    });
    await step('opens the beneficiaries, and goes on without any', async () => {
      await goOn();
      await press('beneficiaries:button:yes');
      await see('beneficiaries:p:select_title');
      await systemBack();
      await goOn();
      await press('beneficiaries:button:no');
    });
    await step('adds critical illness cover', async () => {
      await see('ci_upsell:p:title');
      await customer.read('p:limited_time_offer');
      await tick(amountRow(25_000));
      await goOn();
    });
    await step('adds accident cover and pays', async () => {
      await press('p:view_more_options');
      await tick(amountRow(250_000));
      await buy(await acceptPrice(), { IA_LIFE: 50_000, IA_CI: 25_000, IA_ADD: 250_000 });
    });
  },
  { customer: { isInCampaign: true } },
);

journey(
  'A Quebecer passes the health check for more group life, with both other covers',
  async (customer) => {
    const { step, acceptPrice, goOn, isTicked, press, see, systemBack, tick } = customer;
    const { open, answerHabits, answerHealthQuestions, enterMeasures, buy } = stepsOf(customer);
    await step('answers the health questions by choice', async () => {
      await open('life');
      await answerHabits();
      await press('life_coverage:p:see_full_list');
      await customer.read(/^50\s000\s?\$$/);
      await press('button:close');
      await press('life_coverage:p:check_eligibility');
      await answerHealthQuestions();
      await enterMeasures();
      await goOn();
      await isTicked(amountRow(100_000));
    });
    await step('ticks critical illness cover, and goes back without it', async () => {
      await goOn();
      await press('beneficiaries:button:no');
      await see('ci_upsell:p:title');
      await tick(amountRow(50_000));
      await systemBack();
      await see('life_coverage:p:title');
    });
    await step('chooses less life cover', async () => {
      await tick(amountRow(75_000));
      await goOn();
      await press('beneficiaries:button:no');
    });
    await step('adds both covers and pays', async () => {
      await see('ci_upsell:p:title');
      await tick(amountRow(25_000));
      await goOn();
      await see('add_upsell:p:title');
      await tick(amountRow(100_000));
      const amounts = { IA_LIFE: 75_000, IA_CI: 25_000, IA_ADD: 100_000 };
      const { request } = await buy(await acceptPrice(), amounts);
      const answers = ['q1a3', 'q2a5', 'q3a5', 'q4a9', 'q5a4', 'q6a5'];
      expect(request.insured_persons).toMatchObject([{ questionnaires: [{ data: { answers } }] }]);
    });
  },
  { locale: 'fr-CA', customer: { province: 'QC', isInCampaign: true } },
);

journey(
  'A Canadian adds group life to critical illness cover, goes back from the summary and declines it',
  async (customer) => {
    const { step, account, choice, fault, goBack, goOn, press, readPrice, see } = customer;
    const { seeAlert, seeSummary, tick } = customer;
    const { open, answerHabits, answerHealthQuestions, enterMeasures, buy } = stepsOf(customer);
    await step('answers the required health questions', async () => {
      await open('illness', 'Paul');
      await answerHabits();
      await answerHealthQuestions();
      await enterMeasures();
    });
    await step('is not declined when the connection breaks', async () => {
      fault('/policies/life/ia/pricing/quote', 'lose');
      await goOn();
      await seeAlert(/./);
      await see(fitness);
      await goOn();
      await see('ci_coverage:p:title');
      await goOn();
    });
    await step('takes group life', async () => {
      await see('life_upsell:p:title');
      await tick(amountRow(75_000));
      await goOn();
      await seeSummary();
      expect(quotesOf(account).at(-1)?.insured_persons[0]?.plans).toHaveLength(2);
    });
    await step('declines it and pays for critical illness alone', async () => {
      await goBack();
      await choice(amountRow(75_000), { checked: false }).waitFor();
      const price = await readPrice();
      await press('button:no_thanks');
      // Paul has accident cover already, so no further offer comes.
      await buy(price, { IA_CI: 25_000 });
    });
  },
  {
    customer: {
      family: [{ ...spouse, id: 7, age: 56 }],
      policies: [
        {
          product: 'life/ia',
          request: {
            insured_persons: [
              { traveller_id: 7, plans: [{ plan_code: 'IA_ADD', coverage: 50_000 }] },
            ],
          },
        },
      ],
    },
  },
);

journey(
  'A declined customer is taken to accident cover',
  async (customer) => {
    const { step, goOn, press, see, tick } = customer;
    const { open, answerHabits, answerHealthQuestions, enterMeasures } = stepsOf(customer);
    await step('tells of an illness', async () => {
      await open('illness');
      await answerHabits();
      await answerHealthQuestions(/./);
      await enterMeasures();
      await goOn();
      await see('life:bind_stop:p:title_1');
    });
    await step('starts again with accident cover', async () => {
      await press('button:buy_now');
      await press('home:button:get_quote');
      await see(whoIsInsured);
      await tick('Marie');
      await goOn();
      await see('add_coverage:p:title');
    });
  },
  { customer: {} },
);

journey(
  'Children of two provinces can’t share a policy',
  async ({ step, button, find, openProduct, seeAlert, tick }) => {
    const canGoOn = () => button('button:continue').isEnabled();
    await step('ticks both', async () => {
      await openProduct('toptab:p:life', 'ca:life_home:button:kids_insurance');
      await tick('Zoé', 'Luc');
      await seeAlert(/provinces/);
      expect(await canGoOn()).toBe(false);
    });
    await step('unticks one', async () => {
      await tick('Luc');
      await find('alert').waitFor({ state: 'detached' });
      expect(await canGoOn()).toBe(true);
    });
  },
  {
    locale: 'fr-CA',
    customer: {
      family: [
        { first_name: 'Zoé', age: 8 },
        { first_name: 'Luc', age: 12, province: 'QC' },
      ],
    },
  },
);
