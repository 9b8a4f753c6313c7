import type { Browser, Page } from 'playwright-core';
import { visit, waitFor, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { inFiveDays, inTwelveDays, visitorSteps } from '../../journeys/support/visitors';

type Reach = (page: string, shows: string, does: () => Promise<unknown>) => Promise<unknown>;

/** From home to the summary and out again. `reach` takes the steps that wait for the agency. */
const goRound = async (page: Page, reach: Reach) => {
  const actions = actionsOn(page, 'en-CA');
  const { say, press, tick, see, pickDay, goOn, isClosed } = actions;
  const visitor = visitorSteps(actions);
  await reach('who travels', say('life:select_insurers:p:title'), () =>
    visitor.open('visitors_insurance:title'),
  );
  await tick('Ana');
  await visitor.goOnWith(['Ana']);
  await visitor.answer();
  await pickDay(inFiveDays);
  await see('p:coverage_end_date');
  await pickDay(inTwelveDays);
  await reach('the prices', '$100,000', goOn);
  await reach('the summary', say('quote_summary:p:title'), goOn);
  await press('button:close');
  await press('yes');
  await isClosed();
};

/** How long each step takes after the agency's reply, by the page it leads to. */
export const timeSteps = (browser: Browser, customer: Customer, slower: number) =>
  visit(browser, customer, { slower }, async ({ page, open }) => {
    await open();
    const times: Record<string, number> = {};
    await goRound(page, async (name, shows, does) => {
      [times[name]] = await Promise.all([waitFor(page, shows), does()]);
    });
    return times;
  });

const warmUp = 10;

/** By how many megabytes memory grows while a customer goes round and round. */
export const growth = (browser: Browser, customer: Customer, rounds: number) =>
  visit(browser, customer, { inHurry: true }, async ({ page, devTools, open }) => {
    const heapAfter = async (times: number) => {
      for (let round = 0; round < times; round++) {
        await goRound(page, (_name, shows, does) => Promise.all([waitFor(page, shows), does()]));
      }
      // What one collection lets go may have held more.
      for (let time = 0; time < 3; time++) await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
    };
    await open();
    const before = await heapAfter(warmUp);
    return (await heapAfter(rounds)) - before;
  });
