import { beneficiarySteps, savedShares } from './support/beneficiaries';
import { amountRow, buyGroupCover, spouse } from './support/groupLife';
import { journey } from './support/journey';

const closed = 'The agency is closed for a moment.';
const healthQuestions = '/provider/questionnaire/IA/health_questions';

journey(
  'A Canadian takes the guaranteed offer of group life after a failed health check, with both other covers',
  async (customer) => {
    const { step, acceptPrice, choice, fault, goOn, isTicked, press, see, seeAlert } = customer;
    const { account, systemBack, tick, answerQuestions, begin } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    await step('is offered one amount without questions', async () => {
      // The page that asks them tries once more by itself.
      for (let attempt = 0; attempt < 2; attempt++) {
        fault(healthQuestions, 'odd', { reply: { is_required: false } });
      }
      await begin('groupLife');
      await answerQuestions('groupLife');
      await isTicked(amountRow(50_000));
      expect(await choice(/000/).count()).toBe(1);
    });
    await step('asks for more, and keeps the guaranteed amount', async () => {
      await press('life_coverage:p:check_eligibility');
      await see('error:p:questions_missing');
      await press('p:try_again');
      await answerQuestions('groupHealth', { Q12: { tick: /./ } });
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
    await step('names a beneficiary, unticks them late, and goes on without any', async () => {
      await goOn();
      await press('beneficiaries:button:yes');
      await addBeneficiary('Ann Lee');
      await goOn();
      await typeShares({ 'Ann Lee': '100' });
      await goOn();
      await see('ci_upsell:p:title');
      await systemBack();
      await see('beneficiaries:confirm:p:title');
      await systemBack();
      await tick('Ann Lee');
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
    await step('adds accident cover, keeps it when the summary can’t load, and pays', async () => {
      await press('p:view_more_options');
      await tick(amountRow(250_000));
      fault('/user/shopping-cart/quote-summary/*', 'fail', { text: 'No summary.' });
      await goOn();
      await seeAlert('No summary.');
      await buyGroupCover(
        customer,
        await acceptPrice(),
        { IA_LIFE: 50_000, IA_CI: 25_000, IA_ADD: 250_000 },
        { card: 'Life Insurance, AD&D Insurance' },
      );
      expect(savedShares(account)).toEqual([]);
    });
  },
  { customer: { isInCampaign: true } },
);

journey(
  'A Quebecer passes the health check for more group life, with both other covers',
  async (customer) => {
    const { step, acceptPrice, goOn, isTicked, press, see, systemBack, tick } = customer;
    const { answerQuestions, begin } = customer;
    await step('answers the health questions by choice', async () => {
      await begin('groupLife');
      await answerQuestions('groupLife');
      await press('life_coverage:p:see_full_list');
      await customer.read(/^50\s000\s?\$$/);
      await press('button:close');
      await press('life_coverage:p:check_eligibility');
      await answerQuestions('groupHealth');
      await isTicked(amountRow(100_000));
    });
    await step('chooses less life cover', async () => {
      await tick(amountRow(75_000));
      await goOn();
      await press('beneficiaries:button:no');
    });
    await step('ticks critical illness cover, and goes back without it', async () => {
      await see('ci_upsell:p:title');
      await tick(amountRow(50_000));
      await systemBack();
      await isTicked(amountRow(75_000));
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
      const { request } = await buyGroupCover(customer, await acceptPrice(), amounts);
      const answers = ['q1a3', 'q2a5', 'q3a5', 'q4a9', 'q5a4', 'q6a5'];
      expect(request.insured_persons).toMatchObject([{ questionnaires: [{ data: { answers } }] }]);
    });
  },
  { locale: 'fr-CA', customer: { province: 'QC', isInCampaign: true } },
);

journey(
  'Beneficiaries that were named for one person don’t pass to the other',
  async (customer) => {
    const { step, account, choice, fault, goBack, goOn, press, readPrice, see } = customer;
    const { seeAlert, systemBack, tick, answerQuestions, begin } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    const nameAlone = async (name: string) => {
      await addBeneficiary(name);
      await goOn();
      await typeShares({ [name]: '100' });
      await goOn();
      await see('ci_upsell:p:title');
    };
    await step('names her husband, after a refused quote', async () => {
      await begin('groupLife');
      await answerQuestions('groupLife');
      await goOn();
      fault('/policies/life/ia/quote');
      await press('beneficiaries:button:yes');
      await seeAlert(closed);
      await press('beneficiaries:button:yes');
      await nameAlone('Paul Roy');
    });
    await step('goes all the way back to insure him instead', async () => {
      await goBack();
      for (const page of [
        'beneficiaries:confirm:p:title',
        'beneficiaries:p:select_title',
        'life_coverage:p:title',
        /smoke/,
        /gender/,
      ] as const) {
        await see(page);
        await systemBack();
      }
      await tick('Paul');
      await goOn();
      await answerQuestions('groupLife');
      await goOn();
      await press('beneficiaries:button:yes');
      await customer.isReady();
      await see('beneficiaries:p:select_title');
      expect(await choice('Paul Roy').count()).toBe(0);
    });
    await step('names their daughter, declines both offers and pays', async () => {
      await nameAlone('Zoé Roy');
      await press('button:no_thanks');
      await see('add_upsell:p:title');
      const price = await readPrice();
      await press('button:no_thanks');
      const policy = await buyGroupCover(customer, price, { IA_LIFE: 50_000 }, { person: 'Paul' });
      expect(savedShares(account, policy.id)).toEqual(['Zoé Roy 100']);
    });
  },
  { customer: { isInCampaign: true, family: [spouse] } },
);
