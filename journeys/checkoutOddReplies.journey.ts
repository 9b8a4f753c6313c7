import type { Page } from 'playwright-core';
import { listOf } from '../server/accounts';
import { paymentsOf } from '../server/payments';
import { askForSignature } from './support/checkout';
import { covers } from './support/customer';
import { journey } from './support/journey';

type Summary = { policies: { policy_id: number }[] };

/** Changes every reply to these requests. */
const rewrite = <Reply>(page: Page, url: string, change: (reply: Reply) => unknown) =>
  page.route(url, async (route) =>
    route.fulfill({ json: change(await (await route.fetch()).json()) }),
  );

/** Sets the fields with these names to null, and starts every other list with a null. */
const withNulls =
  (...names: string[]) =>
  (reply: object): unknown =>
    JSON.parse(JSON.stringify(reply), (name, value) => {
      if (names.includes(name)) return null;
      return Array.isArray(value) ? [null, ...value] : value;
    });

const summaries = '**/quote-summary/**';
const questionnaires = '**/provider/questionnaire/**';
const customer = { cart: [covers.visitor] };

journey(
  'A customer pays although the agency’s lists are null or hold a null',
  async ({ page, step, openCart, pay, press, read, find }) => {
    await rewrite(page, '**/api/card?*', withNulls());
    const nulls = withNulls('insured_names', 'product_groups', 'custom_fields');
    await rewrite(page, summaries, (summary: Summary) =>
      nulls({
        ...summary,
        policies: summary.policies.map((policy) => ({
          ...policy,
          total: null,
          auto_renew: { status: null },
        })),
      }),
    );
    await step('sees the policy and its price', async () => {
      await openCart();
      await press('Coverage Details');
      await read('Marie Roy');
      await press(/due now/i);
      await read('Due today');
      await press(/due now/i);
      expect(await find('switch').count()).toBe(0);
    });
    await step('pays', pay);
  },
  { customer },
);

const signatures: Record<string, (page: Page) => Promise<unknown>> = {
  'has no answers': (page) => rewrite(page, questionnaires, withNulls('answers')),
  'has no document': (page) => rewrite(page, questionnaires, withNulls('attachments')),
  'has a document that can’t be loaded': (page) =>
    page.route('**/occidental-life/application/**', (route) => route.abort()),
};

for (const [name, spoil] of Object.entries(signatures)) {
  journey(
    `A customer isn’t kept waiting by a signature question that ${name}`,
    async ({ page, step, openCart, press, button, isReady, seeAlert }) => {
      await askForSignature(page);
      await spoil(page);
      await step('opens the question', async () => {
        await openCart();
        await press('button:buy_now');
        await button('button:confirm').waitFor();
        await isReady();
        if (name === 'has no answers') await seeAlert('error:p:questions_missing');
      });
    },
    { customer },
  );
}

journey(
  'A customer whose credits pay for everything confirms a questionnaire without questions, and buys',
  async ({ page, account, step, photograph, openLink, see, press, button, chooseCard }) => {
    await askForSignature(page);
    await rewrite(
      page,
      questionnaires,
      ({ questions: _, ...notice }: { questions: unknown }) => notice,
    );
    await rewrite(page, summaries, (summary: { pricing_details?: object }) => ({
      ...summary,
      pricing_details: summary.pricing_details && { ...summary.pricing_details, total: null },
    }));
    await step('opens the cart, which has nothing due', async () => {
      await openLink(`/shopping-cart/${listOf(account, 'carts')[0]?.id}`);
      await button('Coverage Details').waitFor();
      expect(await button(/due now/i).count()).toBe(0);
      await photograph('checkout nothing due');
    });
    await step('buys', async () => {
      await chooseCard();
      await press('button:buy_now');
      await see('policy:link:my_policies');
    });
    expect(paymentsOf(account)).toMatchObject([{ amount: 0 }]);
  },
  { customer: { ...customer, user: { credit_balance: 5000 } } },
);
