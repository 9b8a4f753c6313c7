import { journey } from './support/journey';

/** The checkout's journeys begin with the third kind of link, the one to a cart. */
journey(
  'A customer follows links into the app',
  async ({ page, step, openLink, find, press, seeAlert, systemBack, isClosed }) => {
    const isOpen = (tab: string) => find('tab', tab, { selected: true }).waitFor();

    await step('to a tab', async () => {
      await openLink('/fr/tab/my-policies');
      await isOpen('My Policies');
    });
    await step('to a product, which shows over home', async () => {
      await openLink('/product/TRAVEL_INSURANCE/TUGO-single_trip');
      await page.getByRole('dialog').getByText('Single Trip Medical').first().waitFor();
      await systemBack();
      await isClosed();
      await isOpen('Home');
    });
    await step('to a product that isn’t on sale', async () => {
      await openLink('/product/LIFE_INSURANCE/IA-cancer');
      await press('home:button:get_quote');
      await seeAlert('p:unavailable');
    });
    for (const link of ['/product/TRAVEL_INSURANCE/MOON', '/shopping-cart/abc', '/tab/nowhere']) {
      await step(`to nowhere: ${link}`, async () => {
        await openLink(link);
        await isOpen('Home');
        await page.waitForTimeout(1000);
        expect(await page.getByRole('dialog').count()).toBe(0);
      });
    }
  },
  { customer: {} },
);
