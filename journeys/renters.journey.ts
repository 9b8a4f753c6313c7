/*
 * Takes a renter from opening the product to a paid policy, once straight through and once with a
 * walk back from the summary to change the answers. The questionnaire is answered in stretches
 * between named screens, so that a journey can stop at one, check something and carry on. Prices
 * and headings returned by one step are kept outside the steps for later ones. At the end the
 * stored quotes and landlords must agree with the last choices made on the screens.
 */
import { listOf } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import { landlord, rentersSteps, start, withLandlord, withSpouse } from './support/renters';
import { inDays, type Name } from './support/texts';

/**
 * Both journeys put him in the customer's family, so the spouse can be picked without being
 * entered first.
 */
const paul = { first_name: 'Paul', age: 40, relationship: 'SPOUSE' };

journey(
  'A renter in Florida insures the home with a spouse, an option and a landlord',
  async (customer) => {
    const { step, account, answerQuestions, openProduct, press, tick, read, seeAlert, goOn } =
      customer;
    const { day, readPrice, pay } = customer;
    const { chooseDate, acceptQuote, typeLandlord, openDetails, landlords } =
      rentersSteps(customer);
    let price = 0;

    await step('confirms the address', async () => {
      await openProduct('renters');
      await read('Miami, FL');
      await press('yes');
    });
    await step('lives with roommates and a partner', async () => {
      // Stops at this screen so that the roommates warning can be checked; the next call takes up
      // the same screen with the partner's answer.
      await answerQuestions('renters', { until: 'share-residence-screen' });
      await tick('Roommates');
      await seeAlert('renters_roommates_warning:p:text');
      await answerQuestions('renters', {
        from: 'share-residence-screen',
        ...withSpouse,
        until: 'select-insured-screen',
      });
      // The spouse must be ticked already on arrival, before the remaining answers are given.
      await customer.isTicked('Paul');
      await answerQuestions('renters', { from: 'select-insured-screen', ...withSpouse });
    });
    await step('can start tomorrow at the earliest', async () => {
      expect(await day(inDays(0)).isEnabled()).toBe(false);
      await customer.pickDay(inDays(1));
      // Clears the day just picked, which must disable the button again. chooseDate then starts
      // from an empty calendar.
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
      // Read after the amount and before the option, so that the option's share can be told apart.
      const base = await readPrice();
      // $15.00 and Florida's tax of 1%.
      expect(base).toBe(15.15);
      price = await acceptQuote('Pet Damage');
      // The option adds 2.50 to the taxed base: 15.15 becomes 17.65. The comparison allows for
      // rounding, as sums of decimals may be off in the last digits.
      expect(price).toBeCloseTo(base + 2.5);
    });
    await step('adds the landlord', async () => {
      await answerQuestions('rentersLandlord', withLandlord);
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

    // Shared by both insured persons below, so the amount and the option must be stored for each
    // of them.
    const plans = [
      {
        plan_code: 'MSI_RENTER_1',
        options: { contents_coverage: 30_000, pet_damage: true },
      },
    ];
    // The customer is the insured person without a traveller id; the spouse is the account's first
    // traveller. Array lengths count, so a third person or a second home would fail.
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
    // The policy id ties the landlord to the quote that was bought, and no second landlord may
    // exist.
    expect(landlords()).toMatchObject([
      { ...landlord, relationship: 'PROPERTY_MANAGER', policy_id: quotesOf(account)[0]?.id },
    ]);
  },
  { locale: 'en-US', customer: { province: 'FL', user: { city: 'Miami' }, family: [paul] } },
);

journey(
  'A renter goes back from the summary, changes things and buys one policy with one landlord',
  async (customer) => {
    const { step, account, answerQuestions, openProduct, press, tick, type, see, read, goOn } =
      customer;
    const { goBack, seeSummary, pay } = customer;
    const { chooseDate, acceptQuote, typeLandlord, openDetails, landlords, tellLandlordId } =
      rentersSteps(customer);
    let price = 0;
    // Headings of the screens passed before and after the price, in the order they were answered,
    // kept for the walk back.
    let beforePrice: Name[] = [];
    let afterPrice: Name[] = [];

    await step('reaches the summary with the spouse', async () => {
      await openProduct('renters');
      await press('yes');
      await answerQuestions('renters', { until: 'share-residence-screen' });
      // Split from the call above so that the headings start at the household screen, where the
      // walk back is to end.
      beforePrice = await answerQuestions('renters', {
        from: 'share-residence-screen',
        ...withSpouse,
      });
      await chooseDate();
      await acceptQuote('Earthquake Coverage');
      afterPrice = await answerQuestions('rentersLandlord', withLandlord);
      await typeLandlord();
      tellLandlordId();
      await goOn();
      await seeSummary();
    });
    await step('goes back to the household, where the answer still is', async () => {
      // Retraces the way in reverse: landlord form, landlord questions, options, amount, date,
      // household questions. Had beforePrice held A then B, the walk would see B, then A. Going
      // back comes before looking, since the first round leaves the summary.
      for (const heading of [
        'Landlord Details',
        ...afterPrice.toReversed(),
        'Pet Damage',
        'renters_insurance_coverage_card:p:title',
        'us:renter_insurance:date:p:title',
        ...beforePrice.toReversed(),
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
        // The own 'select-partner' entry stands after the spread, so it replaces the answer in
        // withSpouse. Placed before it, the spouse could be kept.
        await answerQuestions('renters', {
          ...withSpouse,
          from: 'select-partner',
          'select-partner': { press: 'no' },
        });
        await chooseDate();
        await tick('$50,000');
        // Overwrites nothing that was paid: this is the first price kept in the variable, and it
        // belongs to the changed cover.
        price = await acceptQuote('Bed Bug Coverage');
        await answerQuestions('rentersLandlord', withLandlord);
        // Types the name alone; the final check expects the other details to have survived from
        // the first visit.
        await type('FULL NAME', 'Elm Rentals');
        await goOn();
        await seeSummary();
        await openDetails();
        await read('$50,000');
        // The new amount is read first, so the details are open by the time the count, which
        // doesn't wait, is taken.
        expect(await customer.text('Paul Roy').count()).toBe(0);
      },
    );
    await step('pays', () => pay({ price }));

    const options = { contents_coverage: 50_000, bed_bugs: true };
    expect(quotesOf(account)).toMatchObject([
      {
        status: 'APPROVED',
        request: { insured_persons: [{ traveller_id: null, plans: [{ options }] }] },
      },
    ]);
    // Needs a check of its own, because toMatchObject ignores extra fields. A family group left
    // over from the first pass would go unnoticed above.
    expect(quotesOf(account)[0]?.request.price_group).toBeUndefined();
    expect(listOf(account, 'carts')).toHaveLength(1);
    // One entry with the new name shows that the landlord was corrected, not added again.
    expect(landlords()).toMatchObject([{ ...landlord, name: 'Elm Rentals' }]);
  },
  { locale: 'en-US', customer: { family: [paul] } },
);
