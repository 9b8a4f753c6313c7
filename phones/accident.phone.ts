import { amountRow, boughtAmounts, spouse } from '../journeys/support/groupLife';
import { openApp } from './support/app';
import { isClosed } from './support/modals';

test('A Canadian insures their spouse against accidents, and themselves against critical illness', async () => {
  const { answerQuestions, begin, tick, see, goOn, pay, press, account } = await openApp({
    family: [spouse],
    isInCampaign: true,
  });
  await begin('accident', 'Paul');
  await see('add_coverage:p:title');
  await tick(amountRow(150_000));
  await goOn();
  await pay();
  expect(boughtAmounts(account)).toEqual({ IA_ADD: 150_000 });
  await press('button:close');
  await isClosed();

  await begin('illness');
  await answerQuestions('illness');
  await see('ci_coverage:p:title');
  await goOn();
  await see('life_upsell:p:title');
  await tick(amountRow(50_000));
  await goOn();
  await see('add_upsell:p:title');
  await press('button:no_thanks');
  await pay();
  expect(boughtAmounts(account)).toEqual({ IA_CI: 50_000, IA_LIFE: 50_000 });
});
