import { listOf, type Account } from '../server/accounts';
import { termHealth } from '../server/questionnaires/canadianLife';
import { quotesOf } from '../server/quotes';
import { beneficiarySteps, savedShares } from './support/beneficiaries';
import { pickHeightAndWeight } from './support/heightAndWeight';
import { journey, type Customer } from './support/journey';
import { usLifeSteps } from './support/usLife';

const closed = 'The agency is closed for a moment.';
const coverage = 'ca:termlife_insurance:coverage:p:title';
const list = 'beneficiaries:p:select_title';
/** The applications have some forty pages. */
const timeout = 180_000;
const american = { locale: 'en-US', customer: {}, timeout } as const;

const amount = (dollars: number) =>
  new RegExp(dollars.toLocaleString('en').replace(/,/g, '[,\\s]'));
const term = (years: number) => new RegExp(`^${years} `);

/** The plan and amounts of each bought policy. */
const bought = (account: Account) =>
  quotesOf(account)
    .filter(({ status }) => status === 'APPROVED')
    .flatMap(({ insured_persons }) => insured_persons.flatMap(({ plans }) => plans))
    .map(({ plan_code, coverage_limits = [] }) => [
      plan_code,
      ...coverage_limits.map(({ limit }) => limit),
    ]);

/** Opens the details of every policy on the summary, and waits for these words. */
const readSummary = async (
  { seeSummary, find, tap, read }: Customer,
  ...words: (string | RegExp)[]
) => {
  await seeSummary();
  const details = find('button', 'quote_summary:coverage_details');
  await details.first().waitFor();
  for (const each of await details.all()) await tap(each);
  for (const each of words) await read(each);
};

journey(
  'An American buys term life with two beneficiaries and the rider, through failures',
  async (customer) => {
    const { step, account, acceptPrice, button, fault, field, goBack, goOn, isTicked } = customer;
    const { pay, press, read, see, seeAlert, seeSummary, tick } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    await step('applies', usLifeSteps(customer).apply);
    await step('keeps the amount when choosing another term', async () => {
      await isTicked(term(30));
      await tick(amount(250_000), term(20));
      await isTicked(amount(250_000));
    });
    await step('is not declined by a lost connection or a server error', async () => {
      fault('/policies/life/occidental-life/quote', 'lose');
      await goOn();
      await seeAlert(/./);
      fault('/policies/life/occidental-life/quote');
      await goOn();
      await seeAlert(closed);
      await isTicked(term(20));
      await goOn();
    });
    await step('names three people', async () => {
      for (const name of ['Ann Lee', 'Bob Lee', 'Cy Lee']) await addBeneficiary(name);
      await goOn();
    });
    await step('can’t go on with shares that don’t add up', async () => {
      await typeShares({ 'Ann Lee': '60', 'Bob Lee': '45', 'Cy Lee': '-5' });
      await read('beneficiaries:confirm:p:must_total');
      expect(await field('Cy Lee').inputValue()).toBe('');
      expect(await button('button:continue').isEnabled()).toBe(false);
    });
    await step('stays until everybody is saved, and nobody is saved twice', async () => {
      await typeShares({ 'Ann Lee': '50', 'Bob Lee': '30', 'Cy Lee': '20' });
      const path = `/policies/life/${quotesOf(account).at(-1)!.id}/beneficiaries`;
      fault(path);
      fault(path, 'lose');
      await goOn();
      await seeAlert(/./);
      await goOn();
      await see('ci_upsell:p:title');
      expect(savedShares(account)).toEqual(['Ann Lee 50', 'Bob Lee 30', 'Cy Lee 20']);
    });
    await step('goes back and unticks one who was saved', async () => {
      await goBack();
      await see('beneficiaries:confirm:p:title');
      await press('button:close');
      await see(list);
      await tick('Bob Lee');
      await goOn();
      await typeShares({ 'Ann Lee': '80' });
      await goOn();
    });
    await step('takes the rider, and then takes it off again', async () => {
      await see('ci_upsell:p:title');
      await tick(amount(50_000));
      await goOn();
      await seeSummary();
      await goBack();
      await press('button:no_thanks');
      await seeSummary();
      expect(quotesOf(account).at(-1)?.insured_persons[0]?.plans[0]?.coverage_limits).toHaveLength(
        1,
      );
    });
    await step('pays for it after all', async () => {
      await goBack();
      await tick(amount(50_000));
      const price = await acceptPrice();
      await readSummary(customer, amount(250_000), 'Ann Lee', 'Cy Lee');
      await pay({ price });
      expect(bought(account)).toEqual([['TERM_LIFE_US_20', 250_000, 50_000]]);
      expect(savedShares(account)).toEqual(['Ann Lee 80', 'Cy Lee 20']);
    });
  },
  american,
);

