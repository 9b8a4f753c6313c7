import { quotesOf } from '../server/quotes';
import { beneficiarySteps, savedShares } from './support/beneficiaries';
import { journey } from './support/journey';
import { findLifePolicy } from './support/lifePolicy';
import { amount, bought, readSummary, term } from './support/termLife';

const closed = 'The agency is closed for a moment.';

journey(
  'An American buys term life with two beneficiaries and the rider, through failures',
  async (customer) => {
    const { answerQuestions, begin, step, account, acceptPrice, button, fault, field } = customer;
    const { goBack, goOn, isTicked, pay, press, read, see, seeAlert, seeSummary, tick } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    await step('applies', async () => {
      await begin('usTermLife');
      await answerQuestions('usTermLife');
    });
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
    await step('goes back, unticks one who was saved, and shortens the term', async () => {
      await goBack();
      await see('beneficiaries:confirm:p:title');
      await press('button:close');
      await see('beneficiaries:p:select_title');
      await tick('Bob Lee');
      await goBack();
      await isTicked(term(20));
      await tick(term(10));
      await goOn();
      await see('beneficiaries:p:select_title');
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
    await step('keeps it when the summary can’t load, and pays', async () => {
      await goBack();
      await tick(amount(50_000));
      fault('/user/shopping-cart/quote-summary/*');
      await goOn();
      await seeAlert(closed);
      const price = await acceptPrice();
      await readSummary(
        customer,
        amount(250_000),
        /Critical Illness.*\$50,000/,
        'Ann Lee',
        'Cy Lee',
      );
      await pay({ price });
      expect(bought(account)).toEqual([['TERM_LIFE_US_10', 250_000, 50_000]]);
      expect(savedShares(account)).toEqual(['Ann Lee 80', 'Cy Lee 20']);
      await findLifePolicy(customer, {
        people: ['Marie Roy'],
        amount: price,
        shows: [amount(250_000), /10 years/i],
      });
    });
  },
  { locale: 'en-US', customer: {} },
);
