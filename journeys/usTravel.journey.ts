import { quotesOf } from '../server/quotes';
import { journey, type Customer, type Setting } from './support/journey';
import type { Name } from './support/texts';
import { tripCoverageSteps } from './support/tripCoverage';
import { tripQuestionSteps } from './support/tripQuestions';

const travelMedical = 'home:button:single_trip';
const tripProtection = 'home:button:trip_can_int';
const pandemic = 'covid_coverage:p:title';
const leavesUsa = 'outside_usa:p:title';
const leftState = 'travelling_left_state:p:title';
const tripCost = 'total_cost:p:title';
const internationalPlan = 'travel_medical:p:international_title';
const closed = 'The agency is closed for a moment.';
const paul = { first_name: 'Paul', age: 40 };

const stepsOf = (customer: Customer) => {
  const { field, find, goOn, press, read, readPrice, see, tap, tick, type } = customer;
  const { open, answer } = tripQuestionSteps(customer);
  return {
    ...customer,
    answer,
    pickDates: tripCoverageSteps(customer).pickDates,
    begin: async (tile: Name, ...others: string[]) => {
      await open(tile, 'Marie', ...others);
      await goOn();
    },
    enterCost: async (amount: string) => {
      await tap(field(tripCost));
      await type(tripCost, `$ ${amount}`);
      await press('button:confirm');
    },
    chooseDeductible: async (amount: number) => {
      await see(internationalPlan);
      const before = await readPrice();
      await tap(find('button', 'travel_medical_usa:p:deductible_title'));
      await tick(`$ ${amount}`);
      const saving = before - (await readPrice());
      await find('radio', `-$${saving.toFixed(2)}`, { checked: true }).waitFor();
    },
    /** Opens the table of benefits and the policy wording above it, and closes both. */
    readBenefits: async (link: Name, limit: Name) => {
      await press(link);
      await read(limit);
      await tap(find('link').first());
      await press('button:got_it');
      await read(limit);
      await press('button:close');
    },
  };
};

type Purchase = Setting & {
  title: string;
  /** From home to the plan. */
  way: (steps: ReturnType<typeof stepsOf>) => Promise<void>;
  /** What the insurer must have been told. */
  quoted: object;
};

