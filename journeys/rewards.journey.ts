import type { Page } from 'playwright-core';
import { openAccount } from '../server/accounts';
import { journey } from './support/journey';

const token = 'journey';
const home = { address: '10 Main Street', city: 'Toronto', province: 'ON', country: 'CA' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const enter = async (page: Page, code: string) => {
  await page.getByRole('textbox', { name: 'Enter code' }).fill(code);
  await button(page, 'Redeem').click();
};

/** Where the share sheet and the clipboard of this browser would put it. */
const watchSharing = (page: Page) =>
  page.evaluate(() => {
    const sent: unknown[] = [];
    const send = (what: unknown) => Promise.resolve(void sent.push(what));
    Object.assign(window, { sent });
    Object.assign(navigator, { share: send });
    Object.assign(navigator.clipboard, { writeText: send });
  });
const sentBy = (page: Page) => page.evaluate(() => (window as unknown as { sent: unknown[] }).sent);

journey(
  'A customer redeems a gift card and invites friends',
  async ({ page, agency, step, photograph }) => {
    const balance = (amount: string) => page.getByText(amount, { exact: true }).waitFor();
    const link = `https://www.velko.example/invite/${agency.accounts.get('marie@velko.example')?.user.id}`;

    await step('opens the rewards before the link is there', async () => {
      agency.faults.push({ path: '/referral-link', kind: 'slow', delay: 1500 });
      await button(page, 'Velko Rewards').click();
      await balance('5.');
      expect(await button(page, 'Copy Link').isEnabled()).toBe(false);
    });
    await step('types a code that isn’t one', async () => {
      await enter(page, 'nonsense');
      await button(page, 'Try Again').click();
      await balance('5.');
    });
    await step('gets a reply that names no amount', async () => {
      await page.route('**/coupon?*', (route) => route.fulfill({ json: {} }), { times: 1 });
      await enter(page, 'WELCOME10');
      await button(page, 'Try Again').click();
    });
    await step('never gets the reply, but the credit', async () => {
      agency.faults.push({ path: '/coupon', kind: 'lose' });
      await enter(page, 'WELCOME10');
      await page.getByRole('alert').filter({ hasText: 'Network request failed' }).waitFor();
      await balance('15.');
    });
    await step('redeems a second card', async () => {
      await enter(page, 'friend25');
      await balance('40.');
      await photograph('rewards');
    });
    await step('copies the link and invites friends', async () => {
      await watchSharing(page);
      await button(page, 'Copy Link').click();
      await page.getByText('Link copied to clipboard!').waitFor();
      await button(page, 'Invite Friends').click();
      const [copied, message] = await sentBy(page);
      expect(copied).toBe(link);
      expect(message).toMatchObject({ text: expect.stringContaining(link) });
    });
    await step('reads the terms', async () => {
      await button(page, 'Terms & Conditions').click();
      await page.getByRole('heading', { name: 'Referral Program Terms and Conditions' }).waitFor();
    });
    expect(agency.accounts.get('marie@velko.example')?.user.credit_balance).toBe(40);
  },
  {
    saved: {
      internationalization: { languages: { activeLanguage: 'en-CA' } },
      userAppInfo: { token },
      user: home,
      settings: { countryResidence: 'CA', showModalEnablePush: false },
    },
    prepare: ({ accounts }) => {
      const account = openAccount(accounts, 'marie@velko.example', 'a long password', {
        ...home,
        first_name: 'Marie',
        birthday: '1985-04-12',
        credit_balance: 5,
      });
      account.tokens.add(token);
    },
  },
);
