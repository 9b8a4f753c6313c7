import { incomeProtection } from '../server/questionnaires/canadianLife';
import { quotesOf } from '../server/quotes';
import { coverOf } from './support/customer';
import { journey } from './support/journey';
import { bought, offerTitle, readBenefits } from './support/kidsAndIncome';
import { findLifePolicy } from './support/lifePolicy';

journey(
  'Income protection is quoted with the latest answers, and alone when the offer has no prices',
  async (customer) => {
    const { step, answerQuestions, begin, see, press, tick, goOn, goBack, choice } = customer;
    const { fault, readPrice, acceptPrice, readDue, account } = customer;
    await step('answers, then changes the salary', async () => {
      await begin('incomeProtection');
      await answerQuestions('incomeProtection');
      expect(await readPrice()).toBe(27.25);
      await goBack();
      await see('What do you earn in a year?');
      await goBack();
      await goOn();
      await answerQuestions('incomeProtection', {
        from: 'SalaryRange',
        SalaryRange: { tick: '$50,000 to' },
      });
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
  'Somebody who has hospital cash already buys income protection without the offer',
  async (customer) => {
    const { step, answerQuestions, begin, see, acceptPrice, pay, account } = customer;
    await step('answers', async () => {
      await begin('incomeProtection');
      await answerQuestions('incomeProtection');
      await see('ci_coverage:p:insured_title');
    });
    await step('pays', async () => pay({ price: await acceptPrice() }));
    await step('finds the policy', () =>
      findLifePolicy(customer, {
        card: 'Income Protection',
        people: ['Marie'],
        amount: 27.25,
        shows: ['$375'],
      }),
    );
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
    const { step, answerQuestions, begin, see, goOn, acceptPrice } = customer;
    const { readDue, page, account } = customer;
    const selfEmployed = { code: 'q1a3', text: { en: 'Self-employed' } };
    const [employed, ...others] = incomeProtection.questions;
    const first = { ...employed, answers: [...employed!.answers, selfEmployed] };
    await page.route(/income_protection_1/, (route) =>
      route.fulfill({ json: { ...incomeProtection, questions: [first, ...others] } }),
    );
    await step('answers', async () => {
      await begin('incomeProtection', 'Paul');
      await answerQuestions('incomeProtection', {
        EmployedQuestion: { press: 'Self-employed' },
        SalaryRange: { tick: 'More than' },
      });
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
    const { step, answerQuestions, begin, read, press, see, isClosed, page } = customer;
    const pricings: string[] = [];
    page.on(
      'request',
      (request) => request.url().includes('/pricing/') && pricings.push(request.url()),
    );
    const declined = () => read('ca:incomeprotection_insurance:bind_stop:p:text_1');
    await step('has no job', async () => {
      await begin('incomeProtection');
      await answerQuestions('incomeProtection', { until: 'EmployedQuestion' });
      await press('no');
      await declined();
      await press('button:close');
      await isClosed();
    });
    await step('works in a mine, and looks at accident cover instead', async () => {
      await begin('incomeProtection');
      await answerQuestions('incomeProtection', { OccupationQ1: { tick: 'Mining' } });
      await declined();
      await press('button:buy_now');
      await press('home:button:get_quote');
      await see('life:select_insurers:p:title');
    });
    expect(pricings).toEqual([]);
  },
  { customer: {} },
);
