import type { Account } from '../server/accounts';
import type { FamilyMember } from '../server/customers';
import { paymentsOf } from '../server/payments';
import { incomeProtection } from '../server/questionnaires/canadianLife';
import { quotesOf } from '../server/quotes';
import { coverOf } from './support/customer';
import { journey, type Customer } from './support/journey';
import type { Name } from './support/texts';

const kids = 'ca:life_home:button:kids_insurance';
const income = 'ca:life_home:button:income_protection_insurance';
const hospital = 'ca:life_home:button:hospital_cash_insurance';
const fullList = 'add_coverage:p:see_full_list';
const offerTitle = 'ca:incomeprotection_insurance:upsell:p:daily_payment';
const [employed, firstList, secondList, salary] = incomeProtection.questions;

const children = (ages: Record<string, number>): FamilyMember[] =>
  Object.entries(ages).map(([first_name, age]) => ({ first_name, age, relationship: 'CHILD' }));

const start = async ({ openProduct, tick, goOn }: Customer, product: Name, ...people: string[]) => {
  await openProduct('toptab:p:life', product);
  await tick(...people);
  await goOn();
};

/** The policies that were charged, with the plan and amount of each insured person. */
const bought = (account: Account) =>
  paymentsOf(account).map(({ policy_id, amount }) => {
    const { insured_persons, request } = quotesOf(account).find(({ id }) => id === policy_id)!;
    const plans = insured_persons.flatMap((person) =>
      person.plans.map(({ plan_code, coverage }) => `${plan_code} ${coverage}`),
    );
    return { plans, amount, request };
  });

/** Ticks one answer of a question, by default its last, and goes on. */
const answer = async (
  { tick, goOn, local, choice }: Customer,
  question = firstList,
  place = -1,
) => {
  await choice(local(question?.answers[0]?.text)).waitFor();
  await tick(local(question?.answers.at(place)?.text));
  await goOn();
};

const answerAboutWork = async (customer: Customer, firstListAnswer?: number) => {
  await customer.press(customer.local(employed?.answers[0]?.text));
  await answer(customer, firstList, firstListAnswer);
  await answer(customer, secondList);
  await answer(customer, salary, 1);
};

/** Opens the table of benefits and, above it, the policy wording. */
const readBenefits = async (
  { press, see, read, find, pattern, tap, button }: Customer,
  lastRow: Name,
) => {
  await press(fullList);
  await see('add_coverage_detail:p:title');
  await read(lastRow);
  await tap(find('link', pattern('link:policy_wording')));
  await press('button:got_it');
  await tap(button('button:close'));
};

const backFromSummary = async ({ readDue, goBack }: Customer, due: number) => {
  expect(await readDue()).toBe(due);
  await goBack();
};

journey(
  'Three siblings, one of them a student, are insured at the family price',
  async (customer) => {
    const { step, see, read, text, press, goBack, readPrice, acceptPrice, pay, account } = customer;
    const answerForAll = async (areSiblings: Name) => {
      await see('ca:kids_insurance:school_question_plural:p:school_question');
      await press('yes');
      await read('ca:kids_insurance:family_modal:modal:siblings_question');
      await press(areSiblings);
      await see('add_coverage:p:insured_title');
    };
    await step('is priced for three unrelated children', async () => {
      await start(customer, kids, 'Léa', 'Noah', 'Zoé');
      await answerForAll('no');
      expect(await readPrice()).toBe(207);
    });
    await step('goes back and says that they are siblings', async () => {
      await goBack();
      await answerForAll('yes');
      expect(await readPrice()).toBe(138);
      expect(await text('69.00 / year').count()).toBe(2);
      expect(await text('p:included').count()).toBe(1);
    });
    await step('reads what is covered', async () => {
      await readBenefits(customer, 'ca:kids_insurance:coverage_detail:p:section5_row3_text1');
      await press('ca:emergency_medical:p:whats_not_covered', 'tab');
      await read('ca:kids_insurance:coverage:p:not_covered_content_7');
    });
    await step('pays', async () => pay({ price: await acceptPrice() }));
    expect(bought(account)).toMatchObject([
      {
        amount: 138,
        plans: Array(3).fill('MSHCA_KID_1 10000'),
        request: {
          price_group: 'FAMILY',
          questionnaires: [{ code: 'MSH-KCAF-S1', data: { answers: ['q1a1'] } }],
        },
      },
    ]);
  },
  { customer: { province: 'AB', family: children({ Léa: 19, Noah: 12, Zoé: 7 }) } },
);

