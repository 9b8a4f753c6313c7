import { openAccount } from '../server/accounts';
import type { Agency } from '../server/agency';
import { journey } from './support/journey';

const token = 'journey';
const customer = (country: 'CA' | 'US', mayAskForPush = false) => {
  const home =
    country === 'CA' ? { city: 'Toronto', province: 'ON' } : { city: 'Austin', province: 'TX' };
  const profile = { ...home, country, address: '10 Main Street', birthday: '1985-04-12' };
  return {
    saved: {
      userAppInfo: { token },
      user: { ...home, address: profile.address, country, firstName: 'Marie' },
      settings: { countryResidence: country, showModalEnablePush: mayAskForPush },
      internationalization: { languages: { activeLanguage: `en-${country}` } },
    },
    prepare: ({ accounts }: Agency) => {
      openAccount(accounts, 'marie@velko.example', 'a long password', {
        ...profile,
        first_name: 'Marie',
      }).tokens.add(token);
    },
  };
};

journey(
  'A customer looks at what there is to buy in Canada',
  async ({ page, step, photograph }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const tab = (name: string) => page.getByRole('tab', { name });

    await step('answers the question about notifications', async () => {
      await page.getByRole('heading', { name: 'We’ll Keep You Posted' }).waitFor();
      await photograph('notifications');
      await button('No thanks').click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    });
    await step('looks at life and health', async () => {
      await page.getByText('Hi Marie, what would you like to protect?').waitFor();
      await button('Critical Illness Insurance').waitFor();
      expect(await tab('Property').isDisabled()).toBe(true);
      await photograph('home life');
    });
    await step('looks at travel', async () => {
      await tab('Travel').click();
      await button('Visitors to Canada').waitFor();
      await page.waitForTimeout(400);
      await photograph('home travel');
    });
    await step('opens a product and leaves it', async () => {
      await button('Multi Trip Medical').click();
      await page.getByRole('heading', { name: 'Multi-Trip Annual' }).waitFor();
      await page.keyboard.press('Escape');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    });
    await step('isn’t asked about notifications again', async () => {
      await page.reload();
      await button('Life Insurance').waitFor();
      await page.waitForTimeout(800);
      expect(await page.getByRole('dialog').count()).toBe(0);
    });
    await step('looks into the other tabs', async () => {
      for (const name of ['Claims', 'My Policies', 'Contact', 'Profile']) await tab(name).click();
    });
    await step('logs out', async () => {
      await button('Logout').click();
      await button('Sign up with Email').waitFor();
    });
  },
  customer('CA', true),
);

journey(
  'A customer from the USA opens the app while the agency is away',
  async ({ page, agency, step }) => {
    const lookAtProperty = async () => {
      await page.getByRole('tab', { name: 'Property', disabled: false }).click();
      await page.getByRole('button', { name: 'Renters Insurance' }).waitFor();
      await page.waitForTimeout(400);
    };
    await step('finds the products of the USA', lookAtProperty);
    await step('finds them again when the agency is away', async () => {
      await page.waitForTimeout(600);
      for (const path of ['/user', '/travellers', '/card', '/settings/*', '/settings/*']) {
        agency.faults.push({ path, kind: 'lose' });
      }
      await page.reload();
      await lookAtProperty();
    });
  },
  customer('US'),
);
