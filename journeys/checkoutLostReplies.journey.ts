import {
  buyDespite,
  checkAgain,
  everything,
  payWithSavedCard,
  purchases,
  unconfirmed,
} from './support/purchaseTroubles';

buyDespite({
  'the reply is lost after charging': { fault: { kind: 'lose' }, bought: 1, sees: everything },
  'the line breaks and the server charges later': {
    fault: { kind: 'slow', delay: 4000 },
    way: async (customer) => {
      const { page } = customer;
      await page.route(purchases, async (route) => {
        void route.fetch().catch(() => undefined);
        await route.abort('connectionreset');
      });
      await payWithSavedCard(customer);
    },
    bought: 1,
    sees: everything,
  },
  'the purchase never arrives': {
    way: async (customer) => {
      const { page } = customer;
      await page.route(purchases, (route) => route.abort('connectionreset'));
      await page.clock.install();
      const broken = page.waitForEvent('requestfailed');
      await payWithSavedCard(customer);
      await broken;
      await page.waitForResponse('**/quote-summary/**');
      await page.clock.fastForward(10_000);
      await checkAgain(customer);
      await customer.see(unconfirmed);
      // Until then it could still be charged.
      await page.clock.fastForward(120_000);
      await checkAgain(customer);
    },
    bought: 0,
    sees: 'Payment Failure',
  },
});
