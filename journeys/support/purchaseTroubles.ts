import type { Page } from 'playwright-core';
import type { Fault } from '../../server/faults';
import { paymentsOf } from '../../server/payments';
import { covers, type Cover } from './customer';
import { journey, type Customer } from './journey';

/** Everything in the window over home. */
export const checkoutOf = (page: Page) => page.getByRole('dialog', { name: 'Velko' });

export const payWithSavedCard = async ({
  chooseCard,
  press,
}: Pick<Customer, 'chooseCard' | 'press'>) => {
  await chooseCard();
  await press('Buy Now');
};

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

export const everything = 'My Policies';
export const unconfirmed = 'We can’t confirm your purchase yet';
export const purchases = '**/api/purchase/**';

export const checkAgain = async ({ page, press, see }: Customer) => {
  await see(unconfirmed);
  expect(await page.getByText('due now').count()).toBe(0);
  await press('Check Again');
};

/** One journey for each row: whatever happens to a purchase, the customer sees what was charged, and nothing is charged twice. */
export const buyDespite = (troubles: Record<string, Trouble>) => {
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
};
