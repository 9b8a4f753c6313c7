import { bought } from '../journeys/support/termLife';
import { openApp } from './support/app';

test('An American buys accidental death cover that replaces another policy', async () => {
  const { account, answerQuestions, begin, goOn, pay, press, see } = await openApp({
    country: 'US',
  });
  await begin('accident');
  await press('travel_medical:p:see_full_list');
  await see('covid_coverage_detail:p:title');
  await press('button:close');
  await goOn();
  await answerQuestions('usAccident', { InfoReplacement: { press: 'yes' } });
  await pay();

  expect(bought(account)).toEqual([['AIG_US_ADD', 200_000]]);
});
