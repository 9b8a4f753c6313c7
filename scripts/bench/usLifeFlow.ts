import type { Browser } from 'playwright-core';
import { countModulesRun } from './modules';
import { visit, waitFor, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { prepareCustomer, savedStateOf } from '../../journeys/support/customer';
import { usLifeSteps } from '../../journeys/support/usLife';
import { secondHealth } from '../../server/questionnaires/american';

const applicant: Customer = {
  remembers: { primary: JSON.stringify(savedStateOf('en-US', {})) },
  prepare: (agency) => prepareCustomer(agency, 'en-US', {}),
};

/**
 * The longest road through a term-life application: the time from the press to the first health question, and to the
 * thirty-first, when all the others are still in the stack. Both include the pressed button's 300 ms animation.
 */
export const timeHealthQuestions = (browser: Browser, slower: number) =>
  visit(browser, applicant, {}, async ({ page, devTools, open }) => {
    const actions = actionsOn(page, 'en-US');
    const steps = usLifeSteps(actions);
    // Only the measured presses are slowed, or the way there would take minutes.
    const timeTo = async (number: number, answer: () => Promise<unknown>) => {
      const heading = actions.local(secondHealth.questions[number - 1]!.headerContent);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
      const [time] = await Promise.all([waitFor(page, heading), answer()]);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      return time;
    };

    await open();
    await steps.open();
    await steps.answerFirstQuestions();
    await actions.goOn();
    await steps.begin();
    await steps.identify();
    const first = await timeTo(1, () => steps.answerInfo('EXISTING', 'no'));
    for (let number = 1; number < 30; number++) {
      await steps.answerHealth(number, ['q7a2', 'q13a2']);
    }
    return { first, last: await timeTo(31, () => steps.answerHealth(30)) };
  });

/** One export from each part of US life: the stack, its questions, its rules and its calls. */
const lifeExports = ['LifeUSStack', 'applicantQuestions', 'isOfInsurableAge', 'checkHealthUS'];

/** How many of those modules have run by the time home shows. */
export const usLifeModulesAtStart = (browser: Browser) =>
  visit(browser, applicant, {}, ({ page, open }) =>
    countModulesRun(page, lifeExports, async () => {
      await open();
      await actionsOn(page, 'en-US').openTab('toptab:p:life');
    }),
  );
