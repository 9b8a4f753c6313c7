/*
 * Puts renters through refused requests, lost replies, an unserved state and a home that is
 * already insured, and checks that they can carry on from where they were. A fault is set just
 * before the action that sends the request, and the same action is then repeated to show that it
 * recovers. The closing checks look at stored quotes, landlords and addresses, where a repeated
 * request could leave duplicates or stale data.
 */
import { listOf } from '../server/accounts';
import { homeOf } from '../server/customers';
import { quotesOf } from '../server/quotes';
import { coverOf } from './support/customer';
import { spouse } from './support/groupLife';
import { journey } from './support/journey';
import { landlord, rentersSteps, withLandlord, withSpouse } from './support/renters';
import type { Name } from './support/texts';

/**
 * The alert expected after a fault set without a second argument. With 'lose', the journeys expect
 * the network error instead.
 */
const closed = 'The agency is closed for a moment.';

journey(
  'A renter loses nothing when the pricing or the landlord is refused',
  async (customer) => {
    const { step, account, answerQuestions, openProduct, fault, press } = customer;
    const { see, seeAlert, goOn, goBack, seeSummary, pay } = customer;
    const renters = rentersSteps(customer);
    let price = 0;

    await step('asks for prices again', async () => {
      await openProduct('renters');
      await press('yes');
      await answerQuestions('renters');
      // Set right before the date is chosen, which asks for prices. A fault hits one request, so
      // the retry gets through without clearing anything.
      fault('/policies/property/renter-msi/pricing/quote');
      await renters.chooseDate();
      await seeAlert(closed);
      // Confirms the date again without choosing it, as the refusal must leave the choice in
      // place.
      await renters.confirmDate();
      price = await renters.acceptQuote();
    });
    await step('saves the landlord again', async () => {
      await answerQuestions('rentersLandlord', withLandlord);
      await renters.typeLandlord();
      // The path holds the quote's id, so this can't be set before the quote has been accepted.
      fault(`/policies/${quotesOf(account)[0]?.id}/interested-parties`);
      await goOn();
      await seeAlert(closed);
      renters.tellLandlordId();
      await goOn();
      await seeSummary();
      // Two attempts, the first refused, must leave a single landlord.
      expect(renters.landlords()).toMatchObject([landlord]);
    });
    await step('stays until the landlord is known to be removed', async () => {
      await goBack();
      await see('Landlord Details');
      await goBack();
      fault('/policies/interested-party/*');
      // Answering "no" here removes the landlord saved earlier. While the removal fails, the
      // renter stays on the question and can press again.
      await press('no');
      await seeAlert(closed);
      expect(renters.landlords()).toHaveLength(1);
      // The request is repeated after a lost reply, when the screen can't tell whether the
      // landlord is gone. The third press has to work either way.
      fault('/policies/interested-party/*', 'lose');
      await press('no');
      await seeAlert('error:p:network');
      await press('no');
    });
    await step('pays', () => pay({ price }));
    expect(quotesOf(account)).toHaveLength(1);
    // The paid policy must carry no landlord, as the last answer was "no".
    expect(renters.landlords()).toEqual([]);
  },
  { locale: 'en-US', customer: {} },
);

