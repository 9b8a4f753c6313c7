import type { Browser } from 'playwright-core';
import { timeTo, visit, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { inFiveDays, inTwelveDays, visitorSteps } from '../../journeys/support/visitors';

/** How long each step takes after the agency's reply, by the page it leads to. */
export const timeSteps = (browser: Browser, customer: Customer, slower: number) =>
  visit(browser, customer, { slower }, async ({ page, open }) => {
    await open();
    const actions = actionsOn(page, 'en-CA');
    const { say, tick, see, pickDay, goOn } = actions;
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
    return { travellers, prices, summary };
  });
