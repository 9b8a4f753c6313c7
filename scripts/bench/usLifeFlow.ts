import type { Browser } from 'playwright-core';
import { customerOf, timeTo, visit } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { usLifeSteps } from '../../journeys/support/usLife';
import { secondHealth } from '../../server/questionnaires/american';

/**
 * The longest road through a term-life application: the time from the press to the first health question, and to the
 * thirty-first, when all the others are still in the stack. Both include the pressed button's 300 ms animation.
 */
export const timeHealthQuestions = (browser: Browser, slower: number) =>
  visit(browser, customerOf('en-US'), {}, async ({ page, devTools, open }) => {
    const actions = actionsOn(page, 'en-US');
    const steps = usLifeSteps(actions);
    // Only the measured presses are slowed, or the way there would take minutes.
    const timeQuestion = async (number: number, answer: () => Promise<unknown>) => {
      const heading = actions.local(secondHealth.questions[number - 1]!.headerContent);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
      const time = await timeTo(page, heading, answer);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      return time;
    };

    await open();
    await steps.open();
    await steps.answerFirstQuestions();
    await actions.goOn();
    await steps.begin();
    await steps.identify();
    const first = await timeQuestion(1, () => steps.answerInfo('EXISTING', 'no'));
    for (let number = 1; number < 30; number++) {
      await steps.answerHealth(number, ['q7a2', 'q13a2']);
    }
    return { first, last: await timeQuestion(31, () => steps.answerHealth(30)) };
  });
