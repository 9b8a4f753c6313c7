import { listOf } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { coverOf } from './support/customer';
import { journey, type Customer } from './support/journey';
import { inDays } from './support/texts';

const closed = 'The agency is closed for a moment.';
const start = inDays(3);
const paul = { first_name: 'Paul', age: 40, relationship: 'SPOUSE' };
const landlord = {
  name: 'Oak Rentals',
  email: 'office@oak.example',
  address: '200 Oak Avenue',
  city: 'Dallas',
  state: 'TX',
  postal: '75201',
};
const noOptions = { water_backup: false, bed_bugs: false, pet_damage: false, earthquake: false };

const rentersSteps = (customer: Customer) => {
  const { account, openProduct, see, press, tick, type, goOn, pickDay } = customer;
  const confirmDate = () => press(`Confirm ${start.format('MMM DD, YYYY')}`);
  return {
    open: async () => {
      await openProduct('Property', 'Renters Insurance');
      await see('us:renter_insurance:address:p:title');
    },
    confirmDate,
    chooseDate: async () => {
      await pickDay(start);
      await confirmDate();
    },
    liveAlone: async () => {
      await tick(/^None/);
      await goOn();
    },
    /** Presses Continue on the quote and on the optional coverages, and returns the price. */
    acceptQuote: async (...options: string[]) => {
      await see('renters_insurance_coverage_card:p:title');
      await goOn();
      await see('Pet Damage');
      for (const option of options) await press(option, 'switch');
      const price = await customer.acceptPrice();
      await see('us:renter_insurance:landlord:p:title');
      return price;
    },
    typeLandlord: async () => {
      for (const [field, text] of Object.entries({ ...landlord, state: 'tx' })) {
        await type(`us:renter_insurance:landlord_details:p:${field}`, text);
      }
    },
    enterAddress: async (state: string) => {
      await press('no');
      await press('address:link:label_manual_input');
      await type('profile:p:apt_number', '4B');
      await type('profile:p:address', '77 Lake Road');
      await type('address:p:city', 'Lakeside');
      await type('address:p:province', state);
      await type('address:p:postal', '99501');
      await press('profile:button:save');
      await see('renters:address:confirm:p:title');
    },
    openDetails: () => customer.tap(customer.find('button', 'quote_summary:coverage_details')),
    landlords: () => listOf<{ id: number; policy_id: number }>(account, 'interestedParties'),
  };
};

journey(
  'A renter in Florida insures the home with a spouse, an option and a landlord',
  async (customer) => {
    const { step, account, press, tick, see, read, seeAlert, goOn, day, readPrice, pay } = customer;
    const { open, chooseDate, acceptQuote, typeLandlord, openDetails, landlords } =
      rentersSteps(customer);
    let price = 0;

    await step('confirms the address', async () => {
      await open();
      await read('Miami, FL');
      await press('yes');
    });
    await step('lives with roommates and a partner', async () => {
      await tick('Roommates', 'My partner');
      await seeAlert('renters_roommates_warning:p:text');
      await goOn();
      await see('us:renter_insurance:partner:p:title');
      await press('yes');
      await customer.isTicked('Paul');
      await goOn();
    });
    await step('can start tomorrow at the earliest', async () => {
      expect(await day(inDays(0)).isEnabled()).toBe(false);
      await customer.pickDay(inDays(1));
      await press('date_select:link:reset_dates');
      expect(await customer.button('Select coverage start date').isEnabled()).toBe(false);
      await chooseDate();
    });
    await step('reads about the cover', async () => {
      await customer.isTicked('$10,000');
      await press('link:learn_more');
      await read('renters_insurance_contents_coverage_description:p:text');
      await press('button:got_it');
      await customer.openTab('travel_medical:p:whats_not_covered');
      await press('link:policy_wording', 'link');
      await press('button:got_it');
    });
    await step('chooses an amount and an option', async () => {
      await tick('$30,000');
      const base = await readPrice();
      // $15.00 and Florida's tax of 1%.
      expect(base).toBe(15.15);
      price = await acceptQuote('Pet Damage');
      expect(price).toBeCloseTo(base + 2.5);
    });
    await step('adds the landlord', async () => {
      await press('yes');
      await typeLandlord();
      await goOn();
    });
    await step('finds the choices in the summary and pays', async () => {
      await openDetails();
      for (const words of ['Marie Roy', 'Paul Roy', '$30,000', '10 Main Street']) await read(words);
      await pay({ price });
    });
    await step('finds the policy', () =>
      customer.findPolicy({
        people: ['10 Main Street'],
        from: start,
        amount: price,
        shows: ['$30,000'],
      }),
    );

    const plans = [
      {
        plan_code: 'MSI_RENTER_1',
        options: { ...noOptions, contents_coverage: 30_000, pet_damage: true },
      },
    ];
    expect(quotesOf(account)).toMatchObject([
      {
        status: 'APPROVED',
        request: {
          effective_date: start.format('YYYY-MM-DD'),
          price_group: 'FAMILY',
          insured_persons: [
            { traveller_id: null, plans },
            { traveller_id: listOf(account, 'travellers')[0]?.id, plans },
          ],
          insured_property: [
            { address: { address: '10 Main Street', address2: '', country: 'US' } },
          ],
          questionnaires: [{ code: 'MSI-RENTER-1', data: { answers: ['q1a1', 'q1a2'] } }],
        },
      },
    ]);
    expect(landlords()).toMatchObject([
      { ...landlord, relationship: 'PROPERTY_MANAGER', policy_id: quotesOf(account)[0]?.id },
    ]);
  },
  { locale: 'en-US', customer: { province: 'FL', user: { city: 'Miami' }, family: [paul] } },
);

