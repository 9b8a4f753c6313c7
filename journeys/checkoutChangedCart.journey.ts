import { quotesOf } from '../server/quotes';
import { actionsOn } from './support/actions';
import { checkoutOn } from './support/checkout';
import type { Customer } from './support/journey';
import { buyDespite, everything, payWithSavedCard } from './support/purchaseTroubles';

/** The same cart in a second window of the same browser. */
const secondWindow = async ({ page, account }: Customer) => {
  const other = await page.context().newPage();
  await other.goto(page.url());
  const actions = actionsOn(other, 'en-CA');
  return { ...actions, ...checkoutOn(other, actions, account) };
};

buyDespite({
  'nothing goes wrong': { bought: 1, sees: everything },
  'another window buys too': {
    fault: { kind: 'slow' },
    way: async (customer) => {
      const { press, chooseCard } = customer;
      const other = await secondWindow(customer);
      await other.chooseCard();
      await chooseCard();
      await other.press('Buy Now');
      await press('Buy Now');
    },
    bought: 1,
    sees: everything,
  },
  'another window has bought': {
    way: async (customer) => {
      const { press, chooseCard } = customer;
      await chooseCard();
      const other = await secondWindow(customer);
      await payWithSavedCard(other);
      await other.see(everything);
      await press('Buy Now');
    },
    bought: 1,
    sees: everything,
  },
  'an agent changes the price meanwhile': {
    way: async ({ account, press, chooseCard }) => {
      await chooseCard();
      for (const quote of quotesOf(account)) quote.premium += 10;
      await press('Buy Now');
    },
    bought: 0,
    sees: 'Your quote has changed.',
  },
});
