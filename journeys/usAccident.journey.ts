import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import { findLifePolicy } from './support/lifePolicy';
import { amount, bought, readSummary } from './support/termLife';

const closed = 'The agency is closed for a moment.';

journey(
  'An American buys accidental death cover that replaces another policy',
  async (customer) => {
    const { step, account, acceptPrice, fault, goBack, goOn, pay, press } = customer;
    const { answerQuestions, openProduct, read, see, seeAlert, seeSummary, tick } = customer;
    const sentAnswers = () =>
      quotesOf(account).map(
        ({ request }) => request.insured_persons?.[0]?.questionnaires?.[0]?.data.answers,
      );
    let price = 0;
    await step(
      'is insurable after a failure, and can’t go on while the amount has no price',
      async () => {
        const otherAmount = { category: 'ADD', limit: 100_000 };
        const pricing = [{ planCode: 'AIG_US_ADD', price: 9, coverageLimits: [otherAmount] }];
        fault('/policies/life/add-us/pricing/quote', 'odd', { reply: [{ pricing }] });
        fault('/user/eligibility/*');
        await openProduct('accident');
        await seeAlert(closed);
        // The first press loads again who can be insured.
        await tick('Marie', 'Marie');
        await goOn();
        await seeAlert('error:modal:p:title');
        await goOn();
      },
    );
    await step('reads the benefits and exclusions', async () => {
      await press('travel_medical:p:see_full_list');
      await read('$150,000');
      await press('Funeral Planning Benefits', 'link');
      await press('button:close');
      await see('covid_coverage_detail:p:title');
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
      await answerQuestions('usAccident', { InfoReplacement: { press: 'yes' } });
      await readSummary(customer, amount(200_000));
      await pay({ price });
      expect(bought(account)).toEqual([['AIG_US_ADD', 200_000]]);
      expect(sentAnswers()).toEqual([['q1a1', 'q2a0:Old Mutual Aid', 'q2a1:', 'q2a2:']]);
      await findLifePolicy(customer, {
        people: ['Marie Roy'],
        amount: price,
        shows: [amount(200_000)],
      });
    });
  },
  { locale: 'en-US', customer: {} },
);
