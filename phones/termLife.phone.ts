import { amount, bought, term } from '../journeys/support/termLife';
import { listOf } from '../server/accounts';
import { openApp } from './support/app';
import { analytics } from '@/platform/analytics/fake';

test('A Canadian picks their height and weight, answers the health questions and buys term life', async () => {
  const { account, answerQuestions, begin, goOn, pay, press, see, tick } = await openApp();
  await begin('termLife');
  await answerQuestions('termLife', { FitnessQuestion: { pick: { height: 71, weight: 180 } } });

  await tick(amount(250_000));
  await tick(term(15));
  await goOn();
  await press('beneficiaries:button:no');
  await press('no');
  await see('add_upsell:p:title');
  await press('button:no_thanks');
  await pay();

  expect(listOf(account, 'health')).toMatchObject([{ height: 71, weight: 180 }]);
  expect(bought(account)).toEqual([['TERM_LIFE_CA_15', 250_000]]);
  // Analytics sees that health questions are answered, but not which.
  const screens = analytics.firebase.trackScreen.mock.calls
    .flat()
    .map((name) => name.split('_').at(-1));
  expect(screens.slice(screens.indexOf('LifeInsurers'), -3)).toEqual([
    'LifeInsurers',
    'confidential',
    'TermLifeEstimate',
    'GetStartedTerm',
    'confidential',
    'TermLifeCoverage',
    'confidential',
  ]);
});