journey(
  'An American gets the free rider unasked, and corrects the beneficiaries',
  async (customer) => {
    const { step, account, acceptPrice, choice, fault, goBack, goOn, isTicked, pay } = customer;
    const { press, seeAlert, seeSummary, tick, type } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    let price = 0;
    await step('applies', usLifeSteps(customer).apply);
    await step('reaches the summary without an offer', async () => {
      await tick(amount(1_000_000));
      price = await acceptPrice();
      for (const name of ['Ann Lee', 'Bob Lee']) await addBeneficiary(name);
      await goOn();
      await typeShares({ 'Ann Lee': '100' });
      await goOn();
      await seeSummary();
    });
    await step('keeps a beneficiary in the list until the agency has deleted them', async () => {
      await goBack();
      await customer.see('beneficiaries:confirm:p:title');
      await goBack();
      await press('Edit Bob Lee');
      for (const isLost of [true, false]) {
        if (isLost) fault('/policies/beneficiary/*', 'lose');
        await press('beneficiaries:edit:link:delete');
        await press('beneficiaries:button:yes');
        if (isLost) await seeAlert(/./);
      }
      await isTicked('Ann Lee');
      expect(await choice('Bob Lee').count()).toBe(0);
    });
    await step('corrects a name and pays', async () => {
      await press('Edit Ann Lee');
      await type('beneficiaries:edit:p:fullname', 'Anne Lee');
      await press('beneficiaries:edit:button:confirm');
      await goOn();
      await typeShares({ 'Anne Lee': '100' });
      await goOn();
      await pay({ price });
      expect(bought(account)).toEqual([['TERM_LIFE_US_30', 1_000_000, 50_000]]);
      expect(savedShares(account)).toEqual(['Anne Lee 100']);
    });
  },
  american,
);

journey(
  'An American buys accidental death cover that replaces another policy',
  async (customer) => {
    const { step, account, acceptPrice, fault, goBack, goOn, pay, press, read } = customer;
    const { seeAlert, seeSummary, type } = customer;
    const sentAnswers = () =>
      quotesOf(account).map(
        ({ request }) => request.insured_persons?.[0]?.questionnaires?.[0]?.data.answers,
      );
    let price = 0;
    await step('reads the benefits and exclusions', async () => {
      await usLifeSteps(customer).open('accident_insurance:p:title');
      await press('travel_medical:p:see_full_list');
      await read('$150,000');
      await press('Funeral Planning Benefits', 'link');
      await press('button:got_it');
      await press('button:close');
      await press('covid_coverage:p:exclusions_title', 'tab');
      await press('General Exclusions', 'link');
      await press('button:got_it');
      price = await acceptPrice();
    });
    await step('stays when the quote is refused', async () => {
      fault('/policies/life/add-us/quote');
      await press('no');
      await seeAlert(closed);
      await press('no');
      await seeSummary();
      expect(sentAnswers()).toEqual([['q1a2']]);
    });
    await step('goes back to name the old policy, and pays', async () => {
      await goBack();
      await press('yes');
      await type('INSURANCE COMPANY', 'Old Mutual Aid');
      await goOn();
      await readSummary(customer, amount(200_000));
      await pay({ price });
      expect(bought(account)).toEqual([['AIG_US_ADD', 200_000]]);
      expect(sentAnswers()).toEqual([['q1a1', 'q2a0:Old Mutual Aid', 'q2a1:', 'q2a2:']]);
    });
  },
  american,
);

const canadianSteps = (customer: Customer) => {
  const { goOn, local, openProduct, press, see, tick } = customer;
  return {
    reachQuestions: async () => {
      const card = 'ca:termlife_insurance:sub_introduction:p:sub_title';
      await openProduct('toptab:p:life', 'life_insurance:p:title', card);
      await tick('Marie');
      await goOn();
      await press('p:female', 'radio');
      await press('no', 'radio');
      await pickHeightAndWeight(customer);
      await goOn();
      await see('ca:termlife_insurance:quote_estimate:p:title');
      await goOn();
      await press('button:get_started');
    },
    /** By default the healthy answer. Returns its code. */
    answer: async (number: number, code?: string) => {
      const { headerContent, answers } = termHealth.questions[number - 1]!;
      const isChecklist = answers.length > 2;
      const given = answers.find((each) => each.code === code) ?? answers.at(isChecklist ? -1 : 0)!;
      await see(local(headerContent));
      if (isChecklist) {
        await tick(local(given.text));
        await goOn();
      } else await press(local(given.text));
      return given.code;
    },
  };
};

journey(
  'A Canadian buys term life in French, with accident cover as a second policy',
  async (customer) => {
    const { step, account, acceptPrice, fault, goBack, goOn, isTicked, pay, press, see } = customer;
    const { seeAlert, seeSummary, tick } = customer;
    const { reachQuestions, answer } = canadianSteps(customer);
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    const answers: string[] = [];
    await step('answers the health questions, one of them twice', async () => {
      await reachQuestions();
      for (let number = 1; number <= 23; number++) {
        answers.push(await answer(number, number === 16 ? 'q16a2' : undefined));
      }
      await see(coverage);
      await goBack();
      await answer(23);
    });
    await step(
      'chooses an amount and a term, and stays while the next question is missing',
      async () => {
        await isTicked(term(25));
        await tick(term(15), amount(500_000));
        fault('/provider/questionnaire/TEACHERS_LIFE/replacement');
        await goOn();
        await seeAlert(closed);
        await goOn();
        await press('beneficiaries:button:yes');
      },
    );
    await step('names two beneficiaries', async () => {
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
      const paid = await pay();

      expect(bought(account)).toEqual([
        ['TERM_LIFE_CA_15', 500_000],
        ['IA_ADD', 100_000],
      ]);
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
  },
  { locale: 'fr-CA', customer: {}, timeout },
);

journey(
  'A Canadian with a heart condition is offered accident cover instead of term life',
  async (customer) => {
    const { step, find, press, read, see } = customer;
    const { reachQuestions, answer } = canadianSteps(customer);
    await step('is declined, with no way back', async () => {
      await reachQuestions();
      await answer(1, 'q1a1');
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
