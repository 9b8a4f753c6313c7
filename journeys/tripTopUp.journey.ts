import { journey } from './support/journey';
import { coveredDays, medicalPlan, unstableCondition } from './support/tripCoverage';
import { albertans, asTraveller, buyEach, medical, type Traveller } from './support/tripPurchases';

const answerTopUp = async ({ type, goOn }: Traveller, days: string) => {
  await type('top_up:p:number_of_days', days);
  await type('top_up:p:existing_provider', 'Visa Infinite');
  await goOn();
};

buyEach([
  {
    title: 'a top-up, with cover for one traveller’s condition',
    choose: async (traveller) => {
      const { answerQuestions, begin, goOn, pickDates, chooseDeductible, see, tick } = traveller;
      await begin('topUp', 'Marie', 'Luc');
      await answerQuestions('topUp');
      await pickDates(2, 42);
      await answerTopUp(traveller, '5');
      await chooseDeductible(0);
      await goOn();
      await see(unstableCondition);
      await tick('Luc');
    },
    request: { top_up_days: 5, top_up_provider: 'Visa Infinite' },
    plans: [medical('PL-SMED-4', 0, false), medical('PL-SMED-4', 0, true)],
    // The other plan covers the first five days.
    policy: { people: ['Marie', 'Luc'], ...coveredDays(7, 42) },
  },
  {
    title: 'a single trip in place of a top-up that has expired',
    choose: async (traveller) => {
      const { answerQuestions, begin, goBack, pickDates, press, see } = traveller;
      await begin('topUp');
      await answerQuestions('topUp', { LeftCanada: { press: 'yes' } });
      await pickDates(-5, 10);
      // The second time shows that going back made it a top-up again.
      for (const isLastTime of [false, true]) {
        await answerTopUp(traveller, '2');
        await press('top_up_expired:button:buy_single_trip');
        await see(medicalPlan);
        if (!isLastTime) await goBack();
      }
    },
    request: { departure_date: expect.any(String) },
    plans: [medical('PL-SMED-4', 300, false)],
    policy: { people: ['Marie'], ...coveredDays(0, 10) },
  },
]);

journey(
  'A Canadian is shown no price for a year of trips when pricing fails, and keeps the answers of a top-up',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, answerQuestions, begin, goOn, goBack, pickDates, fault, seeAlert } = traveller;
    const { see, press, page, choice, button, field, isReady, isTicked, isClosed } = traveller;
    const failPricing = () => fault('/policies/travel/pricing/quote', 'fail', { text: 'Not now.' });

    await step('comes back to the lengths while the agency fails', async () => {
      await begin('multiTrip');
      await answerQuestions('multiTrip');
      await pickDates(10);
      await isTicked('20 days');
      await goOn();
      await see(medicalPlan);
      failPricing();
      await goBack();
      await seeAlert('Not now.');
      await isReady();
      expect(await choice('days').count()).toBe(0);
      expect(await page.getByTestId('price-bar').filter({ visible: true }).count()).toBe(0);
      await button('p:try_again').waitFor();
    });
    await step('corrects the days of a top-up and tries twice', async () => {
      await page.getByRole('alert').getByRole('button').click();
      await press('button:close');
      await press('yes');
      await isClosed();
      await begin('topUp');
      await answerQuestions('topUp');
      await pickDates(10, 19);
      await traveller.type('top_up:p:number_of_days', '10');
      await seeAlert('top_up:p:trip_length_error');
      failPricing();
      await answerTopUp(traveller, '4');
      await seeAlert('Not now.');
      expect(await field('top_up:p:number_of_days').inputValue()).toBe('4');
      await goOn();
      await see(medicalPlan);
    });
  },
  { customer: albertans },
);
