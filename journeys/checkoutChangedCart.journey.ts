import { listOf } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { formatDay } from '../src/domain/dates';
import type { ShoppingCart } from '../src/domain/payments';
import { actionsOn } from './support/actions';
import { checkoutOn } from './support/checkout';
import { covers, requestAs } from './support/customer';
import type { Customer } from './support/journey';
import { buyDespite, everything, payWithSavedCard } from './support/purchaseTroubles';
import { inDays } from './support/texts';

/** The same cart in a second window of the same browser. */
const secondWindow = async ({ page, account }: Customer) => {
  const other = await page.context().newPage();
  await other.goto(page.url());
  const actions = actionsOn(other, 'en-CA');
  return { ...actions, ...checkoutOn(other, actions, account) };
};

const declined = 'Your card was declined.';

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
  'an agent moves the trip by a day meanwhile': {
    way: async (customer) => {
      const { account, press, chooseCard, read } = customer;
      const [first, last] = [inDays(6), inDays(25)];
      await chooseCard();
      for (const quote of quotesOf(account)) {
        quote.effective_date = first.format('YYYY-MM-DD');
        quote.expiry_date_utc = last.format('YYYY-MM-DD');
      }
      await press('Buy Now');
      await read('Your quote has changed.');
      await read(formatDay(first));
      await payWithSavedCard(customer);
    },
    bought: 1,
    sees: everything,
  },
  'an agent adds cover after the card was declined': {
    card: '0002',
    way: async (customer) => {
      const { account, agency, read, openCart } = customer;
      await payWithSavedCard(customer);
      await read(declined);
      const { product, request } = covers.superVisa;
      const { id } = await requestAs(agency, account)(
        'POST',
        `/policies/${product}/quote`,
        request,
      );
      listOf<ShoppingCart>(account, 'carts')[0]?.items.push({ policy_id: id });
      await openCart();
    },
    bought: 0,
    sees: 'Super Visa',
  },
  'an agent has sold one policy of two, and the card is declined for the other': {
    cart: [covers.visitor, covers.superVisa],
    way: async (customer) => {
      const { account, agency, fault, read, openCart } = customer;
      const send = requestAs(agency, account);
      const items = listOf<ShoppingCart>(account, 'carts')[0]?.items.slice(0, 1);
      const { id } = await send('POST', '/user/shopping-cart', { items });
      await send('POST', `/purchase/shopping-cart/${id}`, { card: account.records.cards?.[0]?.id });
      await openCart();
      fault('/purchase/*', 'refusePayment');
      await payWithSavedCard(customer);
      await read(declined);
      await read('Purchased');
      await payWithSavedCard(customer);
    },
    bought: 2,
    sees: everything,
  },
});
