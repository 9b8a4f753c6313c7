import type { Page } from 'playwright-core';
import { listOf, people, type Account } from '../server/accounts';
import type { Agency } from '../server/agency';
import { paymentsOf } from '../server/payments';
import { askForSignature } from './support/checkout';
import { covers, requestAs } from './support/customer';
import { journey, type Customer } from './support/journey';

/** Taken once everything has come to rest. */
const picturesOf = (page: Page, photograph: Customer['photograph']) => async (name: string) => {
  await page.waitForTimeout(700);
  await photograph(`checkout ${name}`);
};

journey(
  'A customer buys with a new card',
  async ({ page, account, step, photograph, openCart, button, press, see, read }) => {
    const look = picturesOf(page, photograph);
    await step('opens the link to the cart', async () => {
      await openCart();
      await press('Coverage Details');
      await read('Marie Roy');
      await look('summary');
    });
    await step('looks at the price', async () => {
      // The drawer can be pulled up and pressed down.
      await button(/due now/i).hover();
      const { x, y, width } = (await button(/due now/i).boundingBox())!;
      await page.mouse.down();
      await page.mouse.move(x + width / 2, y - 150, { steps: 40 });
      await page.mouse.up();
      await read('Due today');
      await look('prices');
      // It covers the page, but not the main button.
      await button('Buy Now').waitFor();
      expect(await button('button:close').count()).toBe(0);
      await press(/due now/i);
      await page.getByText('Due today').waitFor({ state: 'detached' });
      await button('button:close').waitFor();
    });
    await step('reads the terms', async () => {
      await press('Buy Now');
      await press('General');
      await look('terms');
    });
    await step('accepts them', async () => {
      await press('Accept and Continue');
      await button('Add a new card').waitFor();
      await look('payment');
    });
    await step('enters a card', async () => {
      await press('Add a new card');
      await press('button:go_back');
      await press('Add a new card');
      await page.getByLabel('Card number').fill('4242 4242 4242 4242');
      await page.getByLabel('MM/YY').fill('12/40');
      expect(await button('Add Card').isDisabled()).toBe(true);
      await page.getByLabel('Security code (CVC)').fill('123');
      await look('card');
      await press('Add Card');
      await button(/Ending in \*4242/).waitFor();
      await look('ready');
    });
    expect(paymentsOf(account)).toEqual([]);
    await step('buys', async () => {
      await press('Buy Now');
      await see('My Policies');
      await look('finished');
    });
    expect(paymentsOf(account)).toMatchObject([{ card: { last4: '4242' } }]);
  },
  { customer: { cart: [covers.visitor], cards: [] } },
);

/** For the holder and everybody in the family. */
const addAccidentCover = (agency: Agency, account: Account) => {
  const cross_sells = people(account).map(({ id }) => ({
    traveller_id: id,
    cross_sell: { id: 1 },
  }));
  const path = `/user/shopping-cart/cross-sells/${listOf(account, 'carts').at(-1)?.id}`;
  return requestAs(agency, account)('PUT', path, { cross_sells });
};

journey(
  'A couple adds accident cover, and each answers for themselves, in French',
  async ({ page, account, step, photograph, openCart, button, press, tick, see, seeAlert }) => {
    const look = picturesOf(page, photograph);
    const confirm = button('Confirmer');
    await step('opens the link to the cart', async () => {
      await openCart();
      await button('Détails de la couverture').first().waitFor();
      await look('summary fr');
    });
    await step('answers for the first person', async () => {
      await press('button:buy_now');
      await tick('Non');
      await seeAlert('error:p:ruled_out');
      expect(await confirm.isDisabled()).toBe(true);
      await tick('Oui');
      await look('question fr');
      await confirm.click();
    });
    await step('is asked anew for the second', async () => {
      await page.getByRole('radio', { name: 'Oui', checked: false }).waitFor();
      expect(await confirm.isDisabled()).toBe(true);
      await tick('Oui');
      await confirm.click();
      await see('Modalités');
    });
    expect(listOf(account, 'answers')).toMatchObject([
      { traveller_id: 0, answers: ['q1a1'], language: 'fr' },
      { traveller_id: people(account)[1]?.id, answers: ['q1a1'], language: 'fr' },
    ]);
  },
  {
    locale: 'fr-CA',
    customer: { cart: [covers.visitor], family: [{ first_name: 'Luc', age: 40 }] },
    prepare: addAccidentCover,
  },
);

journey(
  'A customer who has a policy pays for three more at once, each with its own charge',
  async ({ account, step, openCart, pay }) => {
    await step('opens the link to the cart', openCart);
    await step('answers for both people and pays', pay);
    expect(paymentsOf(account)).toHaveLength(4);
  },
  {
    insets: 'android',
    customer: {
      policies: [covers.superVisa],
      cart: [covers.visitor],
      family: [{ first_name: 'Luc', age: 40 }],
    },
    prepare: addAccidentCover,
  },
);

journey(
  'A customer on a small phone taps twice, and neither signs nor buys by that',
  async ({ page, account, step, openCart, press, tap, find, button, tick }) => {
    await askForSignature(page);
    await step('ticks the box, then reads what it means and taps twice', async () => {
      await openCart();
      await press('button:buy_now');
      await tick('I, Marie Roy, agree and sign');
      await tap(find('button', 'My answers are true and complete.'));
      await button('button:got_it').dblclick();
      await button('button:confirm').click({ trial: true });
      expect(listOf(account, 'answers')).toEqual([]);
    });
    await step('chooses the card that lies over the button that buys', async () => {
      const buy = (await page.getByRole('button', { name: 'Buy Now' }).boundingBox())!;
      await press('button:confirm');
      await press('life:purchase_term:modal:button:accept_continue');
      await button(/\*4242/).click({ trial: true });
      const card = (await button(/\*0008/).boundingBox())!;
      const y = Math.max(card.y, buy.y) + 5;
      expect(y).toBeLessThan(card.y + card.height);
      await page.mouse.dblclick(buy.x + buy.width / 2, y);
      await button('button:buy_now').click({ trial: true });
    });
    expect(paymentsOf(account)).toEqual([]);
  },
  {
    window: 'small',
    insets: 'android',
    customer: {
      cart: [covers.visitor],
      cards: ['4242', '0003', '0004', '0005', '0006', '0007', '0008'],
    },
  },
);
