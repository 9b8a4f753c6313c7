import { journey } from './support/journey';

const needs = 'ca:termlife_insurance:need_analysis_modal:p';

journey(
  'A Quebecer works out the cover that is needed, and gets an estimate for term life',
  async (customer) => {
    const { step, answerQuestions, begin, goOn, type, press, read, button } = customer;
    await step('calculates that no cover is needed', async () => {
      await begin('termLife');
      await type(`${needs}:annual_income_title`, '0');
      await type(`${needs}:outstanding_mortgages_title`, '0');
      await type(`${needs}:other_debts_title`, '0');
      expect(await button('button:calculate').isDisabled()).toBe(true);
      await type(`${needs}:total_assets_title`, '5000');
      await press('button:calculate');
      await button('button:continue').waitFor();
    });
    await step('corrects the income', async () => {
      await press(`${needs}:annual_income_title`);
      await type(`${needs}:annual_income_title`, '60 000');
      await press('button:calculate');
      await read(/600\s000/);
    });
    await step('gets the estimate', async () => {
      await goOn();
      await answerQuestions('termLife', { until: 'SmokingQuestion' });
      await read('ca:termlife:questionnaires:p:smoking_text');
      await answerQuestions('termLife', { from: 'SmokingQuestion', until: 'TermLifeEstimate' });
    });
    await step('finds the recommendation again in the popup', async () => {
      await press('ca:termlife_insurance:coverage:p:how_much_need_text');
      await read(/600\s000/);
      await press('button:got_it');
    });
  },
  { locale: 'fr-CA', customer: { province: 'QC' }, window: 'small' },
);
