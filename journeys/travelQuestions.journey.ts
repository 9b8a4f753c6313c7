import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import { medicalSteps } from './support/medicalQuestions';
import type { Name } from './support/texts';
import { medicalPlan, tripCoverageSteps } from './support/tripCoverage';

const travellersTitle = 'select_travellers:p:title';
/** Alberta has no tax on premiums, so the price on the bar is the amount charged. */
const province = 'AB';

journey(
  'A traveller who has left buys a multi-trip plan',
  async (customer) => {
    const { account, answerQuestions, begin, step, see, tick, press, goOn } = customer;
    const { systemBack, acceptPrice, pay, photograph } = customer;
    const hasLeft = { LeftCanada: { press: 'yes' } };

    await step('leaves Paul’s medical questions, and goes alone', async () => {
      await begin('multiTrip', 'Paul');
      await press('button:get_started');
      await medicalSteps(customer).seeMedicalPage(1);
      await press('button:close');
      await press('yes');
      await tick('Marie');
      await goOn();
    });
    await step('is sent to an agent for being away too long', async () => {
      await answerQuestions('multiTrip', { ...hasLeft, until: 'DepartureDuration' });
      await press('yes');
      await see('multi_trip:p:agent_request_text');
      await photograph('agent for a multi-trip plan');
      await systemBack();
    });
    await step('is sent to an agent for bad health', async () => {
      await answerQuestions('multiTrip', {
        from: 'DepartureDuration',
        ...hasLeft,
        until: 'GoodHealth',
      });
      await press('no');
      await see('binding_stop:p:title');
      await press('button:close');
      await systemBack();
    });
    await step('answers again', () =>
      answerQuestions('multiTrip', { ...hasLeft, from: 'DepartureDuration' }),
    );
    await step('pays', async () => {
      const { pickDates, passOffers } = tripCoverageSteps(customer);
      customer.fault('/policies/travel/pricing/quote');
      await pickDates(-2);
      await see('multi_trip:p:coverage_title');
      await press('p:try_again');
      await acceptPrice();
      await see(medicalPlan);
      const price = await acceptPrice();
      expect(await passOffers()).toBe(price);
      await pay({ price });
    });
    const [yes, no] = [{ answer_text: 'yes' }, { answer_text: 'no' }];
    expect(quotesOf(account)).toMatchObject([
      {
        request: {
          post_departure_data: {
            answers: { 'GPD-Q1': yes, 'GPD-Q2': no, 'GPD-Q3': no, 'GPD-Q4': no, 'GPD-Q5': yes },
          },
        },
      },
    ]);
  },
  { customer: { province, family: [{ first_name: 'Paul', age: 62 }] } },
);

journey(
  'A top-up stays a top-up whichever way the family goes back',
  async (customer) => {
    const { page, step, answerQuestions, openProduct, see, button } = customer;
    const { tick, press, goOn, goBack, systemBack } = customer;
    const samePlan = 'top_up:p:same_plan_title';
    const goBackOver = async (headings: readonly Name[]) => {
      for (const heading of headings.toReversed()) {
        await systemBack();
        await see(heading);
      }
    };
    let answered: Name[] = [];
    const sayFamily = async () => {
      await goOn();
      await press('travel_family:modal:button:yes');
      await see(samePlan);
    };

    await step('says that the plans differ', async () => {
      await page.route('**/post_departure_questions*', (route) => route.abort());
      await openProduct('topUp');
      await tick('Marie', 'Paul', 'Zoé');
      await sayFamily();
      await press('no');
      await see(travellersTitle);
    });
    await step('presses both answers at once, and only the first counts', async () => {
      await sayFamily();
      await press('yes');
      await button('no').dispatchEvent('click');
      answered = await answerQuestions('topUp', { until: 'AttendUsa' });
    });
    await step('can’t answer a health question that didn’t load', async () => {
      await goBackOver(answered);
      answered = await answerQuestions('topUp', {
        LeftCanada: { press: 'yes' },
        until: 'DepartureDuration',
      });
      await press('no');
      await see('error:p:questions_missing');
      await customer.seeAlert('error:p:network');
      expect(await button('yes').count()).toBe(0);
    });
    await step('sees it when trying again', async () => {
      await page.unroute('**/post_departure_questions*');
      await press('p:try_again');
      await button('yes').waitFor();
    });
    await step('goes all the way back, and is asked about the plans again', async () => {
      await goBackOver([samePlan, ...answered, 'travel_departure:p:duration_title']);
      await goBack();
      await sayFamily();
    });
  },
  {
    customer: {
      family: [
        { first_name: 'Paul', age: 40 },
        { first_name: 'Zoé', age: 8 },
      ],
    },
  },
);

journey(
  'A relative in a territory without service can’t come along, but the others can',
  async (customer) => {
    const { step, answerQuestions, openProduct, see, goBack, tick, goOn } = customer;
    await step('is told so', async () => {
      await openProduct('singleTrip');
      await tick('Paul');
      await see('no_service:p:title');
    });
    await step('goes alone', async () => {
      await goBack();
      await tick('Marie');
      await goOn();
      await answerQuestions('singleTrip', { until: 'LeftCanada' });
    });
  },
  { customer: { family: [{ first_name: 'Paul', age: 40, province: 'NU' }] } },
);

journey(
  'Going back past the travellers to another product takes nothing of the first along',
  async (customer) => {
    const { account, step, see, find, choice, tap, tick, press, goOn, systemBack } = customer;
    const { begin, acceptPrice, pattern } = customer;
    const { pickDates, passOffers } = tripCoverageSteps(customer);

    await step('prices cancellation for two', async () => {
      await begin('cancellation', 'Marie', 'Paul');
      await pickDates(11, 20);
      await press('ca:travel_trip_can_int:p:enable_cfar', 'switch');
    });
    await step('goes back to the introduction, and chooses interruption', async () => {
      await systemBack();
      await find('button', pattern('date_select:button:confirm', 'start')).waitFor();
      await systemBack();
      await see(travellersTitle);
      await systemBack();
      await press('home:button:get_quote');
      await tap(find('button', pattern('ca:travel_trip_can_int:p:title_int', 'start')));
      await choice('Paul').waitFor();
      expect(await choice(/./, { checked: true }).count()).toBe(0);
    });
    await step('buys it alone', async () => {
      await tick('Marie');
      await goOn();
      await pickDates(10, 20);
      const price = await acceptPrice();
      await passOffers();
      await customer.pay({ price });
    });
    expect(quotesOf(account)).toMatchObject([
      { request: { insured_persons: [{ plans: [{ plan_code: 'PL-STI-1' }] }] } },
    ]);
  },
  { customer: { province, family: [{ first_name: 'Paul', age: 40 }] } },
);
