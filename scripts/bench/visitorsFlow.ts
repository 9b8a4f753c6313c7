import type { Browser, Page } from 'playwright-core';
import { timeTo, visit, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { inFiveDays, inTwelveDays, visitorSteps } from '../../journeys/support/visitors';

/** From home to the summary and out again. Gives the time of each step that waits for the agency. */
const goRound = async (page: Page) => {
  const actions = actionsOn(page, 'en-CA');
  const { say, press, tick, see, pickDay, goOn, isClosed } = actions;
  const visitor = visitorSteps(actions);
  const travellers = await timeTo(page, say('life:select_insurers:p:title'), () =>
    visitor.open('visitors_insurance:title'),
  );
  await tick('Ana');
  await visitor.goOnWith(['Ana']);
  await visitor.answer();
  await pickDay(inFiveDays);
  await see('p:coverage_end_date');
  await pickDay(inTwelveDays);
  const prices = await timeTo(page, '$100,000', goOn);
  const summary = await timeTo(page, say('quote_summary:p:title'), goOn);
  await press('button:close');
  await press('yes');
  await isClosed();
  return { travellers, prices, summary };
};

/** How long each step takes after the agency's reply, by the page it leads to. */
export const timeSteps = (browser: Browser, customer: Customer, slower: number) =>
  visit(browser, customer, { slower }, async ({ page, open }) => {
    await open();
    return goRound(page);
  });

const warmUp = 10;

/** By how many megabytes memory grows while a customer goes round and round. */
export const growth = (browser: Browser, customer: Customer, rounds: number) =>
  visit(browser, customer, { inHurry: true }, async ({ page, devTools, open }) => {
    const heapAfter = async (times: number) => {
      for (let round = 0; round < times; round++) await goRound(page);
      // What one collection lets go may have held more.
      for (let time = 0; time < 3; time++) await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
    };
    await open();
    const before = await heapAfter(warmUp);
    return (await heapAfter(rounds)) - before;
  });
