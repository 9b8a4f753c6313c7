import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';
import { isClosed } from './support/modals';

test('A US resident looks at cover inside the USA, buys a trip abroad, and then one that has begun', async () => {
  const app = await openApp({ country: 'US' });
  const { answerQuestions, begin, press, tick, type, see, goOn, pickDay, pay, account } = app;
  const pickDates = async (first = 3) => {
    await pickDay(inDays(first));
    await pickDay(inDays(12));
    await press(/^Confirm/i);
  };
  const openBenefits = async (heading: RegExp) => {
    await press('travel_medical:p:see_full_list');
    await see(heading);
    await press('button:close');
  };

  await begin('usTrip');
  await answerQuestions('usTrip', { OutsideUsa: { press: 'no' } });
  await type('total_cost:p:title', '$ 800');
  await press('button:confirm');
  await pickDates();
  await see('travel_medical:p:domestic_title');
  await openBenefits(/^Benefits$/);

  await press('total_cost:button:edit');
  await see('total_cost:p:title');
  await press('button:go_back');
  await answerQuestions('usTrip');
  await pickDates();
  await see('travel_medical:p:international_title');
  await press(/^Deductible/);
  await tick('$ 500');
  await openBenefits(/^Medical Benefits/);
  await goOn();
  await pay();
  await press('button:close');
  await isClosed();

  await begin('usTrip');
  const hasLeft = { LeftState: { press: 'yes' } };
  await answerQuestions('usTrip', { ...hasLeft, until: 'SeenDoctor' });
  await press('yes');
  await see('binding_stop:p:title');
  await press('button:close');
  await answerQuestions('usTrip', { ...hasLeft, from: 'SeenDoctor' });
  // Yesterday may still be today in the USA.
  await pickDates(-2);
  await see('travel_medical:p:international_title');
  await goOn();
  await pay();

  const quoted = (in_home_province: boolean, deductable_buyout: number) => ({
    destination_type: 'DESTWW',
    insured_persons: [{ in_home_province, plans: [{ plan_code: 'PPLIG', deductable_buyout }] }],
  });
  expect(quotesOf(account).map(({ request }) => request)).toMatchObject([
    quoted(true, 500),
    quoted(false, 0),
  ]);
});
