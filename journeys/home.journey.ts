import { journey } from './support/journey';

journey(
  'A customer looks at what there is to buy in Canada',
  async (customer) => {
    const { page, step, photograph, openTab, find, button } = customer;
    const { press, systemBack, see, read, isClosed } = customer;
    await step('answers the question about notifications', async () => {
      await see('We’ll Keep You Posted');
      await photograph('notifications');
      await press('No thanks');
      await isClosed();
    });
    await step('looks at life and health', async () => {
      await read('Hi Marie, what would you like to protect?');
      await button('Critical Illness Insurance').waitFor();
      expect(await find('tab', 'Property').isDisabled()).toBe(true);
      await photograph('home life');
    });
    await step('looks at travel', async () => {
      await openTab('Travel');
      await button('Visitors to Canada').waitFor();
      await page.waitForTimeout(400);
      await photograph('home travel');
    });
    await step('opens a product and leaves it', async () => {
      await press('Multi Trip Medical');
      await see('Multi-Trip Annual');
      await systemBack();
      await isClosed();
    });
    await step('isn’t asked about notifications again', async () => {
      await page.reload();
      await button('Life Insurance').waitFor();
      await page.waitForTimeout(800);
      expect(await page.getByRole('dialog').count()).toBe(0);
    });
    await step('looks into the other tabs', async () => {
      for (const name of ['Claims', 'My Policies', 'Contact', 'Profile']) await openTab(name);
    });
    await step('logs out', async () => {
      await press('Logout');
      await press('yes');
      await button('Sign up with Email').waitFor();
    });
  },
  { customer: {}, saved: { settings: { countryResidence: 'CA', showModalEnablePush: true } } },
);

for (const begins of [false, true]) {
  journey(
    `A customer whom an agent moves to the USA ${begins ? 'begins' : 'opens'} a product of Canada meanwhile`,
    async ({ account, page, step, fault, press, see, systemBack, openTab, button, isClosed }) => {
      let tell = () => {};
      const isTold = new Promise<void>((resolve) => (tell = resolve));
      await step('opens a product and leaves it, which reads the account again', async () => {
        await press('AD&D Insurance');
        await see('AD&D Insurance');
        account.user.country = 'US';
        await page.route('**/api/user/?*', async (route) => {
          await isTold;
          await route.continue();
        });
        await systemBack();
        await isClosed();
      });
      await step('opens it again until the app knows of the move', async () => {
        await press('AD&D Insurance');
        await see('AD&D Insurance');
        if (begins) {
          fault('/settings/products/IA', 'slow');
          await press('home:button:get_quote');
        }
        tell();
        await isClosed();
        await openTab('Property');
        await button('Renters Insurance').waitFor();
      });
    },
    { customer: {} },
  );
}

journey(
  'A customer from the USA opens the app while the agency is away',
  async ({ page, step, fault, openTab, button }) => {
    const lookAtProperty = async () => {
      await openTab('Property');
      await button('Renters Insurance').waitFor();
      await page.waitForTimeout(400);
    };
    await step('finds the products of the USA', lookAtProperty);
    await step('finds them again when the agency is away', async () => {
      await page.waitForTimeout(600);
      for (const path of ['/user', '/travellers', '/card', '/settings/*', '/settings/*']) {
        fault(path, 'lose');
      }
      await page.reload();
      await lookAtProperty();
    });
  },
  { locale: 'en-US', customer: {} },
);
