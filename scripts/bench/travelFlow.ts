import type { Browser } from 'playwright-core';
import { countModulesRun } from './modules';
import { visit, waitFor, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { prepareCustomer, savedStateOf } from '../../journeys/support/customer';
import { accidentOffer, medicalPlan, tripCoverageSteps } from '../../journeys/support/tripCoverage';

const friends = ['Ana', 'Ben', 'Cleo', 'Dan', 'Eva', 'Finn', 'Gail'];
const party = { family: friends.map((first_name) => ({ first_name, age: 35 })) };

const organiser: Customer = {
  remembers: { primary: JSON.stringify(savedStateOf('en-CA', party)) },
  prepare: (agency) => prepareCustomer(agency, 'en-CA', party),
};

/** A single trip for eight: the time from each reply to its screen, and from choosing a deductible to the new prices. */
export const timeTrip = (browser: Browser, slower: number) =>
  visit(browser, organiser, { slower }, async ({ page, open }) => {
    const actions = actionsOn(page, 'en-CA');
    const { say, openProduct, tick, goOn, press, see, tap, find } = actions;
    const { pickDates } = tripCoverageSteps(actions);
    const timeTo = async (shows: string, does: () => Promise<unknown>) =>
      (await Promise.all([waitFor(page, shows), does()]))[0];

    await open();
    await openProduct('toptab:p:travel', 'home:button:single_trip');
    await tick('Marie', ...friends);
    await goOn();
    for (const question of ['travelling_left_canada:p:title', 'travelling_to_usa:p:title']) {
      await see(question);
      await press('no');
    }
    const plan = await timeTo(say(medicalPlan), () => pickDates(10, 20));
    await tap(find('button', 'ca:emergency_medical:p:deductible_title'));
    // The title row shows the chosen amount.
    const chosen = `${say('ca:emergency_medical:p:deductible_title')}\n$ 1000`;
    const deductible = await timeTo(chosen, () => tick('$ 1000'));
    const offer = await timeTo(say('button:no_thanks'), goOn);
    await see(accidentOffer);
    return { plan, deductible, offer };
  });

/** One export from each part of Canadian travel: the stack, its questions, its coverage screens and its offers. */
const travelExports = ['TravelCAStack', 'departureQuestions', 'travelTotal', 'crossSellRows'];

/** How many of those modules have run by the time home shows. */
export const travelModulesAtStart = (browser: Browser) =>
  visit(browser, organiser, {}, ({ page, open }) =>
    countModulesRun(page, travelExports, async () => {
      await open();
      await actionsOn(page, 'en-CA').openTab('toptab:p:travel');
    }),
  );
