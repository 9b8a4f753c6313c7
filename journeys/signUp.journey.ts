import { openAccount } from '../server/accounts';
import { savedStateOf } from './support/customer';
import { journey, type Customer } from './support/journey';

const email = 'marie.antoinette.roy@customers.velko.example';
const password = 'velko-2027';
const livesIn = (country: 'CA' | 'US') => ({
  saved: savedStateOf(`en-${country}`, { signedIn: false }),
});

const openSignUp = async ({ press, see }: Customer) => {
  await press('Sign up with Email');
  await see('Sign Up');
};
const fillAccount = async ({ type }: Customer, address = email) => {
  await type('Enter your e-mail', address);
  await type('Password', password);
};
const fillBirthday = async ({ type }: Customer, month: string, day: string, year: string) => {
  await type('Month', month);
  await type('Day', day);
  await type('Year', year);
};

const signUpToAddress = async (customer: Customer) => {
  const { step, goOn, type, see } = customer;
  await step('opens an account', async () => {
    await openSignUp(customer);
    await fillAccount(customer);
    await goOn();
    await see('your name');
  });
  await step('types the name', async () => {
    await type('First name', 'marie');
    await type('Last name', 'roy');
    await goOn();
    await see('home address');
  });
};

journey(
  'A visitor signs up, whatever goes wrong on the way',
  async (customer) => {
    const { page, agency, step, button, field, press } = customer;
    const { goOn, goBack, type, see, seeAlert, isClosed } = customer;
    await step('asks why', async () => {
      await openSignUp(customer);
      await press('Why do I need to sign-up?');
      await page.getByRole('link', { name: 'Privacy Policy' }).click();
      await see('Your consent');
    });
    await step('returns to the form', async () => {
      await press('Close');
      await isClosed();
      expect(await button('Got It').count()).toBe(0);
    });
    await step('types the e-mail of somebody else', async () => {
      await fillAccount(customer, 'taken@velko.example');
      await goOn();
      await seeAlert('already registered');
    });
    await step('has no connection', async () => {
      await type('Enter your e-mail', email);
      await page.context().setOffline(true);
      await goOn();
      await seeAlert('Network request failed');
      await page.context().setOffline(false);
    });
    await step('opens the account', async () => {
      await goOn();
      await see('your name');
    });
    await step('goes back and finds the form as it was', async () => {
      await type('First name', 'marie');
      await goBack();
      await see('Sign Up');
      expect(await field('Enter your e-mail').inputValue()).toBe(email);
    });
    await step('goes on with the same account', async () => {
      await goOn();
      await see('your name');
      expect(await field('First name').inputValue()).toBe('Marie');
    });
    await step('leaves, and somebody else finds nothing of it', async () => {
      await goBack();
      await goBack();
      await openSignUp(customer);
      await fillAccount(customer, 'paul@customers.velko.example');
      await goOn();
      await see('your name');
      expect(await field('First name').inputValue()).toBe('');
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
    const { page, agency, step, photograph, fault, button, field } = customer;
    const { press, goOn, type, see, read, seeAlert } = customer;
    await signUpToAddress(customer);
    await step('looks for an address that nobody knows', async () => {
      await field('Home address').pressSequentially('99 Nowhere');
      await seeAlert('Please review address');
      await photograph('sign-up unknown address');
    });
    await step('types the address in', async () => {
      await press('Manually input address');
      await type('Address', '99 Nowhere Road');
      await type('City', 'Toronto');
      await type('Province', 'o1');
      await seeAlert('Please review address');
      await photograph('sign-up wrong province');
      await type('Province', 'Ontario');
      await type('Postal code', 'm4m1k2');
      await field('Postal code').blur();
      expect(await field('Postal code').inputValue()).toBe('M4M 1K2');
      await goOn();
      await see('birthday');
    });
    await step('types a day that never was', async () => {
      await fillBirthday(customer, '02', '29', '1991');
      expect(await field('Day').getAttribute('aria-invalid')).toBe('true');
      expect(await button('Continue').isEnabled()).toBe(false);
    });
    await step('is too young', async () => {
      await fillBirthday(customer, '03', '15', '2020');
      await seeAlert('Account holder must be 18 years of age or older.');
    });
    await step('types the birthday and the phone number', async () => {
      await type('Year', '1990');
      await goOn();
      await see('phone number');
      const abroad = '+44 20 7946 0958';
      for (const enter of [
        () => type('Phone', abroad),
        () => field('Phone').pressSequentially(abroad),
      ]) {
        await type('Phone', '');
        await enter();
        await seeAlert('Please enter a 10-digit number.');
        expect(await button('Continue').isEnabled()).toBe(false);
      }
      await photograph('sign-up wrong phone number');
      await type('Phone', '');
      await field('Phone').pressSequentially('+1 416-555-0123');
      await goOn();
      await see('Confirmation');
      await photograph('sign-up confirmation');
    });
    await step('looks for the right address', async () => {
      await press('Address');
      await field('Home address').pressSequentially('5 - 21 Jump');
      await press('21 Jump Street, Toronto, ON, Canada');
      expect(await field('Enter unit no.').inputValue()).toBe('5');
      await goOn();
      await see('Confirmation');
      await read('5 - 21 Jump Street Toronto, ON M4M 1K2 Canada');
      const cutOff = await page
        .getByText(email)
        .evaluate((text) => text.scrollWidth - text.clientWidth);
      expect(cutOff).toBe(0);
    });
    await step('corrects the phone number', async () => {
      await press('Phone');
      await type('Phone number', '(416) 555-0199');
      await press('Done');
      await page.getByRole('group', { name: 'Phone, (416) 555-0199' }).waitFor();
    });
    await step('corrects the month of the birthday, with one digit', async () => {
      await press('Birthday');
      await type('Month', '4');
      await press('Done');
      await read('April 15, 1990');
    });
    await step('wants no offers', async () => {
      const offers = page.getByRole('checkbox');
      await offers.scrollIntoViewIfNeeded();
      await photograph('sign-up offers');
      await offers.click();
    });
    await step('goes back, and finds the corrected number and birthday', async () => {
      await customer.systemBack();
      await see('phone number');
      expect(await field('Phone').inputValue()).toBe('4165550199');
      await customer.systemBack();
      await see('birthday');
      expect(await field('Month').inputValue()).toBe('04');
      await goOn();
      await see('phone number');
      await goOn();
      await see('Confirmation');
    });
    await step('never gets the reply', async () => {
      fault('/users/profile', 'lose');
      await goOn();
      await seeAlert('Network request failed');
    });
    await step('sends it again, gets a reply without an id, and is at home', async () => {
      fault('/users/profile', 'odd', { reply: () => ({}) });
      // Nobody needs these to come in.
      for (const list of ['/travellers', '/property/list', '/card']) fault(list);
      await goOn();
      await read('Hi Marie');
    });
    const { user } = agency.accounts.get(email)!;
    // Purchases are kept under it.
    await page.waitForFunction((id) => localStorage.primary.includes(`"id":${id}`), user.id);
    expect(user).toMatchObject({
      first_name: 'Marie',
      last_name: 'Roy',
      address: '21 Jump Street',
      address2: '5',
      city: 'Toronto',
      province: 'ON',
      country: 'CA',
      postal: 'M4M1K2',
      birthday: '1990-04-15',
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
    const { page, agency, step, fault, button, field } = customer;
    const { press, goOn, goBack, type, see } = customer;
    await signUpToAddress(customer);
    await step('types the city while the map is still looking', async () => {
      fault('/maps/api/geocode/json', 'slow', { delay: 1000 });
      await field('Home address').pressSequentially('1 Elm');
      await press('1 Elm Street, Austin, TX, USA');
      await button('Manually input address').first().click();
      await type('City', 'Dallas');
      await page.waitForTimeout(1500);
      expect(await field('City').inputValue()).toBe('Dallas');
    });
    await step(
      'taps a wrong address and then another, and can’t go on with the wrong one',
      async () => {
        await goBack();
        await field('Home address').pressSequentially('1 Street');
        await press('1 Main Street, Houston, TX, USA');
        await field('City').waitFor();
        await goBack();
        fault('/maps/api/geocode/json', 'slow', { delay: 1000 });
        await press('1 Pine Street, Seattle, WA, USA');
        expect(await button('Continue').isEnabled()).toBe(false);
        await field('City').waitFor();
        expect(await field('City').inputValue()).toBe('Seattle');
      },
    );
    await step('adds the apartment while the map is still looking', async () => {
      await goBack();
      fault('/maps/api/geocode/json', 'slow', { delay: 3000 });
      fault('/maps/api/geocode/json', 'slow', { delay: 3000 });
      for (const typed of ['1 Pine', '12-1 Pine']) {
        await field('Home address').fill(typed);
        await press('1 Pine Street, Seattle, WA, USA');
      }
      await field('City').waitFor();
      expect(await field('Enter unit no.').inputValue()).toBe('12');
    });
    await step('finds a house number with a dash, which is no apartment', async () => {
      await goBack();
      await field('Home address').fill('37-25 Main');
      await press('37-25 Main Street, Flushing, NY, USA');
      await field('City').waitFor();
      expect(await field('Enter unit no.').inputValue()).toBe('');
    });
    await step('looks the same address up again', async () => {
      await goBack();
      await field('Home address').pressSequentially('1 Elm');
      await press('1 Elm Street, Austin, TX, USA');
      await goOn();
      await see('birthday');
      await fillBirthday(customer, '03', '15', '1990');
    });
    await step('goes back to the name', async () => {
      await goBack();
      expect(await field('ZIP code').inputValue()).toBe('78703');
      await goBack();
      expect(await field('Home address').inputValue()).toMatch('1 Elm Street, Austin');
      await goBack();
      expect(await field('Last name').inputValue()).toBe('Roy');
    });
    await step('goes on, and finds everything again', async () => {
      await goOn();
      await see('home address');
      expect(await field('Home address').inputValue()).toMatch('1 Elm Street, Austin');
      await goOn();
      await see('birthday');
      expect(await field('Year').inputValue()).toBe('1990');
      await goOn();
      await see('phone number');
    });
    expect(agency.accounts.get(email)?.user.city).toBe('');
  },
  livesIn('US'),
);

journey(
  'The answer to a registration gets lost',
  async (customer) => {
    const { step, fault, press, goOn, see, seeAlert } = customer;
    await step('never gets the reply', async () => {
      await openSignUp(customer);
      await fillAccount(customer);
      fault('/users/jwt/registration', 'lose');
      await goOn();
      await seeAlert('Network request failed');
    });
    await step('learns that the account is there', async () => {
      await goOn();
      await seeAlert('already registered');
    });
    await step('logs in and goes on', async () => {
      await press('Login');
      await fillAccount(customer);
      await press('Login');
      await see('your name');
    });
  },
  livesIn('CA'),
);

journey(
  'The sign-in expires before the profile is saved',
  async (customer) => {
    const { agency, step, field, press, goOn, type, see, seeAlert } = customer;
    await signUpToAddress(customer);
    await step('fills in the rest', async () => {
      await field('Home address').pressSequentially('21 Jump');
      await press('21 Jump Street, Toronto, ON, Canada');
      await goOn();
      await fillBirthday(customer, '03', '15', '1990');
      await goOn();
      await type('Phone', '4165550123');
      await goOn();
      await see('Confirmation');
    });
    await step('is told so, logs in and goes on', async () => {
      agency.accounts.get(email)?.tokens.clear();
      await goOn();
      await seeAlert('expired');
      await fillAccount(customer);
      await press('Login');
      await see('your name');
    });
  },
  livesIn('CA'),
);
