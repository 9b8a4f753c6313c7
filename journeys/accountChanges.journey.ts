import { keep, listOf, newId, type Person } from '../server/accounts';
import { birthdayAt, login } from '../server/customers';
import { quotesOf } from '../server/quotes';
import { addSamplePolicy } from '../server/samplePolicies';
import type { Pet } from '../src/domain/pets';
import { askForSignature } from './support/checkout';
import { covers } from './support/customer';
import { journey, type Customer } from './support/journey';
import { inDays } from './support/texts';

const openProfile = async ({ openTab, see }: Customer) => {
  await openTab('bottomtab:p:profile');
  await see('profile:payment_methods');
};
const relative = ({ account, find }: Customer, first_name: string) => ({
  record: () =>
    listOf<Person>(account, 'travellers').find((person) => person.first_name === first_name)!,
  row: find('button', first_name),
});

journey(
  'Who completes the profile of an account that an agent opened finds their family, pet and card',
  async (customer) => {
    const { step, press, type, goOn, see, read, find, field } = customer;
    await step('signs in', async () => {
      await press(/Log in/);
      await type('Enter your e-mail', login.email);
      await type('Password', login.password);
      await press('Login');
      await see('name');
    });
    await step('completes the profile', async () => {
      await type('First name', 'Marie');
      await type('Last name', 'Roy');
      await goOn();
      await field('Home address').pressSequentially('1 Elm');
      await press('1 Elm Street, Austin, TX, USA');
      await goOn();
      await type('Month', '03');
      await type('Day', '15');
      await type('Year', '1990');
      await goOn();
      await type('Phone', '5125550123');
      await goOn();
      await see('Confirmation');
      await goOn();
      await read('Hi Marie');
    });
    await step('finds everything in the profile', async () => {
      await openProfile(customer);
      await find('button', 'Luc Roy').waitFor();
      await find('button', '4242').waitFor();
      await customer.openTab('profile:my_pets');
      await find('button', 'Rex').waitFor();
    });
  },
  {
    locale: 'en-US',
    customer: {
      signedIn: false,
      user: { birthday: null },
      family: [{ first_name: 'Luc', age: 9 }],
    },
    prepare: (_, account) => addPet(account),
  },
);

const addPet = (account: Customer['account']) =>
  keep(account, 'pets', {
    id: newId(),
    name: 'Rex',
    pet: { species: 'DOG', gender: 'M', breed: 'Beagle', birthday: birthdayAt(3) },
  } as Pet & { id: number });

journey(
  'What an agent changes is there when the app comes back, and stays when the customer changes something else',
  async (customer) => {
    const { step, account, page, comeBack, tap, find, type, press, openTab, seeAlert } = customer;
    const mother = relative(customer, 'Rosa');
    await step('finds the child that the agent has added when the line is back', async () => {
      await openProfile(customer);
      keep<Person>(account, 'travellers', {
        ...mother.record(),
        id: newId(),
        first_name: 'Luc',
        relationship: 'CHILD',
      });
      await page.context().setOffline(true);
      await comeBack();
      await page.context().setOffline(false);
      await find('button', 'Luc Roy').waitFor();
    });
    await step('finds the pet that the agent has added when the app comes back', async () => {
      addPet(account);
      // A part of the address that the agency doesn’t know signs nobody out.
      Object.assign(account.user, { city: null });
      await comeBack();
      await openTab('profile:my_pets');
      await find('button', 'Rex').waitFor();
    });
    await step('renames the pet, whose breed the agent has corrected', async () => {
      const [pet] = listOf<Pet & { id: number }>(account, 'pets');
      pet!.pet.breed = 'Poodle';
      await tap(find('button', 'Rex'));
      await type('us:pet_insurance:add_pet:p:pet_name', 'Max');
      await press('profile:button:save');
      await find('button', 'Max').waitFor();
      expect(listOf(account, 'pets')).toMatchObject([{ name: 'Max', pet: { breed: 'Poodle' } }]);
    });
    await step('corrects the name of the mother, whose age the agent has corrected', async () => {
      await openTab('manage_family:p:title');
      mother.record().birthday = birthdayAt(76);
      await tap(mother.row);
      await type('signup_confirmation:p:last_name', 'Lima');
      await press('profile:button:save');
      await seeAlert('travellers:p:traveller_updated');
      await find('button', 'Rosa Lima 76').waitFor();
      expect(mother.record()).toMatchObject({ last_name: 'Lima', birthday: birthdayAt(76) });
    });
  },
  {
    locale: 'en-US',
    customer: { family: [{ first_name: 'Rosa', age: 58, relationship: 'PARENT' }] },
  },
);

journey(
  'Who was added together with a cart signs in their own name, also on a slow line',
  async ({ account, page, step, openCart, press, read, fault }) => {
    const luc = keep<Person>(account, 'travellers', {
      ...listOf<Person>(account, 'travellers')[0]!,
      id: newId(),
      first_name: 'Luc',
    });
    await askForSignature(page, luc.id);
    fault('/travellers', 'slow', { delay: 2000 });
    await step('is named in the question', async () => {
      await openCart();
      await press('button:buy_now');
      await read('I, Luc Roy, agree and sign');
    });
  },
  {
    customer: {
      family: [{ first_name: 'Rosa', age: 58, relationship: 'PARENT' }],
      cart: [covers.visitor],
    },
  },
);

journey(
  'Credit that has paid for a cart is spent, also while the agency is slow to say so',
  async (customer) => {
    const { account, page, step, openCart, pay, press, type, fault, isClosed } = customer;
    const balance = (amount: string) => page.getByText(amount, { exact: true }).waitFor();
    await step('opens the cart', openCart);
    await step('pays', pay);
    await step('redeems a code before the new balance has arrived', async () => {
      fault('/user', 'slow', { delay: 2000 });
      await press('button:close');
      await isClosed();
      await customer.openTab('bottomtab:p:home');
      await press('Velko Rewards');
      await type('Enter code', 'friend25');
      await press('Redeem');
      await balance('25.');
    });
    await page.waitForTimeout(2500);
    await balance('25.');
    expect(account.user.credit_balance).toBe(25);
  },
  { customer: { user: { credit_balance: 10 }, cart: [covers.visitor] } },
);

journey(
  'A couple that has moved travels together',
  async (customer) => {
    const { account, step, begin, answerQuestions, pickDay, press, see } = customer;
    await step('is priced for the new home', async () => {
      account.user.province = 'FL';
      relative(customer, 'Paul').record().province = 'FL';
      await begin('usTrip', 'Marie', 'Paul');
      await answerQuestions('usTrip');
      await pickDay(inDays(5));
      await pickDay(inDays(9));
      await press(/^Confirm/i);
      await see('travel_medical:p:international_title');
    });
  },
  {
    locale: 'en-US',
    customer: { family: [{ first_name: 'Paul', age: 40, relationship: 'SPOUSE' }] },
  },
);

journey(
  'A payment that failed while the app was away shows on the policy',
  async ({ account, step, openTab, read, comeBack }) => {
    await step('looks at the policies', async () => {
      await openTab('bottomtab:p:my_policies');
      await read('ca:my_policies:my_policies:p:active');
    });
    await step('comes back to them', async () => {
      quotesOf(account)[0]!.card!.last4 = '0002';
      await comeBack();
      await read('ca:my_policies:my_policies:p:payment_error');
    });
  },
  { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'life') },
);
