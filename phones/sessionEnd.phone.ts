import { login } from '../server/customers';
import { openApp } from './support/app';
import { countDeadPictures, presented } from './support/modals';

test('A session that ends in a form over a product or in a modal that still opens closes them, and the next one opens products again', async () => {
  const { press, tick, type, see, goOn, openProduct, account, agency } = await openApp();
  const logIn = async () => {
    await press(/Log in/);
    await type('signup:p:label_email', login.email);
    await type('signup:p:label_login_password', login.password);
    await press('signup:p:text_login');
  };
  const addChild = async () => {
    await openProduct('singleTrip');
    await press('select_travellers:button:add_traveller');
    await type('signup_confirmation:p:first_name', 'luc');
    // iOS leaves the outer of two nested modals frozen when both close at once.
    expect(presented().length).toBe(1);
  };
  await addChild();
  await type('signup_name:p:label_lastname', 'Roy');
  await goOn();
  await tick('beneficiaries_relationship:modal:p:child');
  await goOn();
  await type('p:month', '02');
  await type('p:day', '03');
  await type('p:year', '2020');
  await goOn();
  await tick(/Same as my address/);
  await goOn();
  await see('contact info');
  await goOn();
  account.tokens.clear();
  await press('profile:button:save');

  await logIn();
  agency.faults.push({ path: '/referral-link', kind: 'fail', text: 'Error decoding signature.' });
  await press('rewards:title');

  await logIn();
  expect(countDeadPictures()).toBe(0);
  await addChild();
});
