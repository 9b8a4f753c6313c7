import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';

test('A Canadian buys a trip with a higher deductible', async () => {
  const { press, tick, see, goOn, pickDay, openProduct, pay, account } = await openApp();
  await openProduct('toptab:p:travel', 'home:button:single_trip');
  await tick('Marie');
  await goOn();
  for (const question of ['travelling_left_canada:p:title', 'travelling_to_usa:p:title']) {
    await see(question);
    await press('no');
  }
  await pickDay(inDays(3));
  await pickDay(inDays(12));
  await press(/^Confirm/i);

  await see('ca:emergency_medical:p:title');
  await press(/Choose your Deductible/);
  await tick('$ 1000', 'radio');
  await goOn();
  for (const offer of [
    'add_cross_sell:p:title',
    'ca:hospitalcash_insurance:introduction:p:title',
  ]) {
    await see(offer);
    await press('button:no_thanks');
  }
  await pay();

  const plans = [
    { plan_code: 'PL-SMED-4', deductable_buyout: 1000, pre_existing_condition: false },
  ];
  expect(quotesOf(account)).toMatchObject([{ request: { insured_persons: [{ plans }] } }]);
});
