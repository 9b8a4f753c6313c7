import type { Page } from 'playwright-core';
import { listOf, people, type Account } from '../server/accounts';
import type { Agency } from '../server/agency';
import type { Fault } from '../server/faults';
import { paymentsOf } from '../server/payments';
import { quotesOf } from '../server/quotes';
import { actionsOn } from './support/actions';
import { checkoutOn } from './support/checkout';
import { covers, requestAs, type Cover } from './support/customer';
import { journey, type Customer } from './support/journey';

/** Everything in the window over home. */
const checkoutOf = (page: Page) => page.getByRole('dialog', { name: 'Velko' });

const payWithSavedCard = async ({ chooseCard, press }: Pick<Customer, 'chooseCard' | 'press'>) => {
  await chooseCard();
  await press('Buy Now');
};

/** The same cart in a second window of the same browser. */
const secondWindow = async ({ page, account }: Customer) => {
  const other = await page.context().newPage();
  await other.goto(page.url());
  const actions = actionsOn(other, 'en-CA');
  return { ...actions, ...checkoutOn(other, actions, account) };
};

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
      await page.mouse.down();
      await page.mouse.move(200, 500, { steps: 40 });
      await page.mouse.up();
      await read('Due today');
      await look('prices');
      await press(/due now/i);
      await page.getByText('Due today').waitFor({ state: 'detached' });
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
  async ({ page, account, step, photograph, openCart, button, press, tick, see }) => {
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

type Trouble = {
  cart?: Cover[];
  card?: string;
  fault?: Omit<Fault, 'path'>;
  /** What else happens, up to the moment when the customer looks. */
  way?: (customer: Customer) => Promise<unknown>;
  /** Of the policies in the cart. */
  bought: number;
  sees: string;
};

const everything = 'My Policies';
const purchases = '**/api/purchase/**';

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

const summaries = '**/quote-summary/**';

const checkAgain = async ({ page, press, see }: Customer) => {
  await see('We can’t confirm your purchase yet');
  expect(await page.getByText('due now').count()).toBe(0);
  await press('Check Again');
};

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

/** Lets time pass, and the app read the unpaid cart twice: once would be enough for it to give up. */
const keepsWaiting = async (page: Page, time: number) => {
  await page.clock.fastForward(time);
  await page.waitForResponse(summaries);
  await page.waitForResponse(summaries);
};

/** Whatever happens to a purchase, the customer sees what was charged, and nothing is charged twice. */
const troubles: Record<string, Trouble> = {
  'nothing goes wrong': { bought: 1, sees: everything },
  'the reply is lost after charging': { fault: { kind: 'lose' }, bought: 1, sees: everything },
  'the answer is late': { fault: { kind: 'slow', delay: 3000 }, bought: 1, sees: everything },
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
  'the line breaks and the server needs 28 seconds': {
    way: async (customer) => {
      const { page } = customer;
      const charge = await buyIntoSilence(customer);
      await keepsWaiting(page, 28_000);
      await charge();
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
      await keepsWaiting(page, 0);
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
      await keepsWaiting(page, 0);
      await charge();
    },
    bought: 1,
    sees: everything,
  },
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
  'the purchase never arrives': {
    way: async (customer) => {
      const { page } = customer;
      await page.route(purchases, (route) => route.abort('connectionreset'));
      await page.clock.install();
      const broken = page.waitForEvent('requestfailed');
      await payWithSavedCard(customer);
      await broken;
      await page.waitForResponse('**/quote-summary/**');
      // Until then it could still be charged.
      await page.clock.fastForward(50_000);
    },
    bought: 0,
    sees: 'Payment Failure',
  },
  'the cart can’t be read after the purchase': {
    way: async (customer) => {
      await buyUnseen(customer);
      await checkAgain(customer);
    },
    bought: 1,
    sees: everything,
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
  'the server fails before it charges': {
    fault: { kind: 'fail' },
    bought: 0,
    sees: 'The agency is closed for a moment.',
  },
  'the card is refused': { card: '0002', bought: 0, sees: 'Your card was declined.' },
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
};

for (const [name, trouble] of Object.entries(troubles)) {
  const { cart = [covers.visitor], card = '4242', way = payWithSavedCard } = trouble;
  journey(
    `A customer buys and ${name}`,
    async (customer) => {
      const { page, agency, account, step, photograph, openCart, isReady } = customer;
      await step('opens the link to the cart', async () => {
        await openCart();
      });
      if (trouble.fault) agency.faults.push({ ...trouble.fault, path: '/purchase/*' });
      await step('pays with a saved card', async () => {
        await way(customer);
        await checkoutOf(page).getByText(trouble.sees).first().waitFor({ timeout: 15_000 });
        await isReady();
        await photograph(`checkout ${name}`);
      });
      const policies = page.getByRole('article').filter({ hasText: /Active|Purchased/ });
      const seen = (await policies.allTextContents()).map((text) => /#(\d+)/.exec(text)?.[1]);
      expect(seen).toHaveLength(trouble.bought);
      expect(paymentsOf(account).map(({ policy_id }) => String(policy_id))).toEqual(seen);
    },
    { customer: { cart, cards: [card] } },
  );
}

journey(
  'A customer on a small phone closes the explanation of the signature without signing',
  async ({ page, account, step, openCart, press, tap, find, button, tick }) => {
    await page.route('**/quote-summary/**', async (route) => {
      const summary = await (await route.fetch()).json();
      const signature = {
        provider_friendly_id: 'OCCIDENTAL_LIFE',
        questionnaire_friendly_id: 'signature_1',
        policy_id: summary.policies[0].policy_id,
      };
      await route.fulfill({ json: { ...summary, questionnaires: [signature] } });
    });
    await step('ticks the box, then reads what it means and taps twice', async () => {
      await openCart();
      await press('button:buy_now');
      await tick('I, Marie Roy, agree and sign');
      await tap(find('button', 'My answers are true and complete.'));
      await button('button:got_it').dblclick();
      await button('button:confirm').click({ trial: true });
    });
    expect(listOf(account, 'answers')).toEqual([]);
  },
  { window: 'small', customer: { cart: [covers.visitor] } },
);
