import { journey } from './support/journey';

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
    await openProduct('singleTrip');
    await tick('Marie');
    for (const [how, goBackTwice] of Object.entries(twice)) {
      await step(`goes back one page with two ${how}`, async () => {
        await goOn();
        const answered = await answerQuestions('singleTrip', { until: 'AttendUsa' });
        // An earlier press of back is long ago.
        await page.waitForTimeout(600);
        await goBackTwice();
        await see(answered.at(-1)!);
        for (let page = 0; page < answered.length; page++) await customer.systemBack();
        await see('select_travellers:p:title');
      });
    }
  },
  { customer: {} },
);
