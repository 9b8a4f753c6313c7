import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';
import { isClosed } from './support/modals';

test('A US resident looks at cover inside the USA, buys a trip abroad, and then one that has begun', async () => {
  const app = await openApp({ country: 'US' });
  const { press, tick, type, see, goOn, pickDay, openProduct, pay, account } = app;
  const answer = async (question: Parameters<typeof see>[0], word: 'yes' | 'no') => {
    await see(question);
    await press(word);
  };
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

  const begin = async () => {
    await openProduct('toptab:p:travel', 'home:button:single_trip');
    await tick('Marie');
    await goOn();
  };

  await begin();
  await answer('outside_usa:p:title', 'no');
  await type('total_cost:p:title', '$ 800');
  await press('button:confirm');
  await pickDates();
  await see('travel_medical:p:domestic_title');
  await openBenefits(/^Benefits$/);

  await press('total_cost:button:edit');
  await see('total_cost:p:title');
  await press('button:go_back');
  await answer('outside_usa:p:title', 'yes');
  await answer('travelling_left_state:p:title', 'no');
  await pickDates();
  await see('travel_medical:p:international_title');
  await press(/^Deductible/);
  await tick('$ 500', 'radio');
  await openBenefits(/^Medical Benefits/);
  await goOn();
  await pay();
  await press('button:close');
  await isClosed();

  await begin();
  await answer('outside_usa:p:title', 'yes');
  await answer('travelling_left_state:p:title', 'yes');
  await answer(/in good health/, 'yes');
  await answer(/seen a doctor/, 'yes');
  await see('binding_stop:p:title');
  await press('button:close');
  await press('no');
  await answer(/medical attention/, 'no');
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