journey(
  'A renter goes back from the summary, changes things and buys one policy with one landlord',
  async (customer) => {
    const { step, account, press, tick, type, see, read, goOn, goBack, seeSummary, pay } = customer;
    const { open, chooseDate, acceptQuote, typeLandlord, openDetails, landlords } =
      rentersSteps(customer);
    let price = 0;

    await step('reaches the summary with the spouse', async () => {
      await open();
      await press('yes');
      await tick('My partner');
      await goOn();
      await press('yes');
      await goOn();
      await chooseDate();
      await acceptQuote('Earthquake Coverage');
      await press('yes');
      await typeLandlord();
      await goOn();
      await seeSummary();
    });
    await step('goes back to the household, where the answer still is', async () => {
      for (const heading of [
        'Landlord Details',
        'us:renter_insurance:landlord:p:title',
        'Pet Damage',
        'renters_insurance_coverage_card:p:title',
        'us:renter_insurance:date:p:title',
        'Select Insureds',
        'us:renter_insurance:partner:p:title',
        'Who lives with you?',
      ]) {
        await goBack();
        await see(heading);
      }
      await customer.isTicked('My partner');
    });
    await step(
      'goes on without the spouse, with other cover and a corrected landlord',
      async () => {
        await goOn();
        await press('no');
        await chooseDate();
        await tick('$50,000');
        price = await acceptQuote('Bed Bug Coverage');
        await press('yes');
        await type('FULL NAME', 'Elm Rentals');
        await goOn();
        await seeSummary();
        await openDetails();
        await read('$50,000');
        expect(await customer.text('Paul Roy').count()).toBe(0);
      },
    );
    await step('pays', () => pay({ price }));

    const options = { ...noOptions, contents_coverage: 50_000, bed_bugs: true };
    expect(quotesOf(account)).toMatchObject([
      {
        status: 'APPROVED',
        request: { insured_persons: [{ traveller_id: null, plans: [{ options }] }] },
      },
    ]);
    expect(quotesOf(account)[0]?.request.price_group).toBeUndefined();
    expect(listOf(account, 'carts')).toHaveLength(1);
    expect(landlords()).toMatchObject([{ ...landlord, name: 'Elm Rentals' }]);
  },
  { locale: 'en-US', customer: { family: [paul] } },
);

journey(
  'A renter loses nothing when the pricing or the landlord is refused',
  async (customer) => {
    const { step, account, fault, press, see, seeAlert, goOn, goBack, seeSummary, pay } = customer;
    const renters = rentersSteps(customer);
    let price = 0;

    await step('asks for prices again', async () => {
      await renters.open();
      await press('yes');
      await renters.liveAlone();
      fault('/policies/property/renter-msi/pricing/quote');
      await renters.chooseDate();
      await seeAlert(closed);
      await renters.confirmDate();
      price = await renters.acceptQuote();
    });
    await step('saves the landlord again', async () => {
      await press('yes');
      await renters.typeLandlord();
      fault(`/policies/${quotesOf(account)[0]?.id}/interested-parties`);
      await goOn();
      await seeAlert(closed);
      await goOn();
      await seeSummary();
      expect(renters.landlords()).toMatchObject([landlord]);
    });
    await step('stays until the landlord is known to be removed', async () => {
      await goBack();
      await see('Landlord Details');
      await goBack();
      fault('/policies/interested-party/*');
      await press('no');
      await seeAlert(closed);
      expect(renters.landlords()).toHaveLength(1);
      fault('/policies/interested-party/*', 'lose');
      await press('no');
      await seeAlert('error:p:network');
      await press('no');
    });
    await step('pays', () => pay({ price }));
    expect(quotesOf(account)).toHaveLength(1);
    expect(renters.landlords()).toEqual([]);
  },
  { locale: 'en-US', customer: {} },
);

