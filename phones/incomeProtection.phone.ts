import { screen } from '@testing-library/react-native';
import { paymentsOf } from '../server/payments';
import { incomeProtection } from '../server/questionnaires/canadianLife';
import { openApp } from './support/app';
import { attribution } from '@/platform/attribution';

test('A Canadian buys income protection with hospital cash, and analytics hears what was paid', async () => {
  const app = await openApp({ province: 'AB' });
  const { agency, account, goOn, openProduct, pause, pay, press, say, see, tick } = app;
  await openProduct('toptab:p:life', 'ca:life_home:button:income_protection_insurance');
  await tick('Marie');
  await goOn();
  await press('yes');
  for (const { answers } of incomeProtection.questions.slice(1, 3)) {
    await tick(answers.at(-1)!.text.en!);
    await goOn();
  }
  await tick(incomeProtection.questions[3]!.answers[1]!.text.en!, 'radio');
  agency.faults.push({
    path: '/policies/life/income-protection-ca/pricing/quote',
    kind: 'odd',
    reply: [{ personId: 0, pricing: [{ planCode: 'INCOME_PROTECTION_1', price: null }] }],
  });
  await goOn();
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
