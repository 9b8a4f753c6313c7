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
