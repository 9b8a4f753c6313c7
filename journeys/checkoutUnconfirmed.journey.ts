import type { Customer } from './support/journey';
import {
  buyDespite,
  checkAgain,
  checkoutOf,
  everything,
  payWithSavedCard,
  purchases,
  unconfirmed,
} from './support/purchaseTroubles';

/** The purchase goes through, but the cart can't be read afterwards. */
const buyUnseen = async (customer: Customer) => {
  const { page, fault, read } = customer;
  await page.route(purchases, async (route) => {
    fault('/user/shopping-cart/quote-summary/*');
    await route.continue();
  });
  await payWithSavedCard(customer);
  await read('The agency is closed for a moment.');
};

/**
 * The server accepts the purchase, but its cart doesn't know of it past the usual wait. The result lets the cart know.
 */
const buyUnheard = async (customer: Customer) => {
  const { page, fault } = customer;
  let hear = () => {};
  fault('/purchase/*', 'hearLate', { heard: new Promise<void>((done) => (hear = done)) });
  await page.clock.install();
  const accepted = page.waitForResponse(purchases);
  await payWithSavedCard(customer);
  await accepted;
  // Only now does the app wait for the cart.
  await page.waitForResponse('**/quote-summary/**');
  await page.clock.fastForward(10_000);
  return hear;
};

/** The card is declined, but the cart takes a while to read afterwards. The result lets the line answer. */
const buySlowly = async (customer: Customer) => {
  const { page } = customer;
  let [begin, answer] = [() => {}, () => {}];
  const isReading = new Promise<void>((done) => (begin = done));
  const answered = new Promise<void>((done) => (answer = done));
  await page.clock.install();
  await page.route(purchases, async (route) => {
    await page.route('**/quote-summary/**', async (reading) => {
      begin();
      await answered;
      await reading.continue();
    });
    await route.continue();
  });
  await payWithSavedCard(customer);
  await isReading;
  await page.clock.fastForward(10_000);
  return answer;
};

buyDespite({
  'the answer is late': { fault: { kind: 'slow', delay: 3000 }, bought: 1, sees: everything },
  'the app ends before the answer': {
    fault: { kind: 'slow', delay: 4000 },
    way: async (customer) => {
      const { page, openLink } = customer;
      const sent = page.waitForRequest(purchases);
      await payWithSavedCard(customer);
      await sent;
      await openLink('/');
    },
    bought: 1,
    sees: everything,
  },
  'the cart can’t be read after the purchase': {
    way: async (customer) => {
      await buyUnseen(customer);
      await checkAgain(customer);
    },
    bought: 1,
    sees: everything,
  },
  'the server hears of it 15 seconds later': {
    way: async (customer) => {
      const hear = await buyUnheard(customer);
      await customer.see(unconfirmed);
      await customer.page.clock.fastForward(5000);
      hear();
      await checkAgain(customer);
    },
    bought: 1,
    sees: everything,
  },
  'the server hears of it 60 seconds later, when the app has been started again': {
    way: async (customer) => {
      const hear = await buyUnheard(customer);
      await checkAgain(customer);
      await customer.page.clock.fastForward(50_000);
      await customer.openLink('/');
      await checkAgain(customer);
      await customer.see(unconfirmed);
      hear();
      await checkAgain(customer);
    },
    bought: 1,
    sees: everything,
  },
  'the card is declined on a line that needs 12 seconds': {
    card: '0002',
    way: async (customer) => {
      const answer = await buySlowly(customer);
      await checkAgain(customer);
      await customer.page.clock.fastForward(12_000);
      answer();
    },
    bought: 0,
    sees: 'One or more products didn’t process payment.',
  },
  'leaves for another product before the cart could be read': {
    way: async (customer) => {
      const { page, button, press } = customer;
      await buyUnseen(customer);
      await button('Close').first().click();
      await press('Yes');
      await checkoutOf(page).waitFor({ state: 'detached' });
      await press('Life Insurance');
    },
    bought: 1,
    sees: everything,
  },
});
