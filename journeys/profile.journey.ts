import { listOf } from '../server/accounts';
import { birthdayAt } from '../server/customers';
import { dayjs } from '../src/domain/dates';
import { journey, type Customer } from './support/journey';

const openProfile = async ({ openTab, see }: Customer) => {
  await openTab('bottomtab:p:profile');
  await see('profile:payment_methods');
};

const typeBirthday = async ({ type }: Customer, date: string) => {
  const [year = '', month = '', day = ''] = date.split('-');
  await type('p:month', month);
  await type('p:day', day);
  await type('p:year', year);
};

/** Opens a row of a form, which is named by its label and then its value. */
const openRow = ({ tap, find, pattern }: Customer, label: string) =>
  tap(find('button', pattern(label, 'start')));

journey(
  'A customer changes their profile, password and language',
  async (customer) => {
    const { step, photograph, account, fault, page } = customer;
    const { press, tap, find, button, type, see, seeAlert, read, tick, isClosed } = customer;
    const openEditor = () => tap(find('button', 'Marie'));

    await step('opens the profile', async () => {
      await openProfile(customer);
      await photograph('profile');
      await openEditor();
      await see('profile:p:title');
      await photograph('profile editor');
    });
    await step('changes name, phone number, address and birthday', async () => {
      await type('profile:p:phone', '604 555 019');
      await type('profile:p:last_name', '');
      expect(await button('profile:button:save').isDisabled()).toBe(true);
      await type('profile:p:last_name', 'Tremblay');
      await seeAlert('phone:p:ten_digits');
      await photograph('profile phone number');
      await type('profile:p:phone', '+1 604 555 0199');

      await openRow(customer, 'profile:p:address');
      await see('traveller_address:p:title');
      await press('address:link:label_manual_input');
      await type('profile:p:address', '25 King Street');
      await type('address:p:city', 'Ottawa');
      await type('address:p:province', 'ON');
      await type('address:p:postal', 'K1A 0B1');
      await press('profile:button:save');

      await openRow(customer, 'profile:p:birthday');
      await typeBirthday(customer, birthdayAt(17));
      await seeAlert('profile:p:age_limits');
      expect(await button('button:done').isDisabled()).toBe(true);
      await photograph('profile birthday');
      await typeBirthday(customer, '1990-03-07');
      await press('button:done');
    });
    const changeOnAnotherPhone = (fields: Partial<typeof account.user>) =>
      Object.assign(account.user, fields);
    await step('keeps the edits when saving fails, and saves again', async () => {
      changeOnAnotherPhone({ first_name: 'Marie-Anne' });
      fault('/users/profile', 'fail', { text: 'Please try later.' });
      await press('profile:button:save');
      await seeAlert('Please try later.');
      await press('profile:button:save');
      await seeAlert('profile:p:profile_updated');
      await read('March 07, 1990');
    });
    expect(account.user).toMatchObject({
      last_name: 'Tremblay',
      mobile: '6045550199',
      birthday: '1990-03-07',
      address: '25 King Street',
      postal: 'K1A0B1',
    });

    await step('changes the password', async () => {
      await openEditor();
      await openRow(customer, 'profile:p:change_password');
      await type('profile:p:new_password', 'another password');
      await type('profile:p:confirm_new_password', 'another passwort');
      expect(await button('profile:p:change_password').isDisabled()).toBe(true);
      await photograph('profile password');
      await type('profile:p:confirm_new_password', 'another password');
      await press('profile:p:change_password');
      await seeAlert('profile:p:password_updated');
      await isClosed();
    });
    expect(account.password).toBe('another password');

    await step('subscribes to e-mails, which fails at first', async () => {
      changeOnAnotherPhone({ address: '8 Elm Street' });
      const marketing = (checked: boolean) =>
        find('switch', 'profile:marketing_emails', { checked });
      fault('/users/profile', 'fail', { text: 'Not now.' });
      await tap(marketing(false));
      await seeAlert('Not now.');
      const saved = page.waitForResponse('**/users/profile*');
      await tap(marketing(false));
      await saved;
      await marketing(true).waitFor();
    });
    await step('finds the technical information', async () => {
      await page.getByText(/^v\d/).click({ delay: 2500 });
      await see('Screens and events');
      await photograph('profile technical');
      await press('button:close');
      await isClosed();
    });
    await step('switches to French at the second try', async () => {
      await tick('p:french');
      await press('no');
      await customer.isTicked('p:english');
      await tick('p:french');
      await photograph('profile language');
      await press('yes');
      await find('tab', 'Accueil', { selected: true }).waitFor();
      await customer.openTab('Profil');
      await read('7 mars 1990');
    });
    expect(account.user).toMatchObject({
      language: 'fr',
      is_subscribed: true,
      first_name: 'Marie-Anne',
      last_name: 'Tremblay',
      address: '8 Elm Street',
    });
  },
  { customer: {} },
);

