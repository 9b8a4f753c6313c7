import { listOf } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { cents } from '../src/domain/money';
import { beneficiarySteps, savedShares } from './support/beneficiaries';
import { journey } from './support/journey';
import { findLifePolicy } from './support/lifePolicy';
import { amount, bought, healthyAnswers, readSummary, term } from './support/termLife';

const closed = 'The agency is closed for a moment.';
const coverage = 'ca:termlife_insurance:coverage:p:title';

journey(
  'A Canadian buys term life in French, with accident cover as a second policy',
  async (customer) => {
    const { step, account, acceptPrice, fault, goBack, goOn, isTicked, pay, press, see } = customer;
    const { seeAlert, seeSummary, tick, answerQuestions, begin } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    let termPrice = 0;
    let paid = 0;
    await step('answers the health questions, one of them twice', async () => {
      await begin('termLife');
      await answerQuestions('termLife', { TermQ16: { tick: '8 à 14 verres' } });
      await see(coverage);
      await goBack();
      await answerQuestions('termLife', { from: 'TermQ23' });
    });
    await step(
      'chooses an amount and a term, and stays while the next question is missing',
      async () => {
        await isTicked(term(25));
        await tick(term(15), amount(500_000));
        fault('/provider/questionnaire/TEACHERS_LIFE/replacement');
        await goOn();
        await seeAlert(closed);
        termPrice = await acceptPrice();
        await press('beneficiaries:button:yes');
      },
    );
    await step('looks at the choice again, and names two beneficiaries', async () => {
      await see('beneficiaries:p:select_title');
      await goBack();
      await isTicked(term(15));
      await isTicked(amount(500_000));
      await goOn();
      await press('beneficiaries:button:yes');
      for (const name of ['Zoé Roy', 'Luc Roy']) await addBeneficiary(name);
      await goOn();
      await typeShares({ 'Zoé Roy': '60', 'Luc Roy': '40' });
      await goOn();
    });
    await step('stays until the replacement answer is recorded', async () => {
      fault(`/policies/${quotesOf(account)[0]!.id}/questionnaires`);
      await press('no');
      await seeAlert(closed);
      await press('no');
      await see('add_upsell:p:title');
      await tick('Marie');
      await goOn();
      await seeSummary();
    });
    await step('goes back to change that answer, and pays for both policies', async () => {
      await goBack();
      await see('add_upsell:p:title');
      await goBack();
      await press('yes');
      await see('add_upsell:p:title');
      await tick('Marie');
      const price = await acceptPrice();
      await readSummary(customer, amount(500_000), amount(100_000), 'Zoé Roy');
      paid = await pay();

      expect(bought(account)).toEqual([
        ['TERM_LIFE_CA_15', 500_000],
        ['IA_ADD', 100_000],
      ]);
      const answers = healthyAnswers.map((code) => (code === 'q16a6' ? 'q16a2' : code));
      const policies = quotesOf(account).filter(({ status }) => status === 'APPROVED');
      expect(policies.reduce((sum, { tax_amount }) => sum + tax_amount, price)).toBeCloseTo(paid);
      expect(policies[0]?.request.insured_persons).toMatchObject([
        { questionnaires: [{ code: 'TEACHERS-HEALTH-1', data: { answers } }] },
      ]);
      expect(savedShares(account)).toEqual(['Luc Roy 40', 'Zoé Roy 60']);
      expect(listOf(account, 'answers')).toContainEqual(
        expect.objectContaining({
          code: 'TEACHERS-REPLACEMENT-1',
          subject: `policy ${policies[0]?.id} 0`,
          answers: ['q1a1'],
        }),
      );
    });
    await step('finds both policies, each with Ontario’s tax', async () => {
      const people = ['Marie'];
      const forTerm = cents(termPrice * 1.08);
      await findLifePolicy(customer, {
        card: /vie/,
        people,
        amount: forTerm,
        shows: [amount(500_000), /15 ans/i],
      });
      await findLifePolicy(customer, {
        card: 'D&MA',
        people,
        amount: cents(paid - forTerm),
        shows: [amount(100_000)],
      });
    });
  },
  { locale: 'fr-CA', customer: {} },
);

journey(
  'A Canadian with a heart condition is offered accident cover instead of term life',
  async (customer) => {
    const { step, find, press, read, see, answerQuestions, begin, tick, goOn } = customer;
    await step('is declined, with no way back', async () => {
      await begin('termLife');
      await answerQuestions('termLife', { until: 'TermQ1' });
      await tick('Heart attack');
      await goOn();
      await read('ca:termlife_insurance:bind_stop:p:text');
      expect(await find('button', 'button:go_back').count()).toBe(0);
    });
    await step('opens accident cover', async () => {
      await press('button:buy_now');
      await press('home:button:get_quote');
      await see('life:select_insurers:p:title');
    });
  },
  { customer: {} },
);