journey(
  'A student is priced only once the agency answers, and declined when out of school',
  async (customer) => {
    const { step, see, seeAlert, press, goBack, button, fault, readPrice, say, isClosed, find } =
      customer;
    const question = say('ca:kids_insurance:school_question_singular:p:school_question', {
      firstName: 'Léa',
    });
    await step('stays on the question without a price', async () => {
      await start(customer, kids, 'Léa');
      await see(question);
      fault('/policies/life/kids/pricing/quote', 'fail', { text: 'No prices now.' });
      await press('yes');
      await seeAlert('No prices now.');
      await press('yes');
      expect(await readPrice()).toBe(69);
    });
    await step('is declined', async () => {
      await goBack();
      await press('no');
      await customer.read('ca:kids_insurance:no_service:p:unfortunately_text');
      expect(await button('button:go_back').count()).toBe(0);
    });
    await step('asks for an agent', async () => {
      await press('button:contact_now');
      await isClosed();
      await find('tab', /contact/i, { selected: true }).waitFor();
    });
  },
  { customer: { family: children({ Léa: 20 }) } },
);

journey(
  'Income protection is quoted with the latest answers, and alone when the offer has no prices',
  async (customer) => {
    const {
      step,
      see,
      press,
      tick,
      goOn,
      goBack,
      local,
      choice,
      fault,
      readPrice,
      acceptPrice,
      readDue,
      account,
    } = customer;
    await step('answers, then changes the salary', async () => {
      await start(customer, income, 'Marie');
      await answerAboutWork(customer);
      expect(await readPrice()).toBe(27.25);
      await goBack();
      await see(local(salary?.headerContent));
      await goBack();
      await goOn();
      await answer(customer, salary, 2);
    });
    await step('reads what is covered', async () => {
      await readBenefits(customer, '80% of regular net income');
      await press('ci_coverage:p:exclusions_title', 'tab');
      await customer.read('Mental incapacity');
    });
    await step('ticks an amount, and loses it by going back', async () => {
      await goOn();
      await tick('75 per day');
      expect(await readPrice()).toBe(39.5);
      await goBack();
      await see('ci_coverage:p:insured_title');
      expect(await readPrice()).toBe(27.25);
    });
    await step('goes on although hospital cash can’t be priced', async () => {
      fault('/policies/life/hospital-cash-ca/pricing/quote');
      await goOn();
      await see(offerTitle);
      expect(await choice('per day').count()).toBe(0);
      expect(await acceptPrice()).toBe(await readDue());
    });
    const questionnaires = [{ data: { answers: ['q1a1', 'q2a9', 'q3a6', 'q4a3'] } }];
    expect(quotesOf(account)).toMatchObject([
      { premium: 27.25, request: { insured_persons: [{ questionnaires }] } },
    ]);
  },
  { customer: { province: 'AB' } },
);

journey(
  'Hospital cash is added to income protection, taken out, and added again as a second policy',
  async (customer) => {
    const { step, see, seeAlert, tick, goOn, choice, fault, readPrice, acceptPrice, pay, account } =
      customer;
    await step('is offered three amounts, none of them ticked', async () => {
      await start(customer, income, 'Marie');
      await answerAboutWork(customer);
      await see('ci_coverage:p:insured_title');
      await goOn();
      await see(offerTitle);
      expect(await choice('per day').allInnerTexts()).toEqual([
        expect.stringContaining('50'),
        expect.stringContaining('75'),
        expect.stringContaining('100'),
      ]);
      expect(await readPrice()).toBe(27.25);
    });
    await step('stays when the second quote is refused', async () => {
      await tick('75 per day', '50 per day');
      fault('/policies/life/hospital-cash-ca/quote/', 'fail', { text: 'Not today.' });
      await goOn();
      await seeAlert('Not today.');
      await goOn();
      await backFromSummary(customer, 36.75);
    });
    await step('takes hospital cash out', async () => {
      await tick('50 per day');
      await goOn();
      await backFromSummary(customer, 27.25);
    });
    await step('adds it again and pays', async () => {
      await tick('100 per day');
      await pay({ price: await acceptPrice() });
    });
    expect(bought(account)).toMatchObject([
      { amount: 27.25, plans: ['INCOME_PROTECTION_1 375'] },
      { amount: 15, plans: ['HOSPITAL_CASH_1 100'] },
    ]);
    expect(quotesOf(account)).toHaveLength(2);
  },
  { customer: { province: 'AB' } },
);

