import type { Page } from 'playwright-core';
import type { Agency } from '../server/agency';
import { listOf, openAccount, type Account } from '../server/accounts';
import type { Fault } from '../server/faults';
import { paymentsOf } from '../server/payments';
import type { Quote } from '../server/quotes';
import { dayjs } from '../src/domain/dates';
import { journey, type Customer } from './support/journey';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

const token = 'journey';
const saved = {
  internationalization: { languages: { activeLanguage: 'en-CA' } },
  userAppInfo: { token },
  user: { address: '10 Main Street', city: 'Toronto', province: 'ON', country: 'CA' },
  settings: { countryResidence: 'CA', showModalEnablePush: false },
};

const call = async <Reply>(
  agency: Agency,
  url: string,
  payload: object,
  method: 'POST' | 'PUT' = 'POST',
) => {
  const reply = await agency.inject({
    method,
    url: `/api${url}`,
    headers: { authorization: `JWT ${token}` },
    payload,
  });
  expect(reply.statusCode).toBe(200);
  return reply.json<Reply>();
};

const day = (fromToday: number) => dayjs().add(fromToday, 'day').format('YYYY-MM-DD');

/** A signed-in customer with cover for a visitor in the cart, and a card if they have one. */
const withCart = (products = ['lloyds-vtc'], card?: string) => {
  const prepared = { cart: 0, spouse: 0, account: undefined as unknown as Account };
  const plans = {
    'lloyds-vtc': { plan_code: 'VTC_1', coverage: 50000 },
    'lloyds-super-visa': { plan_code: 'SUPER_VISA_1', coverage: 100000 },
  } as Record<string, object>;
  const prepare = async (agency: Agency) => {
    prepared.account = openAccount(agency.accounts, 'marie@velko.example', 'a long password', {
      first_name: 'Marie',
      last_name: 'Roy',
      birthday: '1985-04-12',
      address: '10 Main Street',
      city: 'Toronto',
      province: 'ON',
      postal: 'M5V 1A1',
      country: 'CA',
    });
    prepared.account.tokens.add(token);
    if (card) {
      const { id } = await call<{ id: string }>(agency, '/test-cards', {
        number: card,
        exp_month: 12,
        exp_year: 2040,
        cvc: '123',
      });
      await call(agency, '/card', { token: id });
    }
    const items = [];
    for (const product of products) {
      const { id } = await call<{ id: number }>(agency, `/policies/travel/${product}/quote`, {
        effective_date: day(5),
        expiry_date: day(24),
        insured_persons: [{ traveller_id: 0, plans: [plans[product]] }],
      });
      items.push({ policy_id: id });
    }
    prepared.cart = (await call<{ id: number }>(agency, '/user/shopping-cart', { items })).id;
  };
  return { prepared, prepare };
};

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** Everything in the window over home. */
const checkoutOf = (page: Page) => page.getByRole('dialog', { name: 'Velko' });
const buyNow = (page: Page) => button(page, 'Buy Now').click();

const openCart = (page: Page, cart: number) =>
  page.goto(new URL(`/shopping-cart/${cart}`, page.url()).href);

const chooseSavedCard = async (page: Page) => {
  await buyNow(page);
  await button(page, 'Accept and Continue').click();
  await button(page, /Ending in/).click();
};
const payWithSavedCard = async (page: Page) => {
  await chooseSavedCard(page);
  await buyNow(page);
};

/** Taken once everything has come to rest. */
const picturesOf = (page: Page, photograph: Customer['photograph']) => async (name: string) => {
  await page.waitForTimeout(700);
  await photograph(`checkout ${name}`);
};

const newCard = withCart();
journey(
  'A customer buys with a new card',
  async ({ page, step, photograph }) => {
    const { account, cart } = newCard.prepared;
    const look = picturesOf(page, photograph);
    await step('opens the link to the cart', async () => {
      await openCart(page, cart);
      await button(page, 'Coverage Details').click();
      await page.getByText('Marie Roy').waitFor();
      await look('summary');
    });
    await step('looks at the price', async () => {
      // The drawer can be pulled up and pressed down.
      await button(page, /due now/i).hover();
      await page.mouse.down();
      await page.mouse.move(200, 500, { steps: 40 });
      await page.mouse.up();
      await page.getByText('Due today').waitFor();
      await look('prices');
      await button(page, /due now/i).click();
      await page.getByText('Due today').waitFor({ state: 'detached' });
    });
    await step('reads the terms', async () => {
      await buyNow(page);
      await button(page, 'General').click();
      await look('terms');
    });
    await step('accepts them', async () => {
      await button(page, 'Accept and Continue').click();
      await button(page, 'Add a new card').waitFor();
      await look('payment');
    });
    await step('enters a card', async () => {
      await button(page, 'Add a new card').click();
      await page.getByLabel('Card number').fill('4242 4242 4242 4242');
      await page.getByLabel('MM/YY').fill('12/40');
      expect(await button(page, 'Add Card').isDisabled()).toBe(true);
      await page.getByLabel('Security code (CVC)').fill('123');
      await look('card');
      await button(page, 'Add Card').click();
      await button(page, /Ending in \*4242/).waitFor();
      await look('ready');
    });
    expect(paymentsOf(account)).toEqual([]);
    await step('buys', async () => {
      await buyNow(page);
      await page.getByRole('heading', { name: 'My Policies' }).waitFor();
      await look('finished');
    });
    expect(paymentsOf(account)).toMatchObject([{ card: { last4: '4242' } }]);
  },
  { saved, prepare: newCard.prepare },
);

