import type { Browser } from 'playwright-core';
import { countModulesRun } from './modules';
import { visit, waitFor, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { prepareCustomer, savedStateOf } from '../../journeys/support/customer';
import { amountRow, groupProducts } from '../../journeys/support/groupLife';

const canadian: Customer = {
  remembers: { primary: JSON.stringify(savedStateOf('en-CA', {})) },
  prepare: (agency) => prepareCustomer(agency, 'en-CA', {}),
};

/** Accident cover: the time from the prices to their screen, and from ticking an amount to the new total. */
export const timeAccidentCover = (browser: Browser, slower: number) =>
  visit(browser, canadian, { slower }, async ({ page, open }) => {
    const { say, openProduct, tick, goOn } = actionsOn(page, 'en-CA');
    const timeTo = async (shows: string, does: () => Promise<unknown>) =>
      (await Promise.all([waitFor(page, shows), does()]))[0];

    await open();
    await openProduct(...groupProducts.accident);
    await tick('Marie');
    const screen = await timeTo(say('p:coverage_amount'), goOn);
    // Only the price bar has a space after the dollar sign.
    const amount = await timeTo('$ 7.', () => tick(amountRow(100_000)));
    return { screen, amount };
  });

/** One export from each part of Canadian life insurance: the stack, its rules, its state and its requests. */
const lifeExports = [
  'LifeCAStack',
  'candidatesOf',
  'groupLifeAmounts',
  'chooseLifeAmount',
  'quoteGroupCover',
];

/** How many of those modules have run by the time home shows the life products. */
export const lifeModulesAtStart = (browser: Browser) =>
  visit(browser, canadian, {}, ({ page, open }) =>
    countModulesRun(page, lifeExports, async () => {
      await open();
      await actionsOn(page, 'en-CA').openTab('toptab:p:life');
    }),
  );
