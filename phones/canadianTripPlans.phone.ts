import { fireEvent, screen } from '@testing-library/react-native';
import { inDays, type Name } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';
import { isClosed } from './support/modals';
import type { TranslationKey } from '@/config/texts';

test('A Canadian buys a year of trips, a top-up, cancellation, interruption and pandemic cover, one after the other', async () => {
  const app = await openApp();
  const { answerQuestions, begin, press, tick, type, see, say, goOn, pickDay, pay, account } = app;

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

  await begin('multiTrip');
  await answerQuestions('multiTrip');
  await pickDates(3);
  await tick('10 days');
  await goOn();
  await buy('ca:emergency_medical:p:title');

  await begin('topUp');
  await answerQuestions('topUp');
  await pickDates(3, 12);
  await type('top_up:p:number_of_days', '4');
  await type('top_up:p:existing_provider', 'Visa');
  await goOn();
  await buy('ca:emergency_medical:p:title');

  await begin('cancellation');
  await pickDates(11, 20);
  await press('ca:travel_trip_can_int:p:enable_cfar', 'switch');
  await chooseSumInsured('ca:travel_trip_can_int:p:can_coverage_text', 3000);
  await buy('ca:travel_trip_can_int:p:title');

  await begin('interruption');
  await pickDates(10, 20);
  await chooseSumInsured('ca:travel_trip_int:p:int_coverage_text', 25000);
  await buy('ca:travel_trip_int:p:title');

  await begin('pandemic');
  await pickDates(3);
  await answerQuestions('pandemic');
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
