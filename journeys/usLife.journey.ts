import { listOf } from '../server/accounts';
import { journey } from './support/journey';
import { usLifeSteps } from './support/usLife';

const american = { locale: 'en-US', customer: {} } as const;

journey(
  'An American applies for term life by the shortest road, and the phone keeps none of it',
  async (customer) => {
    const { step, page, account, button } = customer;
    await step('answers every question', async () => {
      await usLifeSteps(customer).apply({ socialSecurityNumber: '123456789' });
      await button('no').waitFor({ state: 'hidden' });
    });
    expect(listOf(account, 'health')).toMatchObject([
      { height: 67, weight: 140, gender: 'F', is_smoker: false },
    ]);
    expect(listOf(account, 'recordChecks')).toHaveLength(1);
    const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
    expect(kept).toContain('Marie');
    expect(kept).not.toMatch(/123-?45-?6789|Teacher|q\d+a\d/);
  },
  american,
);
