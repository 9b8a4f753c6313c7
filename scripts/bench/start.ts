import { gzipSync } from 'node:zlib';
import type { Browser, Page, Response } from 'playwright-core';
import { timeTo, visit, type Customer } from './visit';
import { textsIn } from '../../journeys/support/texts';

/**
 * Opens the app, and gives the time until something can be pressed. It only listens until then: polling would make the
 * page compile Playwright's own script in the middle of the start.
 */
const openUntilUsable = async (page: Page, open: () => Promise<unknown>) => {
  await Promise.all([
    page.waitForEvent('console', (line) => line.text().startsWith('usable')),
    open(),
  ]);
  return page.evaluate(() => notes.usable);
};

/** Lets the app save what it has learnt, which it does after a pause. */
const settle = (page: Page) => page.waitForTimeout(1500);

/** What a browser loads for the first screen, compressed. */
export const weigh = (browser: Browser) =>
  visit(browser, {}, {}, async ({ page, open }) => {
    const files: Response[] = [];
    page.on('response', (response) => {
      if (!response.url().includes('/api/')) files.push(response);
    });
    await open();
    await page.waitForLoadState('networkidle');
    const sizes = await Promise.all(files.map(async (file) => gzipSync(await file.body()).length));
    return sizes.reduce((sum, size) => sum + size, 0);
  });

/** The customer after a first visit: the phone now remembers what the agency sent. */
export const returning = (browser: Browser, customer: Customer) =>
  visit(browser, customer, {}, async ({ page, open }): Promise<Customer> => {
    await openUntilUsable(page, open);
    await settle(page);
    return { ...customer, remembers: await page.evaluate(() => ({ ...localStorage })) };
  });

/** What it costs to read everything back at the start, and to save after one field has changed. */
export const timeStorage = (browser: Browser, customer: Customer) =>
  visit(browser, customer, {}, async ({ page, open }) => {
    await openUntilUsable(page, open);
    await settle(page);
    const { reading, saves } = await page.evaluate(() => notes);
    const { say } = textsIn('en-CA');
    await page.getByRole('tab', { name: say('toptab:p:travel') }).click();
    // Home keeps which product was opened.
    await page.getByRole('button', { name: say('vtc:title') }).click();
    const saving = await page.waitForFunction((count) => notes.saves[count]?.took, saves.length);
    return { reading, saving: (await saving.jsonValue()) ?? NaN };
  });

/** How long the page takes to change its language, and how often a second the app saves while a switch is flipped. */
export const switchLanguages = (browser: Browser, customer: Customer, slower: number) =>
  visit(browser, customer, { slower }, async ({ page, open }) => {
    await open();
    const [english, french] = [textsIn('en-CA'), textsIn('fr-CA')];
    const openProfile = ({ say }: typeof english) =>
      page.getByRole('tab', { name: say('bottomtab:p:profile') }).click();
    const times: number[] = [];
    const change = async (
      from: typeof english,
      to: typeof english,
      name: 'p:english' | 'p:french',
    ) => {
      await openProfile(from);
      await page.getByRole('radio', { name: from.say(name) }).click();
      const yes = page.getByRole('button', { name: from.say('yes'), exact: true });
      times.push(await timeTo(page, to.say('bottomtab:p:home'), () => yes.click()));
    };
    for (let round = 0; round < 3; round++) {
      await change(english, french, 'p:french');
      await change(french, english, 'p:english');
    }
    await openProfile(english);
    await page.evaluate(() => (notes.saves = []));
    for (let round = 0; round < 40; round++) await page.getByRole('switch').click();
    const saves = await page.evaluate(() => notes.saves.map(({ at }) => at));
    const seconds = ((saves.at(-1) ?? 0) - (saves[0] ?? 0)) / 1000;
    return { times, savesPerSecond: (saves.length - 1) / seconds };
  });
