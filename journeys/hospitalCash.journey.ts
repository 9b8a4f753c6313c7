import { quotesOf } from '../server/quotes';
import { spouse } from './support/groupLife';
import { journey, type Customer } from './support/journey';
import { bought, offerTitle } from './support/kidsAndIncome';
import { findLifePolicy } from './support/lifePolicy';

const backFromSummary = async ({ readDue, goBack }: Customer, due: number) => {
  expect(await readDue()).toBe(due);
  await goBack();
};

journey(
  'Hospital cash is bought alone in French, after a refused change of the amount',
  async (customer) => {
    const { step, begin, seeAlert, tick, isTicked, goOn, fault } = customer;
    const { readPrice, acceptPrice, pay, account } = customer;
    await step('gets the recommended amount, which can’t be unticked', async () => {
      await begin('hospitalCash');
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
    await step('finds the policy', () =>
      findLifePolicy(customer, { people: ['Marie'], amount: 9.5, shows: [/\b50\s\$/] }),
    );
    expect(bought(account)).toMatchObject([{ amount: 9.5, plans: ['HOSPITAL_CASH_1 50'] }]);
    expect(quotesOf(account)).toHaveLength(1);
  },
  { locale: 'fr-CA', customer: { province: 'AB' } },
);

journey(
  'Hospital cash is added to income protection, taken out, and added again as a second policy',
  async (customer) => {
    const { step, answerQuestions, begin, see, seeAlert, tick, goOn, choice, fault } = customer;
    const { readPrice, acceptPrice, pay, account } = customer;
    await step('is offered three amounts, none of them ticked', async () => {
      await begin('incomeProtection');
      await answerQuestions('incomeProtection');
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
    await step('finds both policies', async () => {
      const people = ['Marie'];
      await findLifePolicy(customer, { card: 'Income Protection', people, amount: 27.25 });
      await findLifePolicy(customer, {
        card: 'Hospital Cash',
        people,
        amount: 15,
        shows: ['$100'],
      });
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
  'A spouse who is insured after all gets a hospital cash quote of their own',
  async (customer) => {
    const { step, answerQuestions, begin, see, tick, goOn, goBack } = customer;
    const { acceptPrice, pay, account } = customer;
    await step('gets both quotes for herself, and goes back to the start', async () => {
      await begin('incomeProtection');
      const answered = await answerQuestions('incomeProtection');
      await goOn();
      await tick('50 per day');
      await goOn();
      await backFromSummary(customer, 36.75);
      for (const heading of [offerTitle, 'ci_coverage:p:insured_title'] as const) {
        await see(heading);
        await goBack();
      }
      for (const question of answered.toReversed()) {
        await see(question);
        await goBack();
      }
    });
    await step('insures her husband instead, and pays', async () => {
      await tick('Paul');
      await goOn();
      await answerQuestions('incomeProtection');
      await see('ci_coverage:p:insured_title');
      await goOn();
      await tick('100 per day');
      await pay({ price: await acceptPrice() });
    });
    const paulsId = account.records.travellers?.[0]?.id;
    const amounts = quotesOf(account).map(({ insured_persons: [person] }) => [
      person?.traveller_id,
      person?.plans[0]?.coverage,
    ]);
    expect(amounts).toEqual([
      [null, 375],
      [null, 50],
      [paulsId, 375],
      [paulsId, 100],
    ]);
    expect(bought(account)).toHaveLength(2);
  },
  { customer: { province: 'AB', family: [{ ...spouse, province: 'AB' }] } },
);
