import { paymentsOf } from '../server/payments';
import { openApp } from './support/app';

test('Three siblings, one of them a student, are insured at the family price', async () => {
  const family = Object.entries({ Léa: 19, Noah: 12, Zoé: 7 }).map(([first_name, age]) => ({
    first_name,
    age,
  }));
  const { account, goOn, openProduct, pay, press, see, tick } = await openApp({
    province: 'AB',
    family,
  });
  await openProduct('toptab:p:life', 'ca:life_home:button:kids_insurance');
  for (const { first_name } of family) await tick(first_name);
  await goOn();
  await press('yes');
  await see('ca:kids_insurance:family_modal:modal:siblings_question');
  await press('yes');

  await press('add_coverage:p:see_full_list');
  await see('add_coverage_detail:p:title');
  await press('button:close');
  await goOn();
  await pay();

  expect(paymentsOf(account)).toMatchObject([{ amount: 138 }]);
});