const couple = withCart();
journey(
  'A couple adds accident cover, and each answers for themselves, in French',
  async ({ page, step, photograph }) => {
    const { account, cart } = couple.prepared;
    const look = picturesOf(page, photograph);
    const pressBuyNow = () => button(page, 'Souscrire').click();
    const confirm = button(page, 'Confirmer');
    await step('opens the link to the cart', async () => {
      await openCart(page, cart);
      await button(page, 'Détails de la couverture').first().waitFor();
      await look('summary fr');
    });
    await step('answers for the first person', async () => {
      await pressBuyNow();
      await page.getByRole('radio', { name: 'Non' }).click();
      expect(await confirm.isDisabled()).toBe(true);
      await page.getByRole('radio', { name: 'Oui' }).click();
      await look('question fr');
      await confirm.click();
    });
    await step('is asked anew for the second', async () => {
      await page.getByRole('radio', { name: 'Oui', checked: false }).waitFor();
      expect(await confirm.isDisabled()).toBe(true);
      await page.getByRole('radio', { name: 'Oui' }).click();
      await confirm.click();
      await page.getByRole('heading', { name: 'Modalités' }).waitFor();
    });
    expect(listOf(account, 'answers')).toMatchObject([
      { traveller_id: 0, answers: ['q1a1'], language: 'fr' },
      { traveller_id: couple.prepared.spouse, answers: ['q1a1'], language: 'fr' },
    ]);
  },
  {
    saved: { ...saved, internationalization: { languages: { activeLanguage: 'fr-CA' } } },
    prepare: async (agency) => {
      await couple.prepare(agency);
      const spouse = { first_name: 'Luc', last_name: 'Roy', birthday: '1986-01-02' };
      const { id } = await call<{ id: number }>(agency, '/travellers', spouse);
      couple.prepared.spouse = id;
      const cross_sells = [0, id].map((traveller_id) => ({ traveller_id, cross_sell: { id: 1 } }));
      const { cart } = couple.prepared;
      await call(agency, `/user/shopping-cart/cross-sells/${cart}`, { cross_sells }, 'PUT');
    },
  },
);

const good = '4242424242424242';
const refused = '4000000000000002';

type Trouble = {
  products?: string[];
  card?: string;
  fault?: Omit<Fault, 'path'>;
  /** What else happens, up to the moment when the customer looks. */
  way?: (page: Page, agency: Agency, account: Account) => Promise<unknown>;
  /** Of the policies in the cart. */
  bought: number;
  sees: string;
};

const everything = 'My Policies';
const purchases = '**/api/purchase/**';

/** The purchase goes through, but the cart can't be read afterwards. */
const buyUnseen = async (page: Page, agency: Agency) => {
  await page.route(purchases, async (route) => {
    agency.faults.push({ path: '/user/shopping-cart/quote-summary/*', kind: 'fail' });
    await route.continue();
  });
  await payWithSavedCard(page);
  await page.getByText('The agency is closed for a moment.').waitFor();
};

const summaries = '**/quote-summary/**';

const checkAgain = async (page: Page) => {
  await page.getByRole('heading', { name: 'We can’t confirm your purchase yet' }).waitFor();
  expect(await page.getByText('due now').count()).toBe(0);
  // A second press right after the first would count as the same.
  await page.waitForTimeout(2000);
  await button(page, 'Check Again').click();
};

/**
 * Buys, and the connection breaks while the server is still working; a second purchase would get through. The result lets
 * the server finish the first.
 */
