import type { Browser } from 'playwright-core';
import { customerOf, timeTo, visit } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { secondHealth } from '../../server/questionnaires/american';

/**
 * The longest road through a term-life application: the time from the press to the first health question, and to the
 * thirty-first, when all the others are still in the stack. Both include the pressed button's 300 ms animation.
 */
export const timeHealthQuestions = (browser: Browser, slower: number) =>
  visit(browser, customerOf('en-US'), {}, async ({ page, devTools, open }) => {
    const { answerQuestions, begin, local, press } = actionsOn(page, 'en-US');
    // Only the measured presses are slowed, or the way there would take minutes.
    const timeQuestion = async (number: number) => {
      const heading = local(secondHealth.questions[number - 1]!.headerContent);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
      const time = await timeTo(page, heading, () => press('no'));
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      return time;
    };

    await open();
    await begin('usTermLife');
    await answerQuestions('usTermLife', { until: 'HaveTermLifeInsurance' });
    const first = await timeQuestion(1);
    await answerQuestions('usTermLife', {
      from: 'Q1_health_02',
      Q7_health_02: { press: 'yes' },
      Q13_health_02: { press: 'yes' },
      until: 'Q30_health_02',
    });
    return { first, last: await timeQuestion(31) };
  });