journey(
  'A customer adds and removes a card, and adds, changes and deletes a family member, in French',
  async (customer) => {
    const { step, photograph, account, fault } = customer;
    const { press, tap, find, type, goOn, goBack, tick, seeAlert, isClosed } = customer;
    await step('adds a card', async () => {
      await openProfile(customer);
      await photograph('profile fr');
      await press('profile:add_payment_method');
      await type('quote_payment:p:cc_number_text', '5555 5555 5555 4444');
      await type('quote_payment:p:cc_expiry_mmyy_text', '04/40');
      await type('quote_payment:p:cc_cvc_text', '123');
      await photograph('profile add card');
      await press('quote_payment:button:add_card');
      await seeAlert('payment_cards:p:added');
      await find('button', '4444').waitFor();
    });
    await step('removes the old one, though the first reply is lost', async () => {
      await tap(find('button', '4242'));
      // Or nothing but asterisks, where the agency doesn’t know it.
      await customer.read(/^(12\/2040|[*/]+)$/);
      await photograph('profile card');
      await press('payment_cards:button:delete');
      await photograph('profile remove card');
      fault('/card/*', 'lose');
      await press('button:confirm');
      await seeAlert('error:p:network');
      await tap(find('button', '4242'));
      await press('payment_cards:button:delete');
      await press('button:confirm');
      await find('button', '4444').waitFor();
      expect(await find('button', '4242').count()).toBe(0);
    });
    expect(listOf(account, 'cards')).toMatchObject([{ last4: '4444' }]);

    const chooseRelationship = async (relationship: Parameters<typeof tick>[0]) => {
      await openRow(customer, 'traveller:p:relationship');
      await tick(relationship);
      await press('button:confirm');
    };
    await step('adds a parent, who is the spouse after all', async () => {
      await press('select_travellers:button:add_family_member');
      await find('textbox').first().fill('Luc');
      await find('textbox').last().fill('Roy');
      await goOn();
      await tick('beneficiaries_relationship:modal:p:parent');
      await goOn();
      await typeBirthday(customer, birthdayAt(40));
      await goOn();
      await customer.see('traveller_address:p:title');
      await press('address:link:label_manual_input');
      await type('profile:p:address', '25 rue King');
      await type('address:p:city', 'Ottawa');
      await type('address:p:province', 'Ontario');
      await type('address:p:postal', 'K1A 0B1');
      await goOn();
      await customer.see('add_member:email_phone:p:title');
      // Back past both sides of the address form, which still has the address afterwards.
      for (let page = 0; page < 3; page += 1) await goBack();
      await customer.see('traveller:p:birthday_title');
      await goOn();
      await goOn();
      await type('profile:p:email', 'luc@velko.example');
      await goOn();
      await chooseRelationship('beneficiaries_relationship:modal:p:spouse');
      await find('button', '10 Main Street').waitFor();
      await chooseRelationship('beneficiaries_relationship:modal:p:parent');
      await find('button', '25 rue King').waitFor();
      await chooseRelationship('beneficiaries_relationship:modal:p:spouse');
      await photograph('profile new spouse');
      await press('profile:button:save');
      await seeAlert('travellers:p:traveller_add');
    });
    const { address, city, province } = account.user;
    expect(listOf(account, 'travellers')).toMatchObject([{ address, city, province }]);
    await step('is told when a change doesn’t arrive', async () => {
      await tap(find('button', 'Luc Roy'));
      fault('/travellers/*', 'lose');
      await press('profile:button:save');
      await seeAlert('error:p:network');
      await isClosed();
    });
    await step('changes him', async () => {
      await tap(find('button', 'Luc Roy'));
      await type('signup_confirmation:p:first_name', 'Lucas');
      await photograph('profile member');
      await openRow(customer, 'traveller:p:relationship');
      await tick('beneficiaries_relationship:modal:p:other');
      await customer.isTicked('beneficiaries_relationship:modal:p:other');
      await press('button:confirm');
      await openRow(customer, 'profile:p:address');
      await customer.field('address:p:label_home_address').pressSequentially('21 Jump');
      await press('21 Jump Street, Toronto, ON, Canada');
      await press('profile:button:save');
      await press('profile:button:save');
      await seeAlert('travellers:p:traveller_updated');
    });
    expect(listOf(account, 'travellers')).toMatchObject([
      {
        first_name: 'Lucas',
        relationship: 'OTHER',
        email: 'luc@velko.example',
        address: '21 Jump Street',
        full_address: '21 Jump Street Toronto, ON M4M 1K2 Canada',
      },
    ]);
    await step('deletes him', async () => {
      await tap(find('button', 'Lucas Roy'));
      await press('button:delete');
      await customer.see('travellers:p:delete_title');
      await photograph('profile delete member');
      await press('button:delete');
      await seeAlert('travellers:p:traveller_deleted');
      expect(await find('button', 'Lucas').count()).toBe(0);
    });
    expect(listOf(account, 'travellers')).toEqual([]);
  },
  { locale: 'fr-CA', window: 'small', customer: {} },
);

