import type { Browser } from 'playwright-core';
import { customerOf, visit } from './visit';
import { actionsOn, type Actions } from '../../journeys/support/actions';
import { amountRow } from '../../journeys/support/groupLife';
import { tripCoverageSteps } from '../../journeys/support/tripCoverage';

/** A single trip and accident cover, each from home to its summary and out again. */
const goRound = async (actions: Actions) => {
  const { answerQuestions, begin, tick, goOn, press, see, isClosed, acceptPrice } = actions;
  const { pickDates, passOffers } = tripCoverageSteps(actions);
  const leaveSummary = async () => {
    await see('quote_summary:p:title');
    await press('button:close');
    await press('yes');
    await isClosed();
  };

  await begin('singleTrip');
  await answerQuestions('singleTrip');
  await pickDates(10, 20);
  await acceptPrice();
  await passOffers();
  await leaveSummary();

  await begin('accident');
  await tick(amountRow(100_000));
  await goOn();
  await leaveSummary();
};

/** The browser is still compiling and optimizing code in these rounds. */
const warmUp = 10;

/** By how many megabytes memory grows while a customer goes round and round. */
export const growth = (browser: Browser, rounds: number) =>
  visit(browser, customerOf('en-CA'), { inHurry: true }, async ({ page, devTools, open }) => {
    const actions = actionsOn(page, 'en-CA');
    const heapAfter = async (times: number) => {
      for (let round = 0; round < times; round++) await goRound(actions);
      // What one collection lets go may have held more.
      for (let time = 0; time < 3; time++) await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
    };
    await open();
    const before = await heapAfter(warmUp);
    return (await heapAfter(rounds)) - before;
  });
