import { quotesOf } from '../server/quotes';
import { beneficiarySteps, savedShares } from './support/beneficiaries';
import { spouse } from './support/groupLife';
import { journey } from './support/journey';
import { findLifePolicy } from './support/lifePolicy';
import { amount, bought, healthyAnswers, readSummary } from './support/termLife';

const coverage = 'ca:termlife_insurance:coverage:p:title';
const list = 'beneficiaries:p:select_title';

journey(
  'A Canadian buys term life for their spouse, and keeps the beneficiary after going back',
  async (customer) => {
    const { step, account, acceptPrice, goBack, goOn, pay, press, see } = customer;
    const { answerQuestions, begin, button, pick, tick } = customer;
    const { addBeneficiary, typeShares } = beneficiarySteps(customer);
    let price = 0;
    let paid = 0;
    await step('measures Luc, who is on file as a spouse too, and goes back', async () => {
      await begin('termLife', 'Luc');
      const answered = await answerQuestions('termLife', { until: 'FitnessQuestion' });
      await pick('height', 71);
      await pick('weight', 200);
      for (const heading of [...answered.reverse(), 'life:select_insurers:p:title'] as const) {
        await goBack();
        await see(heading);
      }
    });
    await step('answers for Paul, who isn’t as tall', async () => {
      await tick('Paul');
      await goOn();
      await answerQuestions('termLife', { until: 'FitnessQuestion' });
      expect(await button('button:continue').isEnabled()).toBe(false);
      await answerQuestions('termLife', { from: 'FitnessQuestion' });
    });
    await step('saves a beneficiary', async () => {
      await see(coverage);
      await goOn();
      await press('beneficiaries:button:yes');
      await addBeneficiary('Ann Lee');
      await goOn();
      await typeShares({ 'Ann Lee': '100' });
      await goOn();
      await button('no').waitFor();
      expect(savedShares(account)).toEqual(['Ann Lee 100']);
    });
    await step('goes back, and wants to name nobody else', async () => {
      for (const heading of ['beneficiaries:confirm:p:title', list, coverage] as const) {
        await goBack();
        await see(heading);
      }
      price = await acceptPrice();
      await press('beneficiaries:button:no');
    });
    await step('pays for term life alone', async () => {
      await press('no');
      await see('add_upsell:p:title');
      await press('button:no_thanks');
      await readSummary(customer, 'Paul', amount(100_000), 'Ann Lee');
      paid = await pay();
      expect(bought(account)).toEqual([['TERM_LIFE_CA_25', 100_000]]);
      expect(savedShares(account)).toEqual(['Ann Lee 100']);
      expect(quotesOf(account)).toMatchObject([
        {
          premium: price,
          request: {
            insured_persons: [
              { traveller_id: 7, questionnaires: [{ data: { answers: healthyAnswers } }] },
            ],
          },
        },
      ]);
    });
    await step('finds the policy', () =>
      findLifePolicy(customer, {
        people: ['Paul'],
        amount: paid,
        shows: [amount(100_000), /25 y/i],
      }),
    );
  },
  {
    customer: {
      family: [
        { ...spouse, id: 7 },
        { ...spouse, first_name: 'Luc' },
      ],
    },
  },
);