const buyIntoSilence = async (page: Page, onSent?: () => void) => {
  await page.clock.install();
  await chooseSavedCard(page);
  let sent = 0;
  await page.route(purchases, (route) => {
    onSent?.();
    return sent++ ? route.continue() : route.abort('connectionreset');
  });
  const broken = page.waitForEvent('requestfailed');
  await buyNow(page);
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
    way: async (page) => {
      await page.route(purchases, async (route) => {
        void route.fetch().catch(() => undefined);
        await route.abort('connectionreset');
      });
      await payWithSavedCard(page);
    },
    bought: 1,
    sees: everything,
  },
  'the line breaks and the server needs 28 seconds': {
    way: async (page) => {
      const charge = await buyIntoSilence(page);
      await keepsWaiting(page, 28_000);
      await charge();
    },
    bought: 1,
    sees: everything,
  },
  'a gateway can’t find the cart while the server charges': {
    way: async (page) => {
      let notFound = 0;
      await page.route(summaries, (route) =>
        notFound-- > 0 ? route.fulfill({ status: 404, body: '<html>' }) : route.continue(),
      );
      const charge = await buyIntoSilence(page, () => (notFound = 1));
      await checkAgain(page);
      await keepsWaiting(page, 0);
      await charge();
    },
    bought: 1,
    sees: everything,
  },
  'the line breaks while storage is full': {
    way: async (page) => {
      await page.evaluate('Storage.prototype.setItem = () => { throw new Error("Full"); }; 0');
      const charge = await buyIntoSilence(page);
      await keepsWaiting(page, 0);
      await charge();
    },
    bought: 1,
    sees: everything,
  },
  'the app ends before the answer': {
    fault: { kind: 'slow', delay: 4000 },
    way: async (page) => {
      const sent = page.waitForRequest(purchases);
      await payWithSavedCard(page);
      await sent;
      await page.goto(new URL('/', page.url()).href);
    },
    bought: 1,
    sees: everything,
  },
  'another window buys too': {
    fault: { kind: 'slow' },
    way: async (page) => {
      const other = await page.context().newPage();
      await other.goto(page.url());
      await chooseSavedCard(other);
      await chooseSavedCard(page);
      await buyNow(other);
      await buyNow(page);
    },
    bought: 1,
    sees: everything,
  },
  'another window has bought': {
    way: async (page) => {
      await chooseSavedCard(page);
      const other = await page.context().newPage();
      await other.goto(page.url());
      await payWithSavedCard(other);
      await other.getByRole('heading', { name: everything }).waitFor();
      await buyNow(page);
    },
    bought: 1,
    sees: everything,
  },
  'an agent changes the price meanwhile': {
    way: async (page, _, account) => {
      await chooseSavedCard(page);
      for (const quote of listOf<Quote>(account, 'quotes')) quote.premium += 10;
      await buyNow(page);
    },
    bought: 0,
    sees: 'Your quote has changed.',
  },
  'the purchase never arrives': {
    way: async (page) => {
      await page.route(purchases, (route) => route.abort('connectionreset'));
      await page.clock.install();
      const broken = page.waitForEvent('requestfailed');
      await payWithSavedCard(page);
      await broken;
      await page.waitForResponse('**/quote-summary/**');
      // Until then it could still be charged.
      await page.clock.fastForward(50_000);
    },
    bought: 0,
    sees: 'Payment Failure',
  },
  'the cart can’t be read after the purchase': {
    way: async (page, agency) => {
      await buyUnseen(page, agency);
      await checkAgain(page);
    },
    bought: 1,
    sees: everything,
  },
  'leaves for another product before the cart could be read': {
    way: async (page, agency) => {
      await buyUnseen(page, agency);
      await button(page, 'Close').first().click();
      await button(page, 'Yes').click();
      await checkoutOf(page).waitFor({ state: 'detached' });
      await page.getByRole('button', { name: 'Life Insurance', exact: true }).click();
    },
    bought: 1,
    sees: everything,
  },
  'the server fails before it charges': {
    fault: { kind: 'fail' },
    bought: 0,
    sees: 'The agency is closed for a moment.',
  },
  'the card is refused': { card: refused, bought: 0, sees: 'Your card was declined.' },
  'one policy of two is refused': {
    products: ['lloyds-vtc', 'lloyds-super-visa'],
    fault: { kind: 'refusePayment', provider: 'LLOYDS_SUPER_VISA' },
    bought: 1,
    sees: 'Purchased',
  },
  'one policy of two is refused and then paid': {
    products: ['lloyds-vtc', 'lloyds-super-visa'],
    fault: { kind: 'refusePayment', provider: 'LLOYDS_SUPER_VISA' },
    way: async (page) => {
      await payWithSavedCard(page);
      await page.getByText('Purchased').waitFor();
      await payWithSavedCard(page);
    },
    bought: 2,
    sees: everything,
  },
};

for (const [name, trouble] of Object.entries(troubles)) {
  const { products, card = good, fault, way = payWithSavedCard } = trouble;
  const { prepared, prepare } = withCart(products, card);
  journey(
    `A customer buys and ${name}`,
    async ({ page, agency, step, photograph }) => {
      const { account, cart } = prepared;
      await step('opens the link to the cart', async () => {
        await openCart(page, cart);
        await page.getByText('due now').waitFor();
      });
      if (fault) agency.faults.push({ ...fault, path: `/purchase/shopping-cart/${cart}` });
      await step('pays with a saved card', async () => {
        await way(page, agency, account);
        await checkoutOf(page).getByText(trouble.sees).first().waitFor({ timeout: 15_000 });
        await page.getByRole('progressbar').waitFor({ state: 'detached' });
        await photograph(`checkout ${name}`);
      });
      const policies = page.getByRole('article').filter({ hasText: /Active|Purchased/ });
      const seen = (await policies.allTextContents()).map((text) => /#(\d+)/.exec(text)?.[1]);
      expect(seen).toHaveLength(trouble.bought);
      expect(paymentsOf(account).map(({ policy_id }) => String(policy_id))).toEqual(seen);
    },
    { saved, prepare },
  );
}
