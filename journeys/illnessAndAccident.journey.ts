import { quotesOf } from '../server/quotes';
import { amountRow, buyGroupCover, spouse } from './support/groupLife';
import { journey } from './support/journey';

const closed = 'The agency is closed for a moment.';
const whoIsInsured = 'life:select_insurers:p:title';
const fitness = 'life:questionnaires:p:fitness_title';

for (const locale of ['en-CA', 'fr-CA'] as const) {
  journey(
    `A Canadian insures their spouse against accidents, through failures and a change of mind (${locale})`,
    async (customer) => {
      const { step, account, acceptPrice, fault, find, goBack, goOn, isTicked, press } = customer;
      const { begin, see, seeAlert, seeSummary, tick } = customer;
      await step('stays with the choice when no prices come', async () => {
        fault('/policies/life/ia/pricing/quote');
        await begin('accident', 'Paul');
        await seeAlert(closed);
        await isTicked('Paul');
        await goOn();
        await isTicked(amountRow(200_000));
      });
      await step('reads the benefits, and the wording above them', async () => {
        await press('add_coverage:p:see_full_list');
        await press('add_coverage_detail:p:section1_wording', 'link');
        await press('button:got_it');
        await see('add_coverage_detail:p:title');
        await press('button:close');
        await find('tab', 'add_coverage:p:exclusion_title').click();
      });
      await step('keeps the amount when the quote is refused', async () => {
        await tick(amountRow(100_000));
        fault('/policies/life/ia/quote');
        await goOn();
        await seeAlert(closed);
        await isTicked(amountRow(100_000));
        await goOn();
        await seeSummary();
      });
      await step('goes back for more, and pays for that', async () => {
        await goBack();
        await tick(amountRow(150_000));
        await buyGroupCover(customer, await acceptPrice(), { IA_ADD: 150_000 }, { person: 'Paul' });
        expect(quotesOf(account)).toHaveLength(1);
      });
    },
    { locale, customer: { family: [spouse] } },
  );
}

journey(
  'A Canadian adds group life to critical illness cover, goes back from the summary and declines it',
  async (customer) => {
    const { step, account, choice, fault, goBack, goOn, isTicked, press, readPrice } = customer;
    const { see, seeAlert, seeSummary, tick, answerQuestions, begin } = customer;
    await step('answers the required health questions', async () => {
      await begin('illness', 'Paul');
      await answerQuestions('illness');
      await answerQuestions('groupHealth', { until: 'FitnessQuestion' });
    });
    await step('is not declined when the connection breaks', async () => {
      fault('/policies/life/ia/pricing/quote', 'lose');
      await answerQuestions('groupHealth', { from: 'FitnessQuestion' });
      await seeAlert(/./);
      await see(fitness);
    });
    await step('finds the height and weight again after going back', async () => {
      await goBack();
      await isTicked('None of the above');
      await goOn();
      await see(fitness);
      await goOn();
      await see('ci_coverage:p:title');
      await goOn();
    });
    await step('takes group life', async () => {
      await see('life_upsell:p:title');
      await tick(amountRow(75_000));
      await goOn();
      await seeSummary();
      expect(quotesOf(account).at(-1)?.insured_persons[0]?.plans).toHaveLength(2);
    });
    await step('declines it and pays for critical illness alone', async () => {
      await goBack();
      await choice(amountRow(75_000), { checked: false }).waitFor();
      const price = await readPrice();
      await press('button:no_thanks');
      // Paul has accident cover already, so no further offer comes.
      await buyGroupCover(
        customer,
        price,
        { IA_CI: 25_000 },
        { person: 'Paul', card: 'Critical Illness' },
      );
    });
  },
  {
    customer: {
      family: [{ ...spouse, id: 7, age: 56 }],
      policies: [
        {
          product: 'life/ia',
          request: {
            insured_persons: [
              { traveller_id: 7, plans: [{ plan_code: 'IA_ADD', coverage: 50_000 }] },
            ],
          },
        },
      ],
    },
  },
);

journey(
  'A declined customer is taken to accident cover',
  async (customer) => {
    const { step, goOn, press, see, tick, answerQuestions, begin } = customer;
    await step('tells of an illness', async () => {
      await begin('illness');
      await answerQuestions('illness');
      await answerQuestions('groupHealth', { Q12: { tick: /./ } });
      await see('life:bind_stop:p:title_1');
    });
    await step('starts again with accident cover', async () => {
      await press('button:buy_now');
      await press('home:button:get_quote');
      await see(whoIsInsured);
      await tick('Marie');
      await goOn();
      await see('add_coverage:p:title');
    });
  },
  { customer: {} },
);
