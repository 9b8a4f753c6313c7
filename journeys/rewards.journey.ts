import type { Page } from 'playwright-core';
import { journey } from './support/journey';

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
  async (customer) => {
    const { page, account, step, photograph, fault, button } = customer;
    const { press, type, see, read, seeAlert } = customer;
    const enter = async (code: string) => {
      await type('Enter code', code);
      await press('Redeem');
    };
    const balance = (amount: string) => page.getByText(amount, { exact: true }).waitFor();
    const link = `https://www.velko.example/invite/${account.user.id}`;

    await step('opens the rewards before the link is there', async () => {
      fault('/referral-link', 'slow', { delay: 1500 });
      await press('Velko Rewards');
      await balance('5.');
      expect(await button('Copy Link').isEnabled()).toBe(false);
    });
    await step('types a code that isn’t one', async () => {
      await enter('nonsense');
      await press('Try Again');
      await balance('5.');
    });
    await step('never gets the reply, but the credit', async () => {
      fault('/coupon', 'lose');
      await enter('WELCOME10');
      await seeAlert('Network request failed');
      await balance('15.');
    });
    await step('redeems two more, and the answer to the first comes last', async () => {
      fault('/coupon', 'slow', { delay: 3000 });
      await enter('friend25 ');
      await press('Close');
      await press('Velko Rewards');
      await enter('spring20');
      await balance('60.');
      await photograph('rewards');
    });
    await step('redeems a fourth, and the reply names no amount', async () => {
      fault('/coupon', 'odd', { reply: () => ({}) });
      await enter('thanks5');
      await balance('65.');
    });
    await step('redeems a fifth, which the account doesn’t know of yet', async () => {
      const before = (users: object[]) => users.map((user) => ({ ...user, credit_balance: 65 }));
      fault('/user', 'odd', { reply: before });
      await enter('hello15');
      await balance('80.');
      await page.waitForTimeout(500);
      await balance('80.');
    });
    await step('copies the link and invites friends', async () => {
      await watchSharing(page);
      await press('Copy Link');
      await read('Link copied to clipboard!');
      await press('Invite Friends');
      const [copied, message] = await sentBy(page);
      expect(copied).toBe(link);
      expect(message).toMatchObject({ text: expect.stringContaining(link) });
    });
    await step('copies the link although it didn’t load at first', async () => {
      await press('Close');
      fault('/referral-link');
      await press('Velko Rewards');
      await seeAlert('The agency is closed for a moment.');
      await press('Copy Link');
      await read('Link copied to clipboard!');
      expect((await sentBy(page))[2]).toBe(link);
    });
    await step('is told that there is no link', async () => {
      await customer.tap(button('Close').first());
      for (let attempt = 0; attempt < 2; attempt++) fault('/referral-link', 'odd', { reply: {} });
      await press('Velko Rewards');
      await seeAlert('error:modal:p:title');
      await press('Copy Link');
      await seeAlert('error:modal:p:title');
    });
    await step('reads the terms', async () => {
      await press('Terms & Conditions');
      await see('Referral Program Terms and Conditions');
    });
    expect(account.user.credit_balance).toBe(80);
  },
  { customer: { user: { credit_balance: 5 } } },
);
