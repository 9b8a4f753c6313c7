import type { Browser } from 'playwright-core';
import { timeTo, visit, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { inFiveDays, inTwelveDays } from '../../journeys/support/visitors';

/** How long each step takes after the agency's reply, by the page it leads to. */
export const timeSteps = (browser: Browser, customer: Customer, slower: number) =>
  visit(browser, customer, { slower }, async ({ page, open }) => {
    await open();
    const { say, answerQuestions, openProduct, tick, see, pickDay, goOn } = actionsOn(
      page,
      'en-CA',
    );
    const travellers = await timeTo(page, say('life:select_insurers:p:title'), () =>
      openProduct('visitors'),
    );
    await tick('Ana');
    await goOn();
    await answerQuestions('visitors');
    await pickDay(inFiveDays);
    await see('p:coverage_end_date');
    await pickDay(inTwelveDays);
    const prices = await timeTo(page, '$100,000', goOn);
    const summary = await timeTo(page, say('quote_summary:p:title'), goOn);
    return { travellers, prices, summary };
  });
