import { paymentsOf } from '../server/payments';
import { openApp } from './support/app';

test('Three siblings, one of them a student, are insured at the family price', async () => {
  const family = Object.entries({ Léa: 19, Noah: 12, Zoé: 7 }).map(([first_name, age]) => ({
    first_name,
    age,
  }));
  const { account, answerQuestions, begin, goOn, pay, press, see } = await openApp({
    province: 'AB',
    family,
  });
  await begin('kids', ...family.map(({ first_name }) => first_name));
  await answerQuestions('kids');

  await press('add_coverage:p:see_full_list');
  await see('add_coverage_detail:p:title');
  await press('button:close');
  await goOn();
  await pay();

  expect(paymentsOf(account)).toMatchObject([{ amount: 138 }]);
});
