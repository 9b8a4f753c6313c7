import { bought } from '../journeys/support/termLife';
import { openApp } from './support/app';

test('An American buys accidental death cover that replaces another policy', async () => {
  const { account, goOn, openProduct, pay, press, see, tick, type } = await openApp({
    country: 'US',
  });
  await openProduct('toptab:p:life', 'accident_insurance:p:title');
  await tick('Marie');
  await goOn();
  await press('travel_medical:p:see_full_list');
  await see('covid_coverage_detail:p:title');
  await press('button:close');
  await goOn();
  await press('yes');
  await type('INSURANCE COMPANY', 'Old Mutual Aid');
  await goOn();
  await pay();

  expect(bought(account)).toEqual([['AIG_US_ADD', 200_000]]);
});
