import { journey, type Customer, type Setting } from './support/journey';
import {
  accidentOffer,
  hospitalOffer,
  medicalPlan,
  tripCoverageSteps,
} from './support/tripCoverage';
import { leftCanada, toTheUsa, tripQuestionSteps } from './support/tripQuestions';
import { quotesOf } from '../server/quotes';
import { cents } from '../src/domain/money';

type Traveller = Customer &
  ReturnType<typeof tripQuestionSteps> &
  ReturnType<typeof tripCoverageSteps>;

const asTraveller = (customer: Customer): Traveller => ({
  ...customer,
  ...tripQuestionSteps(customer),
  ...tripCoverageSteps(customer),
});

/** Alberta has no tax on premiums, so the price on the bar is the amount charged. */
const albertans = {
  province: 'AB',
  family: [
    { first_name: 'Luc', age: 44, relationship: 'SPOUSE' },
    { first_name: 'Zoé', age: 9, relationship: 'CHILD' },
  ],
} as const satisfies Setting['customer'];

const bought = ({ account }: Customer) =>
  quotesOf(account).filter(({ status }) => status === 'APPROVED');

const unstableCondition = 'travel_unstable:p:title';
const cancellationTile = 'home:button:trip_can_int';

const beginSingleTrip = async (traveller: Traveller, ...names: string[]) => {
  await traveller.open('home:button:single_trip', ...names);
  await traveller.goOn();
  await traveller.answer(leftCanada, 'no');
  await traveller.answer(toTheUsa, 'no');
  await traveller.pickDates(10, 20);
  await traveller.see(medicalPlan);
};

const answerTopUp = async ({ type, goOn }: Traveller, days: string) => {
  await type('top_up:p:number_of_days', days);
  await type('top_up:p:existing_provider', 'Visa Infinite');
  await goOn();
};

type Purchase = {
  title: string;
  setting?: Setting;
  /** From home to the last coverage screen, with every choice made. */
  choose: (traveller: Traveller) => Promise<void>;
  /** What the quote that was paid for must say. */
  request: object;
  /** The plans of each traveller. */
  plans: object[][];
};

const medical = (plan_code: string, deductable_buyout: number, pre_existing_condition: boolean) => [
  { plan_code, deductable_buyout, pre_existing_condition },
];

