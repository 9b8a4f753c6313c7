import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';

test('A US resident reads the wording above the table of benefits, and protects a trip', async () => {
  const app = await openApp({ country: 'US' });
  const { begin, press, type, see, goOn, pickDay, pay, account } = app;
  await begin('tripProtection');
  await type('total_cost:p:title', '$ 1200.5');
  await press('button:confirm');
  await pickDay(inDays(3));
  await pickDay(inDays(12));
  await press(/^Confirm/i);
  await see('trip_protection_plan:p:title');
  await press('travel_medical:p:see_full_list');
  await press('travel_medical:p:see_policy_wording', 'link');
  await press('button:got_it');
  await press('button:close');
  await goOn();
  await pay();

  const plans = [{ deductable_buyout: 0, pre_existing_condition: false }];
  expect(quotesOf(account)).toMatchObject([
    { request: { trip_cost: 1200.5, insured_persons: [{ plans }] } },
  ]);
});
