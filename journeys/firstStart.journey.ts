import { journey } from './support/journey';

journey(
  'A first visitor from Canada reads the app in both languages',
  async ({ page, step, photograph, button, press, goOn, tick, see, isClosed }) => {
    await step('is asked where they live', async () => {
      await see('Your insurance in one app');
      await see('Where do you live?');
      expect(await button('Continue').isEnabled()).toBe(false);
      await photograph('first start');
    });
    await step('chooses Canada', async () => {
      await tick('Canada');
      await goOn();
      await button('Sign up with Email').waitFor();
      await photograph('first start Canada');
    });
    await step('opens the list of languages', () => press('English'));
    await step('chooses French', async () => {
      await tick('French');
      await button('S’inscrire par courriel').waitFor();
      await photograph('first start French');
    });
    await step('reads the privacy policy', async () => {
      await press('Politique de confidentialité');
      await see('Votre consentement');
      await photograph('privacy policy French');
    });
    await step('closes it', async () => {
      await press('Continuer');
      await isClosed();
    });
    await step('finds French again after a restart', async () => {
      await page.waitForTimeout(600);
      await page.reload();
      await button('Français').waitFor();
    });
  },
);

journey(
  'A first visitor from the USA gets the texts of the USA',
  async ({ page, step, button, press, goOn, tick, read }) => {
    await step('corrects a slip before going on', async () => {
      await tick('Canada');
      await tick('United States');
      await goOn();
      await button('Sign up with Email').waitFor();
      expect(await button('English').count()).toBe(0);
    });
    await step('reads the terms of service', async () => {
      await press('Terms of Service');
      await read('These terms are an agreement between you and Velko');
      await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    });
    await step('goes back to the countries by the flag', async () => {
      await press('Where do you live?');
      expect(await button('Continue').isEnabled()).toBe(false);
    });
  },
);

journey(
  'What the phone remembers can be unreadable',
  async ({ step, see }) => {
    await step('starts afresh', () => see('Where do you live?'));
  },
  { saved: 'not a state' },
);

journey(
  'A visitor chooses a language that came with downloaded texts',
  async ({ step, button, press, tick }) => {
    await step('chooses Spanish', async () => {
      await press('English');
      await tick('Spanish');
      await button('Inglés').waitFor();
    });
    await step('reads English where a text is missing', () =>
      button('Sign up with Email').waitFor(),
    );
  },
  {
    // No newer download takes the place of the saved one.
    prepare: ({ faults }) => faults.push({ path: '/settings/texts.json', kind: 'fail' }),
    saved: {
      settings: { countryResidence: 'CA' },
      internationalization: {
        languages: {
          activeLanguage: 'en-CA',
          translations: { 'es-CA': { name: 'Spanish', translations: { 'p:english': 'Inglés' } } },
        },
      },
    },
  },
);
