import { coverOf } from './support/customer';
import { journey } from './support/journey';
import { findLifePolicy } from './support/lifePolicy';
import { accidentOffer, coveredDays, hospitalOffer, medicalPlan } from './support/tripCoverage';
import { albertans, asTraveller, bought, type Traveller } from './support/tripPurchases';
import { cents } from '../src/domain/money';

const beginSingleTrip = async (traveller: Traveller, ...names: string[]) => {
  await traveller.begin('singleTrip', ...names);
  await traveller.answerQuestions('singleTrip');
  await traveller.pickDates(10, 20);
  await traveller.see(medicalPlan);
};

journey(
  'A Canadian takes two offers with a trip, and changes their mind twice after seeing the summary',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, see, tick, isTicked, choice, button, goOn, goBack, fault } = traveller;
    const { acceptPrice, readPrice, readDue, seeSummary, isReady, pay } = traveller;
    let trip = 0;
    let withAccidentCover = 0;
    let withBoth = 0;

    await step('takes accident cover for one of two people', async () => {
      await beginSingleTrip(traveller, 'Marie', 'Luc');
      fault('/user/eligibility/IA/add');
      trip = await acceptPrice();
      await see(accidentOffer);
      await traveller.press('p:try_again');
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
      withBoth = await acceptPrice();
      await seeSummary();
      await isReady();
      expect(withBoth).toBeGreaterThan(withAccidentCover);
      expect(await readDue()).toBe(withBoth);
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
    await step('takes it off, and the summary is without it', async () => {
      await tick('Marie');
      await choice('Marie', { checked: false }).waitFor();
      expect(await readPrice()).toBe(withAccidentCover);
      await goOn();
      await seeSummary();
      await isReady();
      expect(await readDue()).toBe(withAccidentCover);
    });
    await step('takes it after all, and the payment for it is refused', async () => {
      await goBack();
      await see(hospitalOffer);
      await tick('Marie');
      expect(await acceptPrice()).toBe(withBoth);
      await seeSummary();
      fault('/purchase/*', 'refusePayment', { provider: 'AIG_CANADA' });
      await traveller.chooseCard();
      await traveller.press('button:buy_now');
      await traveller.read('purchased');
    });
    await step('finds no way back to the trip that is paid, and pays for the rest', async () => {
      expect(await button('button:go_back').count()).toBe(0);
      await pay({ price: cents(withBoth - withAccidentCover) });
    });
    await step('finds the trip for two', () =>
      traveller.findPolicy({
        card: 'Single Trip',
        people: ['Marie', 'Luc'],
        ...coveredDays(10, 20),
        amount: trip,
      }),
    );
    await step('finds each offer as a policy of the one who took it', async () => {
      await findLifePolicy(customer, {
        card: 'AD&D',
        people: ['Luc'],
        amount: cents(withAccidentCover - trip),
        shows: ['$100,000'],
      });
      await findLifePolicy(customer, {
        card: 'Hospital Cash',
        people: ['Marie'],
        amount: cents(withBoth - withAccidentCover),
        shows: ['$100'],
      });
    });
    expect(bought(customer).map(({ product }) => product)).toEqual([
      'single_trip',
      'add',
      'hospital_cash',
    ]);
  },
  { customer: albertans },
);

journey(
  'An Ontarian isn’t sold the accident cover she has, and unticks an offer that the agency refuses',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, see, tick, choice, goOn, press, fault, seeAlert, acceptPrice, pay } = traveller;
    const refuseOffers = (text: string) =>
      fault('/user/shopping-cart/cross-sells/*', 'fail', { text });
    let price = 0;
    const withTax = () => cents(price + cents(price * 0.08));

    await step('is refused hospital cash', async () => {
      await beginSingleTrip(traveller, 'Marie');
      price = await acceptPrice();
      await see(accidentOffer);
      await choice(/^Marie.*Already Insured$/, { disabled: true }).waitFor();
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
      await pay({ price: withTax() });
    });
    await step('finds the policy', () =>
      traveller.findPolicy({
        card: 'Single Trip',
        people: ['Marie'],
        ...coveredDays(10, 20),
        amount: withTax(),
      }),
    );
    expect(bought(customer)).toMatchObject([
      { product: 'add' },
      { product: 'single_trip', premium: price },
    ]);
  },
  {
    customer: {
      province: 'ON',
      policies: [coverOf('life/ia', { plan_code: 'IA_ADD', coverage: 50_000 })],
    },
  },
);