const purchases: Purchase[] = [
  {
    title: 'A couple goes abroad with a deductible of $500',
    customer: { family: [paul] },
    way: async ({ begin, answer, pickDates, chooseDeductible, readBenefits }) => {
      await begin(travelMedical, 'Paul');
      await answer(leavesUsa, 'yes');
      await answer(leftState, 'no');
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
  },
  {
    title: 'Somebody of 67 who has left already buys cover with a deductible of $250',
    customer: { age: 67 },
    way: async ({ begin, answer, pickDates, chooseDeductible, read }) => {
      await begin(travelMedical);
      await answer(leavesUsa, 'yes');
      await answer(leftState, 'yes');
      await answer('in good health', 'yes');
      await answer('seen a doctor', 'no');
      await read('travel_waiting_period:p:subtext');
      await answer('need medical attention', 'no');
      await pickDates(-3, 12);
      await chooseDeductible(250);
      await read('travel_medical_usa:p:between_66_69_text');
    },
    quoted: { insured_persons: [{ in_home_province: false, plans: [{ deductable_buyout: 250 }] }] },
  },
  {
    title: 'A New Yorker insures a trip inside the USA',
    customer: { province: 'NY' },
    way: async ({ begin, enterCost, pickDates, read, readBenefits }) => {
      await begin(travelMedical);
      await enterCost('1200.5');
      await pickDates(5, 12);
      await read('Up to $25,000¹');
      await read('$1200.50');
      await readBenefits('travel_medical:p:see_full_list', '150% of the trip cost');
    },
    quoted: { destination_type: 'DESTUSONLY', trip_cost: 1200.5 },
  },
  {
    title:
      'A customer in Washington protects a trip, and corrects its cost after seeing the summary',
    customer: { province: 'WA' },
    way: async (steps) => {
      const { begin, enterCost, pickDates, button, goOn, goBack, press, read, readDue } = steps;
      await begin(tripProtection);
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
  },
  {
    title: 'A US family buys pandemic cover',
    customer: { family: [paul, { first_name: 'Zoe', age: 8 }] },
    way: async ({ begin, press, pickDates, read }) => {
      await begin(pandemic, 'Paul', 'Zoe');
      await press('yes');
      await pickDates(3);
      await read('covid_insurance:questionnaires:p:family_plan');
      await press('Someone smokes', 'radio');
      await read(/^Included$/);
    },
    quoted: {
      price_group: 'FAMILY',
      questionnaires: [{ friendly_id: 'smoking_us', data: { answers: ['q1a1'], language: 'en' } }],
    },
  },
  {
    title: 'A Canadian of 62 buys pandemic cover in French',
    locale: 'fr-CA',
    customer: { age: 62, province: 'NB' },
    way: async ({ begin, answer, press, pickDates, readBenefits }) => {
      await begin(pandemic);
      await pickDates(3);
      await press('Je ne fume pas', 'radio');
      await answer('la COVID-19 au cours des 14 derniers jours', 'no');
      await answer('Est-ce le cas d’un voyageur?', 'no');
      await readBenefits('covid_coverage:p:see_full_list', 'BÉNÉFICE¹');
    },
    quoted: {
      insured_persons: [{ plans: [{ plan_code: 'MSHCA_PAN_1' }] }],
      questionnaires: [
        { friendly_id: 'smoking', data: { answers: ['q1a2'], language: 'fr' } },
        { friendly_id: 'health_2', data: { answers: ['q2a2', 'q1a2'], language: 'fr' } },
      ],
    },
  },
];

for (const { title, way, quoted, ...setting } of purchases) {
  journey(
    title,
    async (customer) => {
      const { step, acceptPrice, pay, account } = customer;
      await step('finds the plan', () => way(stepsOf(customer)));
      await step('pays the price on its bar', async () => pay({ price: await acceptPrice() }));
      expect(quotesOf(account)).toMatchObject([{ status: 'APPROVED', request: quoted }]);
    },
    { locale: 'en-US', ...setting },
  );
}

journey(
  'A nonsense trip cost, a reply without a plan and a refused quote lead nowhere',
  async (customer) => {
    const { page, step, begin, answer, enterCost, pickDates, fault, button, field } =
      stepsOf(customer);
    const { type, tap, see, seeAlert, goOn, goBack, acceptPrice, pay } = customer;
    await step('first means to go abroad, then types nonsense as the cost', async () => {
      await begin(travelMedical);
      await answer(leavesUsa, 'yes');
      await see(leftState);
      await goBack();
      await answer(leavesUsa, 'no');
      await tap(field(tripCost));
      await type(tripCost, '$ lots');
      await seeAlert('total_cost:p:warning_text');
      expect(await button('button:confirm').isEnabled()).toBe(false);
    });
    await step('gets a reply without a plan, and stays with the dates', async () => {
      await enterCost('800');
      const json = [{ personId: 0, pricing: [{ planCode: 'OTHER', price: 9 }] }];
      await page.route('**/pricing/quote*', (route) => route.fulfill({ json }), { times: 1 });
      await pickDates(5, 12);
      await seeAlert('error:modal:p:title');
      await pickDates();
      await see(/^Travel Medical Insurance$/);
    });
    await step('is refused a quote, and pays after the second try', async () => {
      fault('/policies/travel/quote');
      await goOn();
      await seeAlert(closed);
      await pay({ price: await acceptPrice() });
    });
  },
  { locale: 'en-US', customer: {} },
);

journey(
  'A failed pandemic price keeps the question, and only an answer declines',
  async (customer) => {
    const { step, begin, answer, pickDates, press, fault, see, seeAlert, isClosed } =
      stepsOf(customer);
    const conditions = 'Does any of this apply to a traveller?';
    await step('gets no price', async () => {
      await begin(pandemic);
      await pickDates(3);
      await press('I smoke', 'radio');
      await answer('COVID-19 in the last 14 days', 'no');
      fault('/policies/travel/msh/pricing/quote');
      await answer(conditions, 'no');
      await seeAlert(closed);
    });
    await step('admits to a condition', async () => {
      await answer(conditions, 'yes');
      await see('covid:bind_stop:p:title_1');
      await press('button:got_it');
      await isClosed();
    });
  },
  { locale: 'en-US', customer: { age: 60 } },
);

journey(
  'No trip inside the USA is sold in Alaska',
  async (customer) => {
    const { step, begin, answer, see } = stepsOf(customer);
    await step('stays in the USA', async () => {
      await begin(travelMedical);
      await answer(leavesUsa, 'no');
      await see('no_service_usa:p:title');
    });
  },
  { locale: 'en-US', customer: { province: 'AK' } },
);
