import { journey } from './support/journey';
import { damagePrices } from './support/prices';
import { coveredDays, tripCoverageSteps } from './support/tripCoverage';
import { buyEach } from './support/tripPurchases';

buyEach([
  {
    title: 'cancellation for any reason, though one of them has no price for the lowest amount',
    choose: async (traveller) => {
      const { begin, pickDates, chooseSumInsured, press } = traveller;
      await begin('cancellation', 'Marie', 'Luc');
      damagePrices(traveller, 'travel', ({ coverageLimits: [limit] = [] }, id) =>
        limit?.category === 'TRIPCAN' && limit.limit === 1000 && id ? { price: null } : {},
      );
      await pickDates(11, 20);
      await press('ca:travel_trip_can_int:p:enable_cfar', 'switch');
      await chooseSumInsured('ca:travel_trip_can_int:p:can_coverage_text', 5000);
    },
    request: {},
    plans: Array(2).fill([
      { plan_code: 'PL-STCAN-1', sum_insured: 5000, cancel_for_any_reason: true },
    ]),
    policy: { people: ['Marie', 'Luc'], ...coveredDays(11, 20) },
  },
  {
    title: 'interruption alone',
    choose: async ({ begin, pickDates, chooseSumInsured }) => {
      await begin('interruption');
      await pickDates(10, 20);
      await chooseSumInsured('ca:travel_trip_int:p:int_coverage_text', 25_000);
    },
    request: {},
    plans: [[{ plan_code: 'PL-STI-1', sum_insured: 25000 }]],
    policy: { people: ['Marie'], ...coveredDays(10, 20) },
  },
]);

journey(
  'Cancel for any reason doesn’t stay with a departure that is too soon for it',
  async (customer) => {
    const { step, begin, press, find, readPrice, see, systemBack } = customer;
    const { pickDates } = tripCoverageSteps(customer);
    const title = 'ca:travel_trip_can_int:p:title_canint';
    const anyReason = 'ca:travel_trip_can_int:p:enable_cfar';
    let price = 0;
    await step('pays more for it', async () => {
      await begin('cancellation');
      await pickDates(20, 25);
      await press(anyReason, 'switch');
      price = await readPrice();
    });
    await step('leaves earlier, without it', async () => {
      await systemBack();
      await press('date_select:link:reset_dates');
      await pickDates(10, 15);
      await see(title);
      expect(await find('switch', anyReason).count()).toBe(0);
      expect(await readPrice()).toBeLessThan(price);
    });
  },
  { customer: {} },
);
