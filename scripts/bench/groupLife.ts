import type { Browser } from 'playwright-core';
import { customerOf, timeTo, visit } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { amountRow } from '../../journeys/support/groupLife';

/** Accident cover: the time from the prices to their screen, and from ticking an amount to the new total. */
export const timeAccidentCover = (browser: Browser, slower: number) =>
  visit(browser, customerOf('en-CA'), { slower }, async ({ page, open }) => {
    const { say, openProduct, tick, goOn } = actionsOn(page, 'en-CA');

    await open();
    await openProduct('accident');
    await tick('Marie');
    const screen = await timeTo(page, say('p:coverage_amount'), goOn);
    // Only the price bar has a space after the dollar sign.
    const amount = await timeTo(page, '$ 7.', () => tick(amountRow(100_000)));
    return { screen, amount };
  });
