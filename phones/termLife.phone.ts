import { amount, bought, term } from '../journeys/support/termLife';
import { listOf } from '../server/accounts';
import { termHealth } from '../server/questionnaires/canadianLife';
import { openApp } from './support/app';
import { analytics } from '@/platform/analytics/fake';

test('A Canadian picks their height and weight, answers the health questions and buys term life', async () => {
  const { account, goOn, openProduct, pay, pick, press, see, tick } = await openApp();
  const card = 'ca:termlife_insurance:sub_introduction:p:sub_title';
  await openProduct('toptab:p:life', 'life_insurance:p:title', card);
  await tick('Marie');
  await goOn();
  await press('p:female', 'radio');
  await press('no', 'radio');
  await pick('height', 71);
  await pick('weight', 180);
  await goOn();
  await see('ca:termlife_insurance:quote_estimate:p:title');
  await goOn();
  await press('button:get_started');

  for (const { headerContent, answers } of termHealth.questions) {
    await see(headerContent!.en!);
    if (answers.length === 2) await press(answers[0]!.text.en!);
    else {
      await tick(answers.at(-1)!.text.en!);
      await goOn();
    }
  }

  await tick(amount(250_000), 'radio');
  await tick(term(15), 'radio');
  await goOn();
  await press('beneficiaries:button:no');
  await press('no');
  await see('add_upsell:p:title');
  await press('button:no_thanks');
  await pay();

  expect(listOf(account, 'health')).toMatchObject([{ height: 71, weight: 180 }]);
  expect(bought(account)).toEqual([['TERM_LIFE_CA_15', 250_000]]);
  // Analytics is told of no health question.
  const screens = analytics.firebase.trackScreen.mock.calls
    .flat()
    .map((name) => name.split('_').at(-1));
  expect(screens.slice(screens.indexOf('LifeInsurers'), -3)).toEqual([
    'LifeInsurers',
    'TermLifeEstimate',
    'GetStartedTerm',
    'TermLifeCoverage',
  ]);
});
