import { addSamplePolicy } from '../server/samplePolicies';
import type { PersonPricing } from '../src/domain/pricing';
import { sumPrices } from '../src/domain/shownPrices';
import { journey } from './support/journey';
import { inDays } from './support/texts';
import { purchaseJourneys, travelPlanSteps } from './support/travelPlans';

const pandemic = 'covid_coverage:p:title';
const closed = 'The agency is closed for a moment.';
const yearFrom = (day: number) => ({
  from: inDays(day),
  to: inDays(day).add(1, 'year').subtract(1, 'day'),
});

/** The same prices as one amount, which comes with one person and doesn't say what it insures. */
const withTheLastPerson = (prices: PersonPricing[]) => {
  const price = sumPrices(prices.map(({ pricing }) => Number(pricing[0]?.price ?? 0)));
  return prices.slice(-1).map(({ pricing: [item], personId }) => ({
    personId,
    pricing: [{ ...item, price, coverageLimits: null }],
  }));
};

purchaseJourneys([
  {
    title:
      'A US family buys pandemic cover, and corrects its first day and an answer after the summary',
    customer: {
      family: [
        { first_name: 'Paul', age: 40 },
        { first_name: 'Zoe', age: 8 },
      ],
    },
    way: async (steps) => {
      const { answerQuestions, begin, press, pickDates, read } = steps;
      const { see, goOn, goBack, readDue } = steps;
      await begin('pandemic', 'Marie', 'Paul', 'Zoe');
      await press('yes');
      await pickDates(3);
      await read('covid_insurance:questionnaires:p:family_plan');
      const seeSummaryAndGoBack = async () => {
        await answerQuestions('pandemic', { PandemicSmokingQuestion: { choose: 'Nobody smokes' } });
        await goOn();
        await readDue();
        await goBack();
        await see(pandemic);
        await goBack();
      };
      await seeSummaryAndGoBack();
      await goBack();
      await press('date_select:link:reset_dates');
      await pickDates(8);
      await seeSummaryAndGoBack();
      steps.fault('/policies/travel/msh/pricing/quote', 'odd', { reply: withTheLastPerson });
      await press('Someone smokes', 'radio');
      await read(/^Included$/);
    },
    quoted: {
      price_group: 'FAMILY',
      insured_persons: Array(3).fill({ plans: [{ plan_code: 'MSHUS_PAN_1' }] }),
      questionnaires: [{ friendly_id: 'smoking_us', data: { answers: ['q1a1'], language: 'en' } }],
    },
    policy: {
      people: ['Marie Roy', 'Paul Roy', 'Zoe Roy'],
      ...yearFrom(8),
      shows: ['ca:my_policies:multiple_trip_medical:p:auto_renew'],
    },
  },
  {
    title: 'A Quebecer of 62 buys pandemic cover in French, with sales tax',
    locale: 'fr-CA',
    customer: { age: 62, province: 'QC' },
    taxRate: 0.09,
    way: async ({ answerQuestions, begin, pickDates, readBenefits }) => {
      await begin('pandemic');
      await pickDates(3);
      await answerQuestions('pandemicOver59');
      await readBenefits('covid_coverage:p:see_full_list', 'BÉNÉFICE¹');
    },
    quoted: {
      insured_persons: [{ plans: [{ plan_code: 'MSHCA_PAN_1' }] }],
      questionnaires: [
        { friendly_id: 'smoking', data: { answers: ['q1a2'], language: 'fr' } },
        { friendly_id: 'health_2', data: { answers: ['q2a2', 'q1a2'], language: 'fr' } },
      ],
    },
    policy: { people: ['Marie Roy'], ...yearFrom(3) },
  },
]);

journey(
  'Pandemic questions and prices that failed are requested again, and only an answer declines',
  async (customer) => {
    const { step, answerQuestions, begin, pickDates, press, fault, see, seeAlert, isClosed } =
      travelPlanSteps(customer);
    await step('is asked the question that didn’t load at first', async () => {
      fault('/provider/questionnaire/MSH_USA/smoking_us');
      await begin('pandemic');
      await pickDates(3);
      await answerQuestions('pandemicOver59', { until: 'CovidQ2' });
    });
    await step('gets no price', async () => {
      fault('/policies/travel/msh/pricing/quote');
      await press('no');
      await seeAlert(closed);
    });
    await step('admits to a condition', async () => {
      await press('yes');
      await see('covid:bind_stop:p:title_1');
      await press('button:got_it');
      await isClosed();
    });
  },
  { locale: 'en-US', customer: { age: 60 } },
);

journey(
  'Who has pandemic cover isn’t sold it again, even if that was unknown at first',
  async ({ step, button, choice, fault, openProduct, tick }) => {
    await step('presses her name, and reads that she has it', async () => {
      fault('/user/product-eligibility');
      await openProduct('pandemic');
      await tick('Marie');
      await choice(/Marie/, { checked: true, disabled: true }).waitFor();
      expect(await button('button:continue').isDisabled()).toBe(true);
    });
  },
  { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'pandemic') },
);
