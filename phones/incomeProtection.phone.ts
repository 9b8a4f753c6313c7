import { screen } from '@testing-library/react-native';
import { paymentsOf } from '../server/payments';
import { openApp } from './support/app';
import { attribution } from '@/platform/attribution';

test('A Canadian buys income protection with hospital cash, and analytics hears what was paid', async () => {
  const app = await openApp({ province: 'AB' });
  const { agency, account, answerQuestions, begin, goOn, pause, pay, say, see, tick } = app;
  await begin('incomeProtection');
  agency.faults.push({
    path: '/policies/life/income-protection-ca/pricing/quote',
    kind: 'odd',
    reply: [{ personId: 0, pricing: [{ planCode: 'INCOME_PROTECTION_1', price: null }] }],
  });
  await answerQuestions('incomeProtection');
  // Without a price there is nothing to agree to.
  await screen.findByText(say('error:modal:p:title'));
  // The button drops a second press for two seconds.
  await pause(2100);
  await goOn();
  await see('ci_coverage:p:insured_title');
  await goOn();

  await see('ca:incomeprotection_insurance:upsell:p:daily_payment');
  await tick(/^\$75/);
  await goOn();
  await pay();

  expect(paymentsOf(account)).toMatchObject([{ amount: 27.25 }, { amount: 12.25 }]);
  expect(attribution.trackEvent).toHaveBeenCalledWith('af_purchase', {
    af_revenue: '39.5',
    af_currency: 'CAD',
  });
});
