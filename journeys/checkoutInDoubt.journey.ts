import type { Page } from 'playwright-core';
import type { Customer } from './support/journey';
import {
  buyDespite,
  checkAgain,
  everything,
  purchases,
  unconfirmed,
} from './support/purchaseTroubles';

const summaries = '**/quote-summary/**';

/**
 * Buys, and the connection breaks while the server is still working; a second purchase would get through. The result lets
 * the server finish the first.
 */
const buyIntoSilence = async ({ page, chooseCard, press }: Customer, onSent?: () => void) => {
  await page.clock.install();
  await chooseCard();
  let sent = 0;
  await page.route(purchases, (route) => {
    onSent?.();
    return sent++ ? route.continue() : route.abort('connectionreset');
  });
  const broken = page.waitForEvent('requestfailed');
  await press('Buy Now');
  const request = await broken;
  return () => page.request.fetch(request);
};

/** The app reads the unpaid cart twice: once would be enough for it to give up. */
const keepsWaiting = async (page: Page) => {
  await page.waitForResponse(summaries);
  await page.waitForResponse(summaries);
};

buyDespite({
  'the line breaks and the server needs 28 seconds': {
    way: async (customer) => {
      const { page, see } = customer;
      const charge = await buyIntoSilence(customer);
      await page.clock.fastForward(10_000);
      await see(unconfirmed);
      await page.clock.fastForward(18_000);
      await charge();
      await checkAgain(customer);
    },
    bought: 1,
    sees: everything,
  },
  'a gateway can’t find the cart while the server charges': {
    way: async (customer) => {
      const { page } = customer;
      let notFound = 0;
      await page.route(summaries, (route) =>
        notFound-- > 0 ? route.fulfill({ status: 404, body: '<html>' }) : route.continue(),
      );
      const charge = await buyIntoSilence(customer, () => (notFound = 1));
      await checkAgain(customer);
      await keepsWaiting(page);
      await charge();
    },
    bought: 1,
    sees: everything,
  },
  'the line breaks while storage is full': {
    way: async (customer) => {
      const { page } = customer;
      await page.evaluate('Storage.prototype.setItem = () => { throw new Error("Full"); }; 0');
      const charge = await buyIntoSilence(customer);
      await keepsWaiting(page);
      await charge();
    },
    bought: 1,
    sees: everything,
  },
});
