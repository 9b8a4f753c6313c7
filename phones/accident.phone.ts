import { amountRow, boughtAmounts, groupProducts, spouse } from '../journeys/support/groupLife';
import { openApp } from './support/app';
import { isClosed } from './support/modals';

test('A Canadian insures their spouse against accidents, and themselves against critical illness', async () => {
  const { tick, see, goOn, openProduct, pay, press, account } = await openApp({
    family: [spouse],
    isInCampaign: true,
  });
  await openProduct(...groupProducts.accident);
  await tick('Paul');
  await goOn();
  await see('add_coverage:p:title');
  await tick(amountRow(150_000), 'radio');
  await goOn();
  await pay();
  expect(boughtAmounts(account)).toEqual({ IA_ADD: 150_000 });
  await press('button:close');
  await isClosed();

  await openProduct(...groupProducts.illness);
  await tick('Marie');
  await goOn();
  await press('p:female', 'radio');
  await press('no', 'radio');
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
