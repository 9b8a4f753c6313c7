import { savedShares } from '../journeys/support/beneficiaries';
import { amount, bought, term } from '../journeys/support/termLife';
import { openApp } from './support/app';

test('An American applies for term life, names a beneficiary and buys it with the rider', async () => {
  const { account, answerQuestions, begin, goOn, pay, press, see, tick, type } = await openApp({
    country: 'US',
  });
  await begin('usTermLife');
  await answerQuestions('usTermLife', { until: 'TermLifeEstimate' });
  await press('termlife_insurance:coverage:p:how_much_need_text');
  await type('Annual Income', '60000');
  await press('button:calculate');
  await press('button:got_it');
  await answerQuestions('usTermLife', { from: 'TermLifeEstimate', until: 'HealthInfo' });
  await press(/^Your data is secure/);
  await press('button:close');

  await answerQuestions('usTermLife', {
    from: 'HealthInfo',
    WereBorn: { press: 'yes' },
    until: 'WhichState',
  });
  await press('Alabama');
  await goOn();
  await answerQuestions('usTermLife', { from: 'DoYouDrivesLicense' });

  await tick(amount(250_000));
  await tick(term(20));
  await goOn();
  await press('beneficiaries:button:add_beneficiary');
  await type('beneficiaries:edit:p:fullname', 'Ann Lee');
  await type('beneficiaries:edit:p:email', 'family@example.com');
  await press(/^relationship to insured/i);
  await tick('beneficiaries_relationship:modal:p:daughter');
  await press('beneficiaries:edit:button:confirm');
  await press('beneficiaries:button:add_beneficiary');
  await goOn();
  await see('beneficiaries:confirm:p:title');
  await type('Ann Lee', '100');
  await goOn();
  await see('ci_upsell:p:title');
  await tick(amount(50_000));
  await goOn();
  await pay();

  expect(bought(account)).toEqual([['TERM_LIFE_US_20', 250_000, 50_000]]);
  expect(savedShares(account)).toEqual(['Ann Lee 100']);
});
