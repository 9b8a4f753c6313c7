import { journey } from './support/journey';
import { questions } from './support/questions';

journey(
  'A second tap on the arrow, or press of system back, that comes too soon goes back no further',
  async (customer) => {
    const { step, page, answerQuestions, button, openProduct, see, tick, goOn } = customer;
    const twice = {
      taps: () => button('button:go_back').click({ clickCount: 2, delay: 80 }),
      presses: async () => {
        await page.keyboard.press('Escape');
        await page.keyboard.press('Escape');
      },
    };
    await openProduct('groupLife');
    await tick('Marie');
    for (const [how, goBackTwice] of Object.entries(twice)) {
      await step(`goes back one page with two ${how}`, async () => {
        await goOn();
        await answerQuestions('groupLife', { until: 'SmokingQuestion' });
        // An earlier press of back is long ago.
        await page.waitForTimeout(600);
        await goBackTwice();
        await see(questions.groupLife.GenderQuestion.asks);
        await customer.systemBack();
        await see('life:select_insurers:p:title');
      });
    }
  },
  { customer: {} },
);
