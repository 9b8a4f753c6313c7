import type { Browser } from 'playwright-core';
import { customerOf, timeTo, visit } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { accidentOffer, medicalPlan, tripCoverageSteps } from '../../journeys/support/tripCoverage';

const friends = ['Ana', 'Ben', 'Cleo', 'Dan', 'Eva', 'Finn', 'Gail'];
const party = { family: friends.map((first_name) => ({ first_name, age: 35 })) };

/** A single trip for eight: the time from each reply to its screen, and from choosing a deductible to the new prices. */
export const timeTrip = (browser: Browser, slower: number) =>
  visit(browser, customerOf('en-CA', party), { slower }, async ({ page, open }) => {
    const actions = actionsOn(page, 'en-CA');
    const { say, answerQuestions, begin, tick, goOn, see, tap, find } = actions;
    const { pickDates } = tripCoverageSteps(actions);

    await open();
    await begin('singleTrip', 'Marie', ...friends);
    await answerQuestions('singleTrip');
    const plan = await timeTo(page, say(medicalPlan), () => pickDates(10, 20));
    await tap(find('button', 'ca:emergency_medical:p:deductible_title'));
    // The title row shows the chosen amount.
    const chosen = `${say('ca:emergency_medical:p:deductible_title')}\n$ 1000`;
    const deductible = await timeTo(page, chosen, () => tick('$ 1000'));
    const offer = await timeTo(page, say('button:no_thanks'), goOn);
    await see(accidentOffer);
    return { plan, deductible, offer };
  });

/** The time from the pricing reply to each plan that a US resident can buy. */
export const timeUsPlans = (browser: Browser, slower: number) =>
  visit(browser, customerOf('en-US'), { slower }, async ({ page, open }) => {
    const actions = actionsOn(page, 'en-US');
    const { say, answerQuestions, begin, press } = actions;
    const { pickDates } = tripCoverageSteps(actions);

    await open();
    await begin('usTrip');
    await answerQuestions('usTrip');
    const medical = await timeTo(page, say('travel_medical:p:international_title'), () =>
      pickDates(10, 20),
    );

    await open();
    await begin('tripProtection');
    await press('button:confirm');
    const protection = await timeTo(page, say('trip_protection_plan:p:title'), () =>
      pickDates(10, 20),
    );

    await open();
    await begin('pandemic');
    await pickDates(10);
    const pandemic = await timeTo(page, say('covid_coverage:p:see_full_list'), () =>
      answerQuestions('pandemic'),
    );
    return { medical, protection, pandemic };
  });