journey(
  'A customer in the USA adds, changes and deletes a pet',
  async (customer) => {
    const { step, photograph, account, fault } = customer;
    const { press, tap, find, button, type, goOn, tick, see, seeAlert, isClosed } = customer;
    const birthday = birthdayAt(3);

    await step('names the pet', async () => {
      await openProfile(customer);
      expect(await customer.choice('p:english').count()).toBe(0);
      await customer.openTab('profile:my_pets');
      await press('profile:add_pets');
      await type('us:pet_insurance:add_pet:p:pet_name', 'Rex');
      await photograph('pet name');
      await goOn();
      await see('us:pet_insurance:add_pet:p:cat_or_dog');
      await photograph('pet type');
      // The second tap must not answer the next question.
      await customer.choice('us:pet_insurance:add_pet:p:dog').dblclick();
      await see('us:pet_insurance:add_pet:p:boy_or_girl');
      await tick('us:pet_insurance:add_pet:p:boy');
    });
    await step('corrects a birth date that is too recent', async () => {
      const month = find('textbox', 'p:month');
      await month.pressSequentially('3');
      await month.blur();
      expect(await month.inputValue()).toBe('03');
      await month.clear();
      await month.pressSequentially('12');
      expect(await month.inputValue()).toBe('12');
      await typeBirthday(customer, dayjs().subtract(40, 'day').format('YYYY-MM-DD'));
      await seeAlert('us:pet_insurance:add_pet:p:birth_date_warning');
      expect(await button('button:continue').isDisabled()).toBe(true);
      await photograph('pet birthday');
      await typeBirthday(customer, birthday);
      await goOn();
    });
    await step('finds no such breed', async () => {
      await see('us:pet_insurance:add_pet:p:dog_type');
      await photograph('pet breed');
      await type('p:type_to_search', 'Wolf');
      expect(await button('button:continue').isDisabled()).toBe(true);
      await tap(find('button', 'us:pet_insurance:p:mixed_breed'));
      await goOn();
    });
    await step('saves the pet at the third try, and only once', async () => {
      await see('us:pet_insurance:add_pet:p:neutered');
      await photograph('pet neutered');
      await press('yes');
      await see('us:pet_insurance:p:service_animal');
      fault('/property', 'fail', { text: 'Please try later.' });
      await press('no');
      await seeAlert('Please try later.');
      fault('/property', 'lose');
      fault('/property/list', 'lose');
      await press('yes');
      await seeAlert('error:p:network');
      await press('no');
      await find('button', 'Rex 3 years').waitFor();
      await photograph('pet list');
    });
    const pet = {
      species: 'DOG',
      gender: 'M',
      birthday,
      breed: 'Mixed Breed',
      is_neutered: true,
      is_medical_service_pet: false,
    };
    expect(listOf(account, 'pets')).toMatchObject([{ name: 'Rex', pet }]);

    await step('changes the pet', async () => {
      await tap(find('button', 'Rex'));
      await type('us:pet_insurance:add_pet:p:pet_name', 'Rexa');
      await photograph('pet editor');
      await openRow(customer, 'us:pet_insurance:edit:p:gender');
      await tick('p:female');
      await photograph('pet gender');
      await press('button:confirm');
      await openRow(customer, 'us:pet_insurance:edit:p:breed');
      await type('p:type_to_search', 'bea');
      await press('Beagle');
      await goOn();
      await openRow(customer, 'profile:p:birthday');
      await typeBirthday(customer, birthdayAt(5));
      // Only Done takes the date.
      await customer.systemBack();
      await press('profile:button:save');
      await find('button', 'Rexa').waitFor();
    });
    expect(listOf(account, 'pets')).toMatchObject([
      { name: 'Rexa', pet: { ...pet, gender: 'F', breed: 'Beagle' } },
    ]);
    await step('deletes the pet', async () => {
      await tap(find('button', 'Rexa'));
      await press('button:delete');
      await see('travellers:p:delete_title');
      await press('button:delete');
      await isClosed();
      expect(await find('button', 'Rexa').count()).toBe(0);
    });
    expect(listOf(account, 'pets')).toEqual([]);
  },
  { locale: 'en-US', window: 'small', customer: {} },
);

journey(
  'A customer asks to delete their account, and stays signed in until that is accepted',
  async (customer) => {
    const { step, photograph, account, fault, press, seeAlert, button } = customer;
    const requestDeletion = async () => {
      await press('profile:delete_my_account');
      await customer.see('profile:p:delete_account_title');
      await photograph('profile delete account');
      await press('profile:delete_account_button');
    };
    await step('is refused', async () => {
      await openProfile(customer);
      fault('/user/delete-account', 'fail', { text: 'You still have an active policy.' });
      await requestDeletion();
      await seeAlert('You still have an active policy.');
      await button('sidemenu:p:logout').waitFor();
    });
    expect(listOf(account, 'requests')).toEqual([]);
    await step('asks again', async () => {
      await requestDeletion();
      await seeAlert('profile:p:request_sent_message');
      await button('Sign up with Email').waitFor();
    });
    expect(listOf(account, 'requests')).toMatchObject([{ kind: 'deletion' }]);
  },
  { customer: {} },
);
