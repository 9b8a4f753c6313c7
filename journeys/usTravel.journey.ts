import { journey, type Setting } from './support/journey';
import { damagePrices } from './support/prices';
import { inDays } from './support/texts';
import { purchaseJourneys, travelPlanSteps, tripCost, type Purchase } from './support/travelPlans';

const closed = 'The agency is closed for a moment.';

const purchases: Purchase[] = [
  {
    title:
      'A couple goes abroad with a deductible of $500, though one of them has no price for $250',
    customer: { family: [{ first_name: 'Paul', age: 40 }] },
    way: async (steps) => {
      const { begin, answerQuestions, pickDates, chooseDeductible, readBenefits } = steps;
      await begin('usTrip', 'Marie', 'Paul');
      await answerQuestions('usTrip');
      damagePrices(steps, 'travel', ({ deductable }, id) => {
        if (deductable === 250) return id ? { price: null } : { deductable: null };
        return deductable === 1000 && !id ? { price: null } : {};
      });
      await pickDates(5, 19);
      await chooseDeductible(500);
      await readBenefits('travel_medical:p:see_full_list', '$5,000,000³');
    },
    quoted: {
      destination_type: 'DESTWW',
      insured_persons: Array(2).fill({
        in_home_province: true,
        plans: [{ plan_code: 'PPLIG', deductable_buyout: 500 }],
      }),
    },
    policy: { people: ['Marie Roy', 'Paul Roy'], from: inDays(5), to: inDays(19) },
  },
  {
    title: 'Somebody of 67 who has left already buys cover with a deductible of $250',
    customer: { age: 67 },
    way: async ({ begin, answerQuestions, press, pickDates, chooseDeductible, read }) => {
      await begin('usTrip');
      await answerQuestions('usTrip', { LeftState: { press: 'yes' }, until: 'MedicalAttention' });
      await read('travel_waiting_period:p:subtext');
      await press('no');
      await pickDates(-3, 12);
      await chooseDeductible(250);
      await read('travel_medical_usa:p:between_66_69_text');
    },
    quoted: { insured_persons: [{ in_home_province: false, plans: [{ deductable_buyout: 250 }] }] },
    // Cover can't begin in the past.
    policy: { people: ['Marie Roy'], from: inDays(0), to: inDays(12) },
  },
  {
    title: 'A New Yorker insures a trip inside the USA',
    customer: { province: 'NY' },
    way: async (steps) => {
      const { begin, enterCost, pickDates, read, readBenefits, goBack, goOn, press, field } = steps;
      await begin('usTrip');
      await enterCost('1200.5');
      await goBack();
      await field(tripCost).waitFor();
      await goBack();
      await goOn();
      expect(await field(tripCost).inputValue()).toBe('$ 1200.5');
      await press('button:confirm');
      await pickDates(5, 12);
      await read('Up to $250,000¹');
      await read('$1200.50');
      await readBenefits('travel_medical:p:see_full_list', '150% of the trip cost');
    },
    quoted: { destination_type: 'DESTUSONLY', trip_cost: 1200.5 },
    policy: { people: ['Marie Roy'], from: inDays(5), to: inDays(12) },
  },
  {
    title:
      'A customer in Washington protects a trip, and corrects its cost after seeing the summary',
    customer: { province: 'WA' },
    way: async (steps) => {
      const { begin, enterCost, pickDates, button, goOn, goBack, press, read, readDue } = steps;
      await begin('tripProtection');
      await enterCost('900');
      await pickDates(5, 12);
      await button(/Accident & Illness\s*\$20,000/i).waitFor();
      await goOn();
      await readDue();
      await goBack();
      await press('total_cost:button:edit');
      await enterCost('3000');
      // The dates are kept.
      await pickDates();
      await read('$3000');
    },
    quoted: { trip_cost: 3000, insured_persons: [{ plans: [{ plan_code: '101' }] }] },
    policy: { people: ['Marie Roy'], from: inDays(5), to: inDays(12) },
  },
];

purchaseJourneys(purchases);

const isClosed = { path: '/settings/global', kind: 'fail' } as const;
/** The insurer's settings fail at start-up and when the flow opens. */
const settingsComeLate: Setting['prepare'] = ({ faults }) => faults.push(isClosed, isClosed);

journey(
  'A nonsense trip cost, a reply without a plan and a refused quote lead nowhere',
  async (customer) => {
    const { step, begin, answerQuestions, enterCost, pickDates, fault, button, field } =
      travelPlanSteps(customer);
    const { text, type, tap, read, see, seeAlert, goOn, goBack, acceptPrice, pay } = customer;
    await step('first means to go abroad, then types nonsense as the cost', async () => {
      await begin('usTrip');
      await answerQuestions('usTrip', { until: 'LeftState' });
      await goBack();
      await answerQuestions('usTrip', { OutsideUsa: { press: 'no' } });
      await tap(field(tripCost));
      await type(tripCost, '$ 0');
      await seeAlert('total_cost:p:warning_text');
      expect(await text('birthday:p:only_numbers_accepted').count()).toBe(0);
      await type(tripCost, '$ lots');
      await read('birthday:p:only_numbers_accepted');
      expect(await button('button:confirm').isEnabled()).toBe(false);
    });
    await step('gets a reply without a plan, and stays with the dates', async () => {
      await enterCost('800');
      const reply = [{ personId: 0, pricing: [{ planCode: 'OTHER', price: 9 }] }];
      fault('/policies/travel/pricing/quote', 'odd', { reply });
      await pickDates(5, 12);
      await seeAlert('error:modal:p:title');
      await pickDates();
      await see(/^Travel Medical Insurance$/);
      await read(/\$250,000/);
    });
    await step('is refused a quote, and pays after the second try', async () => {
      fault('/policies/travel/quote');
      await goOn();
      await seeAlert(closed);
      await pay({ price: await acceptPrice() });
    });
  },
  { locale: 'en-US', customer: {}, prepare: settingsComeLate },
);

journey(
  'No trip inside the USA is sold in Alaska',
  async ({ step, begin, answerQuestions, see }) => {
    await step('stays in the USA', async () => {
      await begin('usTrip');
      await answerQuestions('usTrip', { OutsideUsa: { press: 'no' } });
      await see('no_service_usa:p:title');
    });
  },
  { locale: 'en-US', customer: { province: 'AK' }, prepare: settingsComeLate },
);
