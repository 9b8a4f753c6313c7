import { fireEvent, screen } from '@testing-library/react-native';
import { inDays, type Name } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';
import { isClosed } from './support/modals';
import type { TranslationKey } from '@/config/texts';

test('A Canadian buys a year of trips, a top-up, cancellation, interruption and pandemic cover, one after the other', async () => {
  const app = await openApp();
  const { press, tick, type, see, say, goOn, pickDay, openProduct, pay, account } = app;

  const begin = async (tile: Name, card?: Name) => {
    await openProduct('toptab:p:travel', tile, card);
    await tick('Marie');
    await goOn();
  };
  const sayNo = async (question: Name) => {
    await see(question);
    await press('no');
  };
  const pickDates = async (...days: number[]) => {
    for (const day of days) await pickDay(inDays(day));
    await press(/^Confirm/i);
  };
  const chooseSumInsured = async (key: TranslationKey, amount: number) => {
    const label = say(key);
    await press(new RegExp(`^${label}`));
    fireEvent(screen.getByLabelText(label), 'valueChange', String(amount), 1);
    await press('button:confirm');
  };
  const buy = async (plan: Name) => {
    await see(plan);
    await goOn();
    await see('add_cross_sell:p:title');
    await press('button:no_thanks');
    await see('ca:hospitalcash_insurance:introduction:p:title');
    await press('button:no_thanks');
    await pay();
    await press('button:close');
    await isClosed();
  };

  await begin('home:button:multi_trip');
  await sayNo('travelling_left_canada:p:title');
  await pickDates(3);
  await tick('10 days', 'radio');
  await goOn();
  await buy('ca:emergency_medical:p:title');

  await begin('home:button:top_up');
  await sayNo('travelling_left_canada:p:title');
  await sayNo('travelling_to_usa:p:title');
  await pickDates(3, 12);
  await type('top_up:p:number_of_days', '4');
  await type('top_up:p:existing_provider', 'Visa');
  await goOn();
  await buy('ca:emergency_medical:p:title');

  await begin('home:button:trip_can_int', 'ca:travel_trip_can_int:p:title');
  await pickDates(10, 20);
  await press('ca:travel_trip_can_int:p:enable_cfar', 'switch');
  await chooseSumInsured('ca:travel_trip_can_int:p:can_coverage_text', 3000);
  await buy('ca:travel_trip_can_int:p:title');

  await begin('home:button:trip_can_int', 'ca:travel_trip_can_int:p:title_int');
  await pickDates(10, 20);
  await chooseSumInsured('ca:travel_trip_int:p:int_coverage_text', 25000);
  await buy('ca:travel_trip_int:p:title');

  await begin('covid_coverage:p:title');
  await pickDates(3);
  await tick('I don’t smoke', 'radio');
  await see('covid_coverage:p:title');
  await goOn();
  await pay();

  const only = (plan: object) => ({ insured_persons: [{ plans: [plan] }] });
  expect(quotesOf(account).map(({ request }) => request)).toMatchObject([
    { multi_trip_days: 10, ...only({ plan_code: 'PL-MMED-3' }) },
    { top_up_days: 4, top_up_provider: 'Visa', ...only({ plan_code: 'PL-SMED-4' }) },
    only({ plan_code: 'PL-STCAN-1', sum_insured: 3000, cancel_for_any_reason: true }),
    only({ plan_code: 'PL-STI-1', sum_insured: 25000 }),
    only({ plan_code: 'MSHCA_PAN_1' }),
  ]);
});
