import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';

test('A US resident looks at cover inside the USA, then buys a trip abroad', async () => {
  const app = await openApp({ country: 'US' });
  const { press, tick, type, see, goOn, pickDay, openProduct, pay, account } = app;
  const answer = async (question: Parameters<typeof see>[0], word: 'yes' | 'no') => {
    await see(question);
    await press(word);
  };
  const pickDates = async () => {
    await pickDay(inDays(3));
    await pickDay(inDays(12));
    await press(/^Confirm/i);
  };
  const openBenefits = async (heading: RegExp) => {
    await press('travel_medical:p:see_full_list');
    await see(heading);
    await press('button:close');
  };

  await openProduct('toptab:p:travel', 'home:button:single_trip');
  await tick('Marie');
  await goOn();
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

  const plans = [{ plan_code: 'PPLIG', deductable_buyout: 500 }];
  expect(quotesOf(account)).toMatchObject([
    { request: { destination_type: 'DESTWW', insured_persons: [{ plans }] } },
  ]);
});
