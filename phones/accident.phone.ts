import { amountRow, boughtAmounts, groupProducts, spouse } from '../journeys/support/groupLife';
import { openApp } from './support/app';

test('A Canadian insures their spouse against accidents', async () => {
  const { tick, see, goOn, openProduct, pay, account } = await openApp({ family: [spouse] });
  await openProduct(...groupProducts.accident);
  await tick('Paul');
  await goOn();
  await see('add_coverage:p:title');
  await tick(amountRow(150_000), 'radio');
  await goOn();
  await pay();

  expect(boughtAmounts(account)).toEqual({ IA_ADD: 150_000 });
});
