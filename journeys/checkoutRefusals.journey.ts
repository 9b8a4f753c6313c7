import { covers } from './support/customer';
import {
  buyDespite,
  checkAgain,
  everything,
  payWithSavedCard,
  purchases,
} from './support/purchaseTroubles';

buyDespite({
  'the server fails before it charges': {
    fault: { kind: 'fail' },
    bought: 0,
    sees: 'The agency is closed for a moment.',
  },
  'the card is refused': { card: '0002', bought: 0, sees: 'Your card was declined.' },
  'the card is refused in other words': {
    way: async (customer) => {
      const json = { error: 'Your bank said no.' };
      await customer.page.route(purchases, (route) => route.fulfill({ status: 402, json }));
      await payWithSavedCard(customer);
    },
    bought: 0,
    sees: 'Your bank said no.',
  },
  'two policies are refused, of which the reply names one': {
    cart: [covers.visitor, covers.superVisa],
    card: '0002',
    way: async (customer) => {
      const { page } = customer;
      await page.clock.install();
      await page.route(purchases, async (route) => {
        const { fail } = await (await route.fetch()).json();
        await route.fulfill({ json: { fail: fail.slice(0, 1) } });
      });
      const refused = page.waitForResponse(purchases);
      await payWithSavedCard(customer);
      await refused;
      await page.waitForResponse('**/quote-summary/**');
      await page.clock.fastForward(120_000);
      await checkAgain(customer);
    },
    bought: 0,
    sees: 'One or more products didn’t process payment.',
  },
  'one policy of two is refused': {
    cart: [covers.visitor, covers.superVisa],
    fault: { kind: 'refusePayment', provider: 'LLOYDS_SUPER_VISA' },
    bought: 1,
    sees: 'Purchased',
  },
  'one policy of two is refused and then paid': {
    cart: [covers.visitor, covers.superVisa],
    fault: { kind: 'refusePayment', provider: 'LLOYDS_SUPER_VISA' },
    way: async (customer) => {
      const { read } = customer;
      await payWithSavedCard(customer);
      await read('Purchased');
      await payWithSavedCard(customer);
    },
    bought: 2,
    sees: everything,
  },
});
