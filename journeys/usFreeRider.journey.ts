import { beneficiarySteps, savedShares } from './support/beneficiaries';
import { journey } from './support/journey';
import { amount, bought } from './support/termLife';

journey(
  'An American gets the free rider unasked, and corrects the beneficiaries',
  async (customer) => {
    const { answerQuestions, begin, step, account, acceptPrice, choice, fault, goBack } = customer;
    const { goOn, isTicked, pay, press, seeAlert, seeSummary, tick, type } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    let price = 0;
    await step('applies', async () => {
      await begin('usTermLife');
      await answerQuestions('usTermLife');
    });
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
  { locale: 'en-US', customer: {} },
);