journey(
  'Somebody who has hospital cash already buys income protection without the offer',
  async (customer) => {
    const { step, see, acceptPrice, pay, account } = customer;
    await step('answers', async () => {
      await start(customer, income, 'Marie');
      await answerAboutWork(customer);
      await see('ci_coverage:p:insured_title');
    });
    await step('pays', async () => pay({ price: await acceptPrice() }));
    expect(bought(account).slice(1)).toMatchObject([
      { amount: 27.25, plans: ['INCOME_PROTECTION_1 375'] },
    ]);
  },
  {
    customer: {
      province: 'AB',
      policies: [coverOf('life/hospital-cash-ca', { plan_code: 'HOSPITAL_CASH_1', coverage: 50 })],
    },
  },
);

journey(
  'A spouse gives an answer that the insurer has added to the employment question',
  async (customer) => {
    const { step, see, press, goOn, acceptPrice, readDue, page, account } = customer;
    const selfEmployed = { code: 'q1a3', text: { en: 'Self-employed' } };
    const first = { ...employed, answers: [...employed!.answers, selfEmployed] };
    await page.route(/income_protection_1/, (route) =>
      route.fulfill({
        json: { ...incomeProtection, questions: [first, firstList, secondList, salary] },
      }),
    );
    await step('answers', async () => {
      await start(customer, income, 'Paul');
      await press('Self-employed');
      for (const question of [firstList, secondList, salary]) await answer(customer, question);
      await see('ci_coverage:p:insured_title');
    });
    await step('passes the offer by', async () => {
      await goOn();
      await see(offerTitle);
      expect(await acceptPrice()).toBe(await readDue());
    });
    const questionnaires = [{ data: { answers: ['q1a3', 'q2a9', 'q3a6', 'q4a4'] } }];
    const traveller_id = account.records.travellers?.[0]?.id;
    expect(quotesOf(account)).toMatchObject([
      { premium: 33.25, request: { insured_persons: [{ traveller_id, questionnaires }] } },
    ]);
  },
  {
    customer: {
      province: 'AB',
      family: [
        {
          first_name: 'Paul',
          age: 55,
          relationship: 'SPOUSE',
          address: '10 Main Street',
          city: 'Toronto',
          postal: 'M5V 1A1',
          country: 'CA',
        },
      ],
    },
  },
);

journey(
  'No job, or a dangerous one, rules income protection out',
  async (customer) => {
    const { step, read, press, local, isClosed, page } = customer;
    const pricings: string[] = [];
    page.on(
      'request',
      (request) => request.url().includes('/pricing/') && pricings.push(request.url()),
    );
    const leaveDecline = async () => {
      await read('ca:incomeprotection_insurance:bind_stop:p:text_1');
      await press('button:buy_now');
      await isClosed();
    };
    await step('has no job', async () => {
      await start(customer, income, 'Marie');
      await press(local(employed?.answers[1]?.text));
      await leaveDecline();
    });
    await step('works in a mine', async () => {
      await start(customer, income, 'Marie');
      await answerAboutWork(customer, 0);
      await leaveDecline();
    });
    expect(pricings).toEqual([]);
  },
  { customer: {} },
);

journey(
  'Hospital cash is bought alone in French, after a refused change of the amount',
  async (customer) => {
    const { step, seeAlert, tick, isTicked, goOn, fault, readPrice, acceptPrice, pay, account } =
      customer;
    await step('gets the recommended amount, which can’t be unticked', async () => {
      await start(customer, hospital, 'Marie');
      await isTicked(/^75/);
      await tick(/^75/);
      expect(await readPrice()).toBe(12.25);
      await goOn();
      await backFromSummary(customer, 12.25);
    });
    await step('isn’t led to the old quote when the change is refused', async () => {
      await tick(/^50/);
      fault('/policies/life/hospital-cash-ca/update/*', 'fail', { text: 'Pas aujourd’hui.' });
      await goOn();
      await seeAlert('Pas aujourd’hui.');
    });
    await step('tries again and pays', async () => pay({ price: await acceptPrice() }));
    expect(bought(account)).toMatchObject([{ amount: 9.5, plans: ['HOSPITAL_CASH_1 50'] }]);
    expect(quotesOf(account)).toHaveLength(1);
  },
  { locale: 'fr-CA', customer: { province: 'AB' } },
);
