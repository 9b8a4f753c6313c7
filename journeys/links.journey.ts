import { openAccount } from '../server/accounts';
import { journey } from './support/journey';

const token = 'journey';
const home = { address: '10 Main Street', city: 'Toronto', province: 'ON', country: 'CA' };

/** The checkout's journeys begin with the third kind of link, the one to a cart. */
journey(
  'A customer follows links into the app',
  async ({ page, step }) => {
    const follow = (link: string) => page.goto(new URL(link, page.url()).href);
    const isOpen = (tab: string) => page.getByRole('tab', { name: tab, selected: true }).waitFor();

    await step('to a tab', async () => {
      await follow('/fr/tab/my-policies');
      await isOpen('My Policies');
    });
    await step('to a product, which shows over home', async () => {
      await follow('/product/TRAVEL_INSURANCE/TUGO-single_trip');
      await page.getByRole('dialog').getByText('Single Trip Medical').first().waitFor();
      await page.keyboard.press('Escape');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await isOpen('Home');
    });
    for (const link of ['/product/TRAVEL_INSURANCE/MOON', '/shopping-cart/abc', '/tab/nowhere']) {
      await step(`to nowhere: ${link}`, async () => {
        await follow(link);
        await isOpen('Home');
        await page.waitForTimeout(1000);
        expect(await page.getByRole('dialog').count()).toBe(0);
      });
    }
  },
  {
    saved: {
      userAppInfo: { token },
      user: home,
      settings: { countryResidence: 'CA', showModalEnablePush: false },
      internationalization: { languages: { activeLanguage: 'en-CA' } },
    },
    prepare: ({ accounts }) => {
      openAccount(accounts, 'marie@velko.example', 'a long password', home).tokens.add(token);
    },
  },
);
