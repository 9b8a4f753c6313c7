import { savedShares } from '../journeys/support/beneficiaries';
import { amount, bought, term } from '../journeys/support/termLife';
import { shortestHealthRoad } from '../journeys/support/usLife';
import { secondHealth } from '../server/questionnaires/american';
import { openApp } from './support/app';

test('An American applies for term life, names a beneficiary and buys it with the rider', async () => {
  const { account, goOn, openProduct, pay, pick, press, see, tick, type } = await openApp({
    country: 'US',
  });
  const answer = async (question: RegExp, label: string) => {
    await see(question);
    await press(label);
  };
  const fillIn = async (label: string, text: string) => {
    await type(label, text);
    await goOn();
  };

  await openProduct('toptab:p:life', 'life_insurance:p:title');
  await tick('Marie');
  await goOn();
  await answer(/COVID-19/, 'no');
  await press('p:female', 'radio');
  await press('no', 'radio');
  await pick('height', 67);
  await pick('weight', 140);
  await goOn();

  await press('termlife_insurance:coverage:p:how_much_need_text');
  await type('Annual Income', '60000');
  await press('button:calculate');
  await press('button:got_it');
  await goOn();
  await press('life:button:begin');
  await press(/^Your data is secure/);
  await press('button:close');
  await press('button:confirm');

  await fillIn('OCCUPATION', 'Beekeeper');
  await tick('Less than');
  await goOn();
  await answer(/born in the USA/, 'yes');
  await press('Alabama');
  await goOn();
  await answer(/valid driver’s license/, 'no');
  await tick('None of the above');
  await goOn();
  await fillIn('SOCIAL SECURITY NUMBER', '123456789');
  await answer(/already have term life/, 'no');
  for (const number of shortestHealthRoad) {
    const { headerContent, answers } = secondHealth.questions[number - 1]!;
    await see(headerContent!.en!);
    if (answers.length === 2) await press('no');
    else {
      await tick('None of the above');
      await goOn();
    }
  }

  await tick(amount(250_000), 'radio');
  await tick(term(20), 'radio');
  await goOn();
  await press('beneficiaries:button:add_beneficiary');
  await type('beneficiaries:edit:p:fullname', 'Ann Lee');
  await type('beneficiaries:edit:p:email', 'family@example.com');
  await press(/^relationship to insured/i);
  await tick('beneficiaries_relationship:modal:p:daughter', 'radio');
  await press('beneficiaries:edit:button:confirm');
  await press('beneficiaries:button:add_beneficiary');
  await goOn();
  await see('beneficiaries:confirm:p:title');
  await fillIn('Ann Lee', '100');
  await see('ci_upsell:p:title');
  await tick(amount(50_000));
  await goOn();
  await pay();

  expect(bought(account)).toEqual([['TERM_LIFE_US_20', 250_000, 50_000]]);
  expect(savedShares(account)).toEqual(['Ann Lee 100']);
});
