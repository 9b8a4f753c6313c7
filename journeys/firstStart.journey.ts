import type { Page } from 'playwright-core';
import { journey } from './support/journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey(
  'A first visitor from Canada reads the app in both languages',
  async ({ page, step, photograph }) => {
    await step('is asked where they live', async () => {
      await page.getByRole('heading', { name: 'Your insurance in one app' }).waitFor();
      await page.getByRole('heading', { name: 'Where do you live?' }).waitFor();
      expect(await button(page, 'Continue').isEnabled()).toBe(false);
      await photograph('first start');
    });
    await step('chooses Canada', async () => {
      await page.getByRole('radio', { name: 'Canada' }).click();
      await button(page, 'Continue').click();
      await button(page, 'Sign up with Email').waitFor();
      await photograph('first start Canada');
    });
    await step('opens the list of languages', () => button(page, 'English').click());
    await step('chooses French', async () => {
      await page.getByRole('radio', { name: 'French' }).click();
      await button(page, 'S’inscrire par courriel').waitFor();
      await photograph('first start French');
    });
    await step('reads the privacy policy', async () => {
      await button(page, 'Politique de confidentialité').click();
      await page.getByRole('heading', { name: 'Votre consentement' }).waitFor();
      await photograph('privacy policy French');
    });
    await step('closes it', async () => {
      await button(page, 'Continuer').click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    });
    await step('finds French again after a restart', async () => {
      await page.waitForTimeout(600);
      await page.reload();
      await button(page, 'Français').waitFor();
    });
  },
);

journey('A first visitor from the USA gets the texts of the USA', async ({ page, step }) => {
  await step('corrects a slip before going on', async () => {
    await page.getByRole('radio', { name: 'Canada' }).click();
    await page.getByRole('radio', { name: 'United States' }).click();
    await button(page, 'Continue').click();
    await button(page, 'Sign up with Email').waitFor();
    expect(await button(page, 'English').count()).toBe(0);
  });
  await step('reads the terms of service', async () => {
    await button(page, 'Terms of Service').click();
    await page.getByText('These terms are an agreement between you and Velko').waitFor();
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  });
  await step('goes back to the countries by the flag', async () => {
    await button(page, 'Where do you live?').click();
    expect(await button(page, 'Continue').isEnabled()).toBe(false);
  });
});

journey(
  'What the phone remembers can be unreadable',
  async ({ page, step }) => {
    await step('starts afresh', () =>
      page.getByRole('heading', { name: 'Where do you live?' }).waitFor(),
    );
  },
  { saved: 'not a state' as unknown as Record<string, unknown> },
);

journey(
  'A visitor chooses a language that came with downloaded texts',
  async ({ page, step }) => {
    await step('chooses Spanish', async () => {
      await button(page, 'English').click();
      await page.getByRole('radio', { name: 'Spanish' }).click();
      await button(page, 'Inglés').waitFor();
    });
    await step('reads English where a text is missing', () =>
      button(page, 'Sign up with Email').waitFor(),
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