journey(
  'A renter whose landlord was saved without a reply buys a policy with one landlord',
  async (customer) => {
    const { step, account, answerQuestions, openProduct, fault } = customer;
    const { press, seeAlert, goOn, pay } = customer;
    const renters = rentersSteps(customer);
    let price = 0;

    await step('hears nothing after saving the landlord', async () => {
      await openProduct('renters');
      await press('yes');
      await answerQuestions('renters');
      await renters.chooseDate();
      price = await renters.acceptQuote();
      await answerQuestions('rentersLandlord', withLandlord);
      await renters.typeLandlord();
      // The reply is lost, not the request: the landlord is stored, yet the renter sees an error
      // and sends it again.
      fault(`/policies/${quotesOf(account)[0]?.id}/interested-parties`, 'lose');
      await goOn();
      await seeAlert('error:p:network');
    });
    await step('tries again and pays', async () => {
      await goOn();
      await pay({ price });
    });
    // Found by status, since its place in the list isn't fixed. Landlords are then narrowed to
    // this policy, so the check is about what was bought and doesn't rule out others elsewhere.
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
    const { step, account, answerQuestions, openProduct, button } = customer;
    const { press, read, see, seeAlert, goBack } = customer;
    const { enterAddress, chooseDate } = rentersSteps(customer);
    // Headings of the answered questions, filled in one step and walked backwards in the next.
    let answered: Name[] = [];

    await step('is told that the state isn’t served', async () => {
      await openProduct('renters');
      await seeAlert('us:renter_insurance:coverage:p:unavailable_address_warning');
      expect(await button('yes').isEnabled()).toBe(false);
    });
    await step('gets no prices for another home there', async () => {
      await enterAddress('AK');
      // With "no" the new home is insured but the customer's own address stays as it was, which
      // the last check of this step confirms. "Yes", used for the move below, changes it.
      await press('beneficiaries:button:no');
      answered = await answerQuestions('renters');
      await chooseDate();
      // The state is refused after the date, when prices are asked for, and not at the address.
      await seeAlert('We don’t insure homes in this state yet.');
      expect(account.user.address).toBe('10 Main Street');
    });
    await step('moves to Ohio', async () => {
      for (const heading of answered.toReversed()) {
        await goBack();
        await see(heading);
      }
      // One step further than the first question, back to the address.
      await goBack();
      await enterAddress('OH');
      await press('beneficiaries:button:yes');
      // Reaching the first question shows that the address was accepted; the way back then shows
      // the home as saved.
      await see(answered[0]!);
      await goBack();
      await read('Lakeside, OH');
      await press('yes');
      await answerQuestions('renters');
      await chooseDate();
      await read('4B 77 Lake Road');
      const home = { address: '77 Lake Road', address2: '4B', province: 'OH' };
      // Two entries are expected, the customer and the one traveller, so the move must have
      // reached the spouse's address too.
      expect([account.user, ...listOf(account, 'travellers')]).toMatchObject([home, home]);
    });
  },
  { locale: 'en-US', customer: { province: 'AK', family: [spouse] } },
);

journey(
  'A renter with an insured home adds a spouse for a second one',
  async (customer) => {
    const { step, answerQuestions, button, fault, openProduct, press, type } = customer;
    const { seeAlert, goOn, isTicked } = customer;
    const { enterAddress } = rentersSteps(customer);

    await step('is sent home when the questions don’t load', async () => {
      // The questions load as the product opens, so the fault has to be set before that.
      fault('/provider/questionnaire/MSI/renter');
      await openProduct('renters');
      await seeAlert(closed);
      await customer.isClosed();
    });
    await step('can’t insure the same home twice', async () => {
      // Opens normally this time, because the fault was used up. The policy given to the customer
      // at the start covers the home on file, which triggers the alert.
      await openProduct('renters');
      await seeAlert('This home is already insured!');
      expect(await button('yes').isEnabled()).toBe(false);
      await enterAddress('OH');
      await press('beneficiaries:button:no');
    });
    await step('enters the spouse in the wizard, which opens by itself', async () => {
      // Stops before the partner question and answers it by hand: this customer has no family on
      // file, so "yes" leads into the wizard.
      await answerQuestions('renters', { ...withSpouse, until: 'select-partner' });
      await press('yes');
      await type('signup_confirmation:p:first_name', 'Paul');
      await type('signup_name:p:label_lastname', 'Roy');
      await goOn();
      // The relationship must be filled in already, as the wizard was opened from the partner
      // question.
      await isTicked('Spouse');
      await goOn();
      await type('p:month', '02');
      await type('p:day', '03');
      await type('p:year', '1985');
      // The first of these leaves the birth date; the next two pass screens where nothing is
      // entered.
      await goOn();
      await goOn();
      await goOn();
      await press('profile:button:save');
      // Back in the questionnaire, the person just saved must be ticked without a further press.
      await isTicked('Paul');
      await customer.read('life:select_insurers:p:insured');
    });
  },
  {
    locale: 'en-US',
    customer: {
      policies: [
        coverOf(
          'property/renter-msi',
          { plan_code: 'MSI_RENTER_1' },
          { insured_property: [{ address: homeOf({ country: 'US' }) }] },
        ),
      ],
    },
  },
);