journey(
  'A renter whose landlord was saved without a reply buys a policy with one landlord',
  async (customer) => {
    const { step, account, fault, press, seeAlert, goOn, pay } = customer;
    const renters = rentersSteps(customer);
    let price = 0;

    await step('hears nothing after saving the landlord', async () => {
      await renters.open();
      await press('yes');
      await renters.liveAlone();
      await renters.chooseDate();
      price = await renters.acceptQuote();
      await press('yes');
      await renters.typeLandlord();
      fault(`/policies/${quotesOf(account)[0]?.id}/interested-parties`, 'lose');
      await goOn();
      await seeAlert('error:p:network');
    });
    await step('tries again and pays', async () => {
      await goOn();
      await pay({ price });
    });
    const bought = quotesOf(account).find(({ status }) => status === 'APPROVED');
    expect(renters.landlords().filter(({ policy_id }) => policy_id === bought?.id)).toMatchObject([
      landlord,
    ]);
  },
  { locale: 'en-US', customer: {} },
);

journey(
  'A renter in an unserved state gets prices only for a home elsewhere',
  async (customer) => {
    const { step, account, button, press, read, see, seeAlert, goBack } = customer;
    const { open, enterAddress, liveAlone, chooseDate } = rentersSteps(customer);

    await step('is told that the state isn’t served', async () => {
      await open();
      await seeAlert('us:renter_insurance:coverage:p:unavailable_address_warning');
      expect(await button('yes').isEnabled()).toBe(false);
    });
    await step('gets no prices for another home there', async () => {
      await enterAddress('AK');
      await press('beneficiaries:button:no');
      await liveAlone();
      await chooseDate();
      await seeAlert('We don’t insure homes in this state yet.');
      expect(account.user.address).toBe('10 Main Street');
    });
    await step('moves to Ohio', async () => {
      await goBack();
      await see('Who lives with you?');
      await goBack();
      await enterAddress('OH');
      await press('beneficiaries:button:yes');
      await see('Who lives with you?');
      await goBack();
      await read('Lakeside, OH');
      await press('yes');
      await liveAlone();
      await chooseDate();
      await read('4B 77 Lake Road');
      expect(account.user).toMatchObject({
        address: '77 Lake Road',
        address2: '4B',
        province: 'OH',
      });
    });
  },
  { locale: 'en-US', customer: { province: 'AK' } },
);

journey(
  'A renter with an insured home adds a spouse for a second one',
  async (customer) => {
    const { step, button, fault, press, tick, type, seeAlert, goOn, isTicked } = customer;
    const { open, enterAddress } = rentersSteps(customer);

    await step('is sent home when the questions don’t load', async () => {
      fault('/provider/questionnaire/MSI/renter');
      await customer.openProduct('Property', 'Renters Insurance');
      await seeAlert(closed);
      await customer.isClosed();
    });
    await step('can’t insure the same home twice', async () => {
      await open();
      await seeAlert('This home is already insured!');
      expect(await button('yes').isEnabled()).toBe(false);
      await enterAddress('OH');
      await press('beneficiaries:button:no');
    });
    await step('enters the spouse in the wizard, which opens by itself', async () => {
      await tick('My partner');
      await goOn();
      await press('yes');
      await type('signup_confirmation:p:first_name', 'Paul');
      await type('signup_name:p:label_lastname', 'Roy');
      await goOn();
      await isTicked('Spouse');
      await goOn();
      await type('p:month', '02');
      await type('p:day', '03');
      await type('p:year', '1985');
      await goOn();
      await goOn();
      await goOn();
      await press('profile:button:save');
      await isTicked('Paul');
      await customer.read('life:select_insurers:p:insured');
    });
  },
  {
    locale: 'en-US',
    customer: { policies: [coverOf('property/renter-msi', { plan_code: 'MSI_RENTER_1' })] },
  },
);
