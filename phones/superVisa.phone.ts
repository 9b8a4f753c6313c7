import { screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { inDays } from '../journeys/support/texts';
import { paymentsOf } from '../server/payments';
import { openApp } from './support/app';
import { finishSliding, presented } from './support/modals';
import { payments } from '@/platform/payments';

const isIOS = Platform.OS === 'ios';
const wallet = jest.mocked(payments.wallet);

test('A customer registers a visitor and pays a Super Visa’s down payment with the phone’s wallet', async () => {
  wallet.isAvailable.mockResolvedValue(true);
  const app = await openApp();
  const { answerQuestions, press, tick, type, see, goOn, pickDay, openProduct, account } = app;
  await openProduct('superVisa');

  await press('text:add_visitor');
  await type('profile:p:first_name', 'Rosa');
  await type('profile:p:last_name', 'Lima');
  await goOn();
  await type('p:month', '06');
  await type('p:day', '15');
  await type('p:year', String(inDays(0).year() - 70));
  await goOn();
  for (const question of ['Citizenship', 'Residence']) {
    await see(question);
    await press('Australia');
    await goOn();
  }
  await waitFor(() => expect(presented().length).toBe(1));
  if (isIOS) await finishSliding();

  await tick('Rosa');
  await goOn();
  await answerQuestions('visitors');
  await pickDay(inDays(5));
  await goOn();
  await tick('$100,000');
  await goOn();
  await tick('text:monthly');
  await goOn();

  await press('button:buy_now');
  await press('button:accept_continue');
  await press(isIOS ? 'Apple Pay' : 'Google Pay');
  await see('payment:success');
  screen.getByText(/^Next payment/);
  expect(paymentsOf(account)).toMatchObject([{ amount: wallet.pay.mock.lastCall?.[0].amount }]);
  expect(wallet.confirm).toHaveBeenCalledTimes(isIOS ? 1 : 0);
});
