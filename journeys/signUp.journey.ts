import type { Page } from 'playwright-core';
import { openAccount } from '../server/accounts';
import { journey, type Customer } from './support/journey';

const email = 'marie.antoinette.roy@customers.velko.example';
const password = 'velko-2027';
const livesIn = (countryResidence: string) => ({
  saved: {
    settings: { countryResidence, showModalEnablePush: false },
    internationalization: { languages: { activeLanguage: `en-${countryResidence}` } },
  },
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const goOn = (page: Page) => button(page, 'Continue').click();
const arrivesAt = (page: Page, title: string) =>
  page.getByRole('heading', { name: title }).waitFor();
const reads = (page: Page, text: string) =>
  page.getByRole('alert').filter({ hasText: text }).waitFor();
/** Presses that follow each other within two seconds count as one. */
const pressAgain = async (page: Page) => {
  await page.waitForTimeout(2000);
  await goOn(page);
};

const openSignUp = async (page: Page) => {
  await button(page, 'Sign up with Email').click();
  await arrivesAt(page, 'Sign Up');
};
const fillAccount = async (page: Page, address = email) => {
  await field(page, 'Enter your e-mail').fill(address);
  await field(page, 'Password').fill(password);
};
const fillBirthday = async (page: Page, month: string, day: string, year: string) => {
  await field(page, 'Month').fill(month);
  await field(page, 'Day').fill(day);
  await field(page, 'Year').fill(year);
};

const signUpToAddress = async ({ page, step }: Customer) => {
  await step('opens an account', async () => {
    await openSignUp(page);
    await fillAccount(page);
    await goOn(page);
    await arrivesAt(page, 'your name');
  });
  await step('types the name', async () => {
    await field(page, 'First name').fill('marie');
    await field(page, 'Last name').fill('roy');
    await goOn(page);
    await arrivesAt(page, 'home address');
  });
};

journey(
  'A visitor signs up, whatever goes wrong on the way',
  async ({ page, agency, step }) => {
    await step('asks why', async () => {
      await openSignUp(page);
      await button(page, 'Why do I need to sign-up?').click();
      await page.getByRole('link', { name: 'Privacy Policy' }).click();
      await arrivesAt(page, 'Your consent');
    });
    await step('returns to the form', async () => {
      await button(page, 'Close').click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      expect(await button(page, 'Got It').count()).toBe(0);
    });
    await step('types the e-mail of somebody else', async () => {
      await fillAccount(page, 'taken@velko.example');
      await goOn(page);
      await reads(page, 'already registered');
    });
    await step('has no connection', async () => {
      await field(page, 'Enter your e-mail').fill(email);
      await page.context().setOffline(true);
      await goOn(page);
      await reads(page, 'Network request failed');
      await page.context().setOffline(false);
    });
    await step('opens the account', async () => {
      await pressAgain(page);
      await arrivesAt(page, 'your name');
    });
    await step('goes back and finds the form as it was', async () => {
      await field(page, 'First name').fill('marie');
      await button(page, 'Go Back').click();
      await arrivesAt(page, 'Sign Up');
      expect(await field(page, 'Enter your e-mail').inputValue()).toBe(email);
    });
    await step('goes on with the same account', async () => {
      await pressAgain(page);
      await arrivesAt(page, 'your name');
      expect(await field(page, 'First name').inputValue()).toBe('Marie');
    });
    expect(agency.accounts.get(email)?.user).toMatchObject({ first_name: '', city: '' });
  },
  {
    ...livesIn('CA'),
    prepare: ({ accounts }) => openAccount(accounts, 'taken@velko.example', password),
  },
);

journey(
  'A visitor from Canada fills in the profile',
  async (customer) => {
    const { page, agency, step, photograph } = customer;
    await signUpToAddress(customer);
    await step('looks for an address that nobody knows', async () => {
      await field(page, 'Home address').pressSequentially('99 Nowhere');
      await reads(page, 'Please review address');
      await photograph('sign-up unknown address');
    });
    await step('types the address in', async () => {
      await button(page, 'Manually input address').click();
      await field(page, 'Address').fill('99 Nowhere Road');
      await field(page, 'City').fill('Toronto');
      await field(page, 'Province').fill('o1');
      await reads(page, 'Please review address');
      await field(page, 'Province').fill('on');
      await field(page, 'Postal code').fill('m4m1k2');
      expect(await field(page, 'Postal code').inputValue()).toBe('M4M 1K2');
      await goOn(page);
      await arrivesAt(page, 'birthday');
    });
    await step('types a day that never was', async () => {
      await fillBirthday(page, '02', '29', '1991');
      expect(await field(page, 'Day').getAttribute('aria-invalid')).toBe('true');
      expect(await button(page, 'Continue').isEnabled()).toBe(false);
    });
    await step('is too young', async () => {
      await fillBirthday(page, '03', '15', '2020');
      await reads(page, 'Account holder must be 18 years of age or older.');
    });
    await step('types the birthday and the phone number', async () => {
      await field(page, 'Year').fill('1990');
      await goOn(page);
      await arrivesAt(page, 'phone number');
      await field(page, 'Phone').fill('4165550123');
      await goOn(page);
      await arrivesAt(page, 'Confirmation');
      await photograph('sign-up confirmation');
    });
    await step('looks for the right address', async () => {
      await button(page, 'Address').click();
      await field(page, 'Home address').pressSequentially('5 - 21 Jump');
      await button(page, '21 Jump Street, Toronto, ON, Canada').click();
      expect(await field(page, 'Enter unit no.').inputValue()).toBe('5');
      await goOn(page);
      await arrivesAt(page, 'Confirmation');
      await page.getByText('5 - 21 Jump Street Toronto, ON M4M 1K2 Canada').waitFor();
      const cutOff = await page
        .getByText(email)
        .evaluate((text) => text.scrollWidth - text.clientWidth);
      expect(cutOff).toBe(0);
    });
    await step('corrects the phone number', async () => {
      await button(page, 'Phone').click();
      await field(page, 'Phone number').fill('(416) 555-0199');
      await button(page, 'Done').click();
      await page.getByRole('group', { name: 'Phone, (416) 555-0199' }).waitFor();
    });
    await step('wants no offers', () => page.getByRole('checkbox').click());
    await step('never gets the reply', async () => {
      agency.faults.push({ path: '/users/profile', kind: 'lose' });
      await goOn(page);
      await reads(page, 'Network request failed');
    });
    await step('sends it again and is at home', async () => {
      await pressAgain(page);
      await page.getByText('Hi Marie').waitFor();
    });
    expect(agency.accounts.get(email)?.user).toMatchObject({
      first_name: 'Marie',
      last_name: 'Roy',
      address: '21 Jump Street',
      address2: '5',
      city: 'Toronto',
      province: 'ON',
      country: 'CA',
      postal: 'M4M1K2',
      birthday: '1990-03-15',
      mobile: '4165550199',
      language: 'en',
      is_subscribed: false,
    });
  },
  livesIn('CA'),
);

journey(
  'A visitor from the USA goes back and forth',
  async (customer) => {
    const { page, agency, step } = customer;
    await signUpToAddress(customer);
    await step('types the city while the map is still looking', async () => {
      agency.faults.push({ path: '/maps/api/geocode/json', kind: 'slow', delay: 1000 });
      await field(page, 'Home address').pressSequentially('1 Elm');
      await button(page, '1 Elm Street, Austin, TX, USA').click();
      await button(page, 'Manually input address').first().click();
      await field(page, 'City').fill('Dallas');
      await page.waitForTimeout(1500);
      expect(await field(page, 'City').inputValue()).toBe('Dallas');
    });
    await step('looks the same address up again', async () => {
      await button(page, 'Go Back').click();
      await field(page, 'Home address').pressSequentially('1 Elm');
      await button(page, '1 Elm Street, Austin, TX, USA').click();
      await goOn(page);
      await arrivesAt(page, 'birthday');
    });
    await step('goes back to the name', async () => {
      await button(page, 'Go Back').click();
      expect(await field(page, 'ZIP code').inputValue()).toBe('78703');
      await button(page, 'Go Back').click();
      expect(await field(page, 'Home address').inputValue()).toMatch('1 Elm Street, Austin');
      await button(page, 'Go Back').click();
      expect(await field(page, 'Last name').inputValue()).toBe('Roy');
    });
    expect(agency.accounts.get(email)?.user.city).toBe('');
  },
  livesIn('US'),
);

journey(
  'The answer to a registration gets lost',
  async ({ page, agency, step }) => {
    await step('never gets the reply', async () => {
      await openSignUp(page);
      await fillAccount(page);
      agency.faults.push({ path: '/users/jwt/registration', kind: 'lose' });
      await goOn(page);
      await reads(page, 'Network request failed');
    });
    await step('learns that the account is there', async () => {
      await pressAgain(page);
      await reads(page, 'already registered');
    });
    await step('logs in and goes on', async () => {
      await button(page, 'Login').click();
      await fillAccount(page);
      await button(page, 'Login').click();
      await arrivesAt(page, 'your name');
    });
  },
  livesIn('CA'),
);

journey(
  'The sign-in expires before the profile is saved',
  async (customer) => {
    const { page, agency, step } = customer;
    await signUpToAddress(customer);
    await step('fills in the rest', async () => {
      await field(page, 'Home address').pressSequentially('21 Jump');
      await button(page, '21 Jump Street, Toronto, ON, Canada').click();
      await goOn(page);
      await fillBirthday(page, '03', '15', '1990');
      await goOn(page);
      await field(page, 'Phone').fill('4165550123');
      await goOn(page);
      await arrivesAt(page, 'Confirmation');
    });
    await step('is told so, logs in and goes on', async () => {
      agency.accounts.get(email)?.tokens.clear();
      await goOn(page);
      await reads(page, 'expired');
      await fillAccount(page);
      await button(page, 'Login').click();
      await arrivesAt(page, 'your name');
    });
  },
  livesIn('CA'),
);
