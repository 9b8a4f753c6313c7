import { login } from '../server/customers';
import { savedStateOf } from './support/customer';
import { journey, type Customer } from './support/journey';

const { email, password } = login;

const openLogin = async ({ press, see }: Customer) => {
  await press(/Log in/);
  await see('Login');
};

journey(
  'A customer signs in, whatever goes wrong on the way',
  async (customer) => {
    const { page, account, step, photograph, fault } = customer;
    const { button, field, press, read, seeAlert } = customer;
    const emailField = field('Enter your e-mail');
    const passwordField = field('Password');

    await step('opens the login', () => openLogin(customer));
    await step('types a password that is too short', async () => {
      await emailField.fill(email);
      await passwordField.fill('velko-2');
      expect(await button('Login').isEnabled()).toBe(false);
    });
    await step('types a wrong password', async () => {
      await passwordField.fill('velko-2026');
      await press('Login');
      await seeAlert('Unable to log in with provided credentials.');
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
      await press('Login');
      await seeAlert('Network request failed');
      await page.context().setOffline(false);
    });
    await step('never gets the reply', async () => {
      fault('/auth/jwt', 'lose');
      await press('Login');
      await seeAlert('Network request failed');
    });
    await step('signs in', async () => {
      await press('Login');
      await read('Bonjour Marie');
      await photograph('signed in');
    });
    await step('is still signed in after a restart', async () => {
      await page.waitForTimeout(600);
      await page.reload();
      await read('Bonjour Marie');
    });
    await step('comes back after the session has expired', async () => {
      await page.context().addCookies([{ name: 'session', value: 'marie', url: page.url() }]);
      account.tokens.clear();
      await page.reload();
      await seeAlert('Votre session a expiré. Veuillez vous reconnecter.');
      await page.getByRole('button', { name: 'Se connecter' }).waitFor();
      expect(await page.context().cookies()).toEqual([]);
    });
  },
  { customer: { signedIn: false, user: { language: 'fr' } } },
);

journey(
  'A customer who never finished the profile goes on with it',
  async (customer) => {
    const { step, button, press, goBack, type, see } = customer;
    await step('signs in', async () => {
      await openLogin(customer);
      await type('Enter your e-mail', email);
      await type('Password', password);
      await press('Login');
      await see('name');
    });
    await step('goes back to the first screen', async () => {
      await goBack();
      await button('Sign up with Email').waitFor();
    });
  },
  { customer: { signedIn: false, user: { city: '' } } },
);

journey(
  'A customer has forgotten the password',
  async (customer) => {
    const { page, step, photograph, fault, button } = customer;
    const { press, type, see, read, seeAlert } = customer;
    const send = button('Send E-mail');

    await step('opens the form', async () => {
      await openLogin(customer);
      await press('Forgot your password?');
      await see('Forgot password');
      expect(await send.isEnabled()).toBe(false);
    });
    await step('is refused once', async () => {
      fault('/users/password/reset/request');
      await type('Enter your e-mail', email);
      await send.click();
      await seeAlert('The agency is closed for a moment.');
    });
    await step('asks for the e-mail again', async () => {
      await press('Send E-mail');
      await read('Please check your e-mail');
      await photograph('password reset');
    });
    await step('returns to the login', async () => {
      await press('Got It');
      await see('Login');
      expect(await page.getByText('Please check your e-mail').count()).toBe(0);
    });
  },
  { saved: savedStateOf('en-CA', { signedIn: false }) },
);
