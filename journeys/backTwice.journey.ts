import { journey } from './support/journey';

journey(
  'A second tap on the arrow or the cross, or press of system back, that comes too soon does nothing',
  async (customer) => {
    const { step, page, answerQuestions, button, openProduct, press, see, tick, goOn } = customer;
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
    await step('closes the product with two taps, and opens nothing on home', async () => {
      await press('button:close');
      await press('yes');
      await customer.isClosed();
      await press('home:button:single_trip');
      await button('home:button:get_quote').click({ trial: true });
      await button('button:close').click({ clickCount: 2, delay: 80 });
      // Something that opens would be there by now.
      await page.waitForTimeout(600);
      expect(await page.getByRole('dialog').count()).toBe(0);
    });
  },
  { customer: {} },
);