const purchases: Purchase[] = [
  {
    title: 'a family plan with cover for unstable conditions, in French',
    setting: { locale: 'fr-CA' },
    choose: async (traveller) => {
      const { open, goOn, press, answer, pickDates, chooseDeductible, read, see, tick } = traveller;
      await open('home:button:single_trip', 'Marie', 'Luc', 'Zoé');
      await goOn();
      await press('travel_family:modal:button:yes');
      await answer(leftCanada, 'no');
      await answer(toTheUsa, 'yes');
      await pickDates(2, 37);
      await chooseDeductible(1000);
      await read(/^Inclus$/);
      await goOn();
      await see(unstableCondition);
      await tick('travel_baggage:p:family');
    },
    request: { price_group: 'FAMILY' },
    plans: Array(3).fill(medical('PL-SMED-3', 1000, true)),
  },
  {
    title: 'a top-up, with cover for one traveller’s condition',
    choose: async (traveller) => {
      const { open, goOn, answer, pickDates, chooseDeductible, see, tick } = traveller;
      await open('home:button:top_up', 'Marie', 'Luc');
      await goOn();
      await answer(leftCanada, 'no');
      await answer(toTheUsa, 'no');
      await pickDates(2, 42);
      await answerTopUp(traveller, '5');
      await chooseDeductible(0);
      await goOn();
      await see(unstableCondition);
      await tick('Luc');
    },
    request: { top_up_days: 5, top_up_provider: 'Visa Infinite' },
    plans: [medical('PL-SMED-4', 0, false), medical('PL-SMED-4', 0, true)],
  },
  {
    title: 'a single trip in place of a top-up that has expired',
    choose: async (traveller) => {
      const { open, goOn, goBack, answer, answerAfterDeparture, pickDates, press, see } = traveller;
      await open('home:button:top_up', 'Marie');
      await goOn();
      await answer(leftCanada, 'yes');
      await answerAfterDeparture();
      await answer(toTheUsa, 'no');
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
  },
  {
    title: 'a year of trips, after taking a choice back',
    choose: async (traveller) => {
      const { open, goOn, answer, pickDates, chooseDeductible, see, tick } = traveller;
      const { acceptPrice, readPrice, systemBack } = traveller;
      await open('home:button:multi_trip', 'Marie', 'Luc');
      await goOn();
      await answer(leftCanada, 'no');
      await pickDates(10);
      await tick('35 days');
      const priceOfLength = await acceptPrice();
      await see(medicalPlan);
      expect(await readPrice()).toBe(priceOfLength);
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
  },
  {
    title: 'cancellation for any reason',
    choose: async ({ openProduct, tick, goOn, pickDates, chooseSumInsured, press }) => {
      await openProduct('toptab:p:travel', cancellationTile, 'ca:travel_trip_can_int:p:title');
      await tick('Marie', 'Luc');
      await goOn();
      await pickDates(10, 20);
      await press('ca:travel_trip_can_int:p:enable_cfar', 'switch');
      await chooseSumInsured('ca:travel_trip_can_int:p:can_coverage_text', 1);
    },
    request: {},
    plans: Array(2).fill([
      { plan_code: 'PL-STCAN-1', sum_insured: 3000, cancel_for_any_reason: true },
    ]),
  },
  {
    title: 'interruption alone',
    choose: async ({ openProduct, tick, goOn, pickDates, chooseSumInsured }) => {
      await openProduct('toptab:p:travel', cancellationTile, 'ca:travel_trip_can_int:p:title_int');
      await tick('Marie');
      await goOn();
      await pickDates(10, 20);
      await chooseSumInsured('ca:travel_trip_int:p:int_coverage_text', 1);
    },
    request: {},
    plans: [[{ plan_code: 'PL-STI-1', sum_insured: 25000 }]],
  },
];

for (const { title, setting, choose, request, plans } of purchases) {
  journey(
    `A Canadian buys ${title}`,
    async (customer) => {
      const traveller = asTraveller(customer);
      const { step, acceptPrice, passOffers, pay } = traveller;
      await step('chooses the cover', () => choose(traveller));
      await step('pays what the bar showed', async () => {
        const price = await acceptPrice();
        expect(await passOffers()).toBe(price);
        await pay({ price });
      });
      const insured_persons = plans.map((own) => ({ plans: own }));
      expect(bought(customer)).toMatchObject([{ request: { ...request, insured_persons } }]);
    },
    { customer: albertans, ...setting },
  );
}

journey(
  'A Canadian takes two offers with a trip, and takes one off again after seeing the summary',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, see, tick, isTicked, choice, button, goOn, goBack, fault } = traveller;
    const { acceptPrice, readPrice, readDue, seeSummary, isReady, pay } = traveller;
    let withAccidentCover = 0;

    await step('takes accident cover for one of two people', async () => {
      await beginSingleTrip(traveller, 'Marie', 'Luc');
      const trip = await acceptPrice();
      await see(accidentOffer);
      await tick('Marie', 'Luc', 'Marie');
      await choice('Marie', { checked: false }).waitFor();
      expect(await button('button:no_thanks').isDisabled()).toBe(true);
      const monthly = Number(/\$([\d.]+)/.exec(await choice('Luc').innerText())?.[1]);
      withAccidentCover = await acceptPrice();
      expect(withAccidentCover).toBe(cents(trip + monthly));
    });
    await step('takes hospital cash and sees both in the summary', async () => {
      await see(hospitalOffer);
      await tick('Marie');
      const price = await acceptPrice();
      await seeSummary();
      await isReady();
      expect(price).toBeGreaterThan(withAccidentCover);
      expect(await readDue()).toBe(price);
    });
    await step('still has hospital cash when taking it off fails', async () => {
      await goBack();
      await see(hospitalOffer);
      fault('/user/shopping-cart/cross-sells/*', 'fail', { text: 'Not now.' });
      await tick('Marie');
      await traveller.seeAlert('Not now.');
      await isReady();
      await isTicked('Marie');
      expect(await readPrice()).toBeGreaterThan(withAccidentCover);
    });
    await step('takes it off and pays', async () => {
      await tick('Marie');
      await choice('Marie', { checked: false }).waitFor();
      expect(await readPrice()).toBe(withAccidentCover);
      await goOn();
      await pay({ price: withAccidentCover });
    });
    expect(bought(customer).map(({ product }) => product)).toEqual(['single_trip', 'add']);
  },
  { customer: albertans },
);

journey(
  'An Ontarian unticks an offer that the agency refuses, and pays the bar’s price plus tax',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, see, tick, choice, goOn, press, fault, seeAlert, acceptPrice, pay } = traveller;
    const refuseOffers = (text: string) =>
      fault('/user/shopping-cart/cross-sells/*', 'fail', { text });
    let price = 0;

    await step('is refused hospital cash', async () => {
      await beginSingleTrip(traveller, 'Marie');
      price = await acceptPrice();
      await see(accidentOffer);
      await press('button:no_thanks');
      await see(hospitalOffer);
      await tick('Marie');
      refuseOffers('Not sold.');
      await goOn();
      await seeAlert('Not sold.');
    });
    await step('unticks it, though the agency can’t take it out of the cart either', async () => {
      refuseOffers('Not in the cart.');
      await tick('Marie');
      await seeAlert('Not in the cart.');
      await choice('Marie', { checked: false }).waitFor();
    });
    await step('pays for the trip alone', async () => {
      expect(await acceptPrice()).toBe(price);
      await pay({ price: cents(price + cents(price * 0.08)) });
    });
    expect(bought(customer)).toMatchObject([{ product: 'single_trip', premium: price }]);
  },
  { customer: { province: 'ON' } },
);

journey(
  'A Canadian is shown no price for a year of trips when pricing fails, and keeps the answers of a top-up',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, open, goOn, goBack, answer, pickDates, fault, seeAlert, see, press } = traveller;
    const { page, choice, button, field, isReady, isTicked, isClosed } = traveller;
    const failPricing = () => fault('/policies/travel/pricing/quote', 'fail', { text: 'Not now.' });

    await step('comes back to the lengths while the agency fails', async () => {
      await open('home:button:multi_trip', 'Marie');
      await goOn();
      await answer(leftCanada, 'no');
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
      expect(await button('button:continue').isDisabled()).toBe(true);
    });
    await step('corrects the days of a top-up and tries twice', async () => {
      await page.getByRole('alert').getByRole('button').click();
      await press('button:close');
      await press('yes');
      await isClosed();
      await open('home:button:top_up', 'Marie');
      await goOn();
      await answer(leftCanada, 'no');
      await answer(toTheUsa, 'no');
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
