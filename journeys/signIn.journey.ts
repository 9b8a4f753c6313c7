import type { Page } from 'playwright-core';
import { openAccount } from '../server/accounts';
import type { Agency } from '../server/agency';
import { journey } from './support/journey';

const email = 'marie@velko.example';
const password = 'velko-2027';
const profile = {
  first_name: 'Marie',
  last_name: 'Tremblay',
  address: '123 Main Street',
  city: 'Toronto',
  province: 'ON',
  country: 'CA',
  postal: 'M5V 2T6',
  birthday: '1985-04-12',
  language: 'fr',
};

const livesInCanada = {
  settings: { countryResidence: 'CA', showModalEnablePush: false },
  internationalization: { languages: { activeLanguage: 'en-CA' } },
};
const withAccount = (changes = {}) => ({
  saved: livesInCanada,
  prepare: ({ accounts }: Agency) =>
    openAccount(accounts, email, password, { ...profile, ...changes }),
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const message = (page: Page, text: string) =>
  page.getByRole('alert').filter({ hasText: text }).waitFor();
/** Presses that follow each other within two seconds count as one. */
const pressAgain = async (page: Page, name: string) => {
  await page.waitForTimeout(2000);
  await button(page, name).click();
};
const openLogin = async (page: Page) => {
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('heading', { name: 'Login' }).waitFor();
};

journey(
  'A customer signs in, whatever goes wrong on the way',
  async ({ page, agency, step, photograph }) => {
    const emailField = page.getByLabel('Enter your e-mail');
    const passwordField = page.getByRole('textbox', { name: 'Password' });
    const login = button(page, 'Login');

    await step('opens the login', () => openLogin(page));
    await step('types a password that is too short', async () => {
      await emailField.fill(email);
      await passwordField.fill('velko-2');
      expect(await login.isEnabled()).toBe(false);
    });
    await step('types a wrong password', async () => {
      await passwordField.fill('velko-2026');
      await login.click();
      await message(page, 'Unable to log in with provided credentials.');
      await page.waitForTimeout(400);
      await photograph('wrong password');
      expect([await emailField.inputValue(), await passwordField.inputValue()]).toEqual([
        email,
        'velko-2026',
      ]);
    });
    await step('has no connection', async () => {
      await passwordField.fill(password);
      await page.context().setOffline(true);
      await login.click();
      await message(page, 'Network request failed');
      await page.context().setOffline(false);
    });
    await step('never gets the reply', async () => {
      agency.faults.push({ path: '/auth/jwt', kind: 'lose' });
      await pressAgain(page, 'Login');
      await message(page, 'Network request failed');
    });
    await step('signs in', async () => {
      await pressAgain(page, 'Login');
      await page.getByText('Bonjour Marie').waitFor();
      await photograph('signed in');
    });
    await step('is still signed in after a restart', async () => {
      await page.waitForTimeout(600);
      await page.reload();
      await page.getByText('Bonjour Marie').waitFor();
    });
    await step('comes back after the session has expired', async () => {
      agency.accounts.get(email)?.tokens.clear();
      await page.reload();
      await message(page, 'Votre session a expiré. Veuillez vous reconnecter.');
      await page.getByRole('button', { name: 'Se connecter' }).waitFor();
    });
  },
  withAccount(),
);

journey(
  'A customer who never finished the profile goes on with it',
  async ({ page, step }) => {
    await step('signs in', async () => {
      await openLogin(page);
      await page.getByLabel('Enter your e-mail').fill(email);
      await page.getByRole('textbox', { name: 'Password' }).fill(password);
      await button(page, 'Login').click();
      await page.getByRole('heading', { name: 'name' }).waitFor();
    });
    await step('goes back to the first screen', async () => {
      await button(page, 'Go Back').click();
      await button(page, 'Sign up with Email').waitFor();
    });
  },
  withAccount({ city: '' }),
);

journey(
  'A customer has forgotten the password',
  async ({ page, agency, step, photograph }) => {
    const send = button(page, 'Send E-mail');

    await step('opens the form', async () => {
      await openLogin(page);
      await button(page, 'Forgot your password?').click();
      await page.getByRole('heading', { name: 'Forgot password' }).waitFor();
      expect(await send.isEnabled()).toBe(false);
    });
    await step('is refused once', async () => {
      agency.faults.push({ path: '/users/password/reset/request', kind: 'fail' });
      await page.getByLabel('Enter your e-mail').last().fill(email);
      await send.click();
      await message(page, 'The agency is closed for a moment.');
    });
    await step('asks for the e-mail again', async () => {
      await pressAgain(page, 'Send E-mail');
      await page.getByText('Please check your e-mail').waitFor();
      await photograph('password reset');
    });
    await step('returns to the login', async () => {
      await button(page, 'Got It').click();
      await page.getByRole('heading', { name: 'Login' }).waitFor();
      expect(await page.getByText('Please check your e-mail').count()).toBe(0);
    });
  },
  { saved: livesInCanada },
);
