import { journey } from './support/journey';

journey('A laptop shows the app at a phone’s size, a tablet at its own', async ({ page }) => {
  const browser = page.context().browser()!;
  const widthOfPopup = async (viewport: { width: number; height: number }, hasTouch: boolean) => {
    const window = await browser.newPage({ viewport, hasTouch, isMobile: hasTouch });
    try {
      await window.goto(page.url());
      const app = hasTouch ? window : window.frameLocator('iframe');
      await app.getByRole('radio', { name: 'Canada' }).click();
      await app.getByRole('button', { name: 'Continue' }).click();
      await app.getByRole('button', { name: 'Privacy Policy' }).click();
      return (await app.getByRole('dialog').last().boundingBox())?.width;
    } finally {
      await window.close();
    }
  };
  expect(await widthOfPopup({ width: 1280, height: 800 }, false)).toBe(390);
  expect(await widthOfPopup({ width: 820, height: 1180 }, true)).toBe(820);
});

journey(
  'While its window changes, a product stays open and nothing of it is cut',
  async (customer) => {
    const { page, button, choice, openProduct, press, step } = customer;
    const { photograph, systemBack, tick } = customer;
    await step('chooses who travels', async () => {
      await openProduct('multiTrip');
      await tick('Marie');
    });
    for (const [name, width, height] of [
      ['unfolds the phone', 690, 829],
      ['makes the window small', 300, 480],
      ['turns the phone', 844, 390],
      ['has the first window again', 390, 844],
    ] as const) {
      await step(name, async () => {
        await page.setViewportSize({ width, height });
        expect(await choice('Marie').isChecked()).toBe(true);
        await photograph(name);
        await press('button:close');
        await button('yes').waitFor();
        await photograph(`${name}, with a popup`);
        await systemBack();
      });
    }
    await step('finds home as wide as the window', async () => {
      await press('button:close');
      await press('yes');
      await customer.isClosed();
      expect((await customer.find('tablist').last().boundingBox())?.width).toBe(390);
    });
  },
  { customer: {} },
);
