import { inDays } from './support/texts';
import { coveredDays, medicalPlan, unstableCondition } from './support/tripCoverage';
import { buyEach, medical } from './support/tripPurchases';

buyEach([
  {
    title: 'a family plan with cover for unstable conditions, in French',
    setting: { locale: 'fr-CA' },
    choose: async (traveller) => {
      const { answerQuestions, begin, goOn, press } = traveller;
      const { pickDates, chooseDeductible, read, see, tick } = traveller;
      await begin('singleTrip', 'Marie', 'Luc', 'Zoé');
      await press('travel_family:modal:button:yes');
      await answerQuestions('singleTrip', { AttendUsa: { press: 'yes' } });
      await pickDates(2, 37);
      await chooseDeductible(1000);
      await read(/^Inclus$/);
      await goOn();
      await see(unstableCondition);
      await tick('travel_baggage:p:family');
    },
    request: { price_group: 'FAMILY' },
    plans: Array(3).fill(medical('PL-SMED-3', 1000, true)),
    policy: { people: ['Marie', 'Luc', 'Zoé'], ...coveredDays(2, 37) },
  },
  {
    title: 'a year of trips, after taking a choice back',
    choose: async (traveller) => {
      const { answerQuestions, begin, pickDates, chooseDeductible, see, tick } = traveller;
      const { acceptPrice, isTicked, readPrice, systemBack } = traveller;
      await begin('multiTrip', 'Marie', 'Luc');
      await answerQuestions('multiTrip');
      await pickDates(10);
      await tick('35 days');
      const priceOfLength = await acceptPrice();
      await see(medicalPlan);
      expect(await readPrice()).toBe(priceOfLength);
      await systemBack();
      await isTicked('35 days');
      expect(await acceptPrice()).toBe(priceOfLength);
      await see(medicalPlan);
      await chooseDeductible(5000);
      const withoutCondition = await acceptPrice();
      await see(unstableCondition);
      await tick('Marie');
      expect(await readPrice()).toBeGreaterThan(withoutCondition);
      await systemBack();
      await see(medicalPlan);
      expect(await acceptPrice()).toBe(withoutCondition);
      await see(unstableCondition);
    },
    request: { multi_trip_days: 35 },
    plans: Array(2).fill(medical('PL-MMED-3', 5000, false)),
    policy: {
      people: ['Marie', 'Luc'],
      from: inDays(10),
      to: inDays(10).add(1, 'year').subtract(1, 'day'),
    },
  },
]);
