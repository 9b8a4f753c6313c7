import { screen, waitFor } from '@testing-library/react-native';
import { openApp } from './support/app';
import { isClosed, presented } from './support/modals';
import { listOf } from '../server/accounts';
import { dayjs } from '@/domain/dates';
import { alert } from '@/platform/alert/fake';
import { links } from '@/platform/links/fake';

test('The profile’s editors and popups open and close, and the customer logs out', async () => {
  // The agency sends null for what it doesn't know of a person.
  const unknown = {
    last_name: null,
    birthday: null,
    relationship: null,
    email: null,
    mobile: null,
    address2: null,
    postal: null,
  } as object;
  const { account, press, see, say, type, tick, goOn, find, isReady, openTab } = await openApp({
    country: 'US',
    family: [{ first_name: 'Luc', age: 12, address: '10 Main Street', ...unknown }],
  });
  const openRow = (label: Parameters<typeof say>[0]) => press(new RegExp(`^${say(label)}`, 'i'));

  await openTab('bottomtab:p:profile');
  await press(new RegExp(String(account.user.first_name)));
  await openRow('profile:p:birthday');
  await type('p:year', '1980');
  await press('button:done');
  await openRow('profile:p:change_password');
  // The password page closes together with the editor, which iOS can't do with two modals.
  expect(presented().length).toBe(1);
  await type('profile:p:new_password', 'another password');
  await type('profile:p:confirm_new_password', 'another password');
  await press('profile:p:change_password');
  await isClosed();
  expect(account.password).toBe('another password');

  expect(screen.queryByText(/null/)).toBeNull();
  await press(/Luc/);
  await type('signup_confirmation:p:first_name', 'Lucas');
  await type('signup_name:p:label_lastname', 'Roy');
  await openRow('profile:p:birthday');
  await type('p:month', '02');
  await type('p:day', '03');
  await type('p:year', '2015');
  await press('button:done');
  await press('profile:button:save');
  await isClosed();
  expect(listOf(account, 'travellers')).toMatchObject([
    { first_name: 'Lucas', last_name: 'Roy', birthday: '2015-02-03', relationship: 'OTHER' },
  ]);

  await press('profile:my_pets', 'tab');
  await press('profile:add_pets');
  await type('us:pet_insurance:add_pet:p:pet_name', 'Rex');
  await goOn();
  await tick('us:pet_insurance:add_pet:p:dog');
  await tick('us:pet_insurance:add_pet:p:boy');
  await type('p:month', '01');
  await type('p:day', '01');
  await type('p:year', String(dayjs().year() - 3));
  await goOn();
  await press('Boxer');
  await goOn();
  await see('us:pet_insurance:add_pet:p:neutered');
  await press('yes');
  await see('us:pet_insurance:p:service_animal');
  await press('no');
  await isClosed();

  await press(/Rex/);
  await openRow('us:pet_insurance:edit:p:breed');
  await type('p:type_to_search', 'Beagle');
  await goOn();
  await waitFor(() => expect(presented().length).toBe(1));
  await press('profile:button:save');
  await isClosed();
  expect(listOf(account, 'pets')).toMatchObject([
    { name: 'Rex', pet: { breed: 'Beagle', is_neutered: true, is_medical_service_pet: false } },
  ]);

  await press(/4242/);
  await press('payment_cards:button:delete');
  await press('button:confirm');
  await waitFor(() => expect(listOf(account, 'cards')).toEqual([]));
  await isReady();
  expect(screen.queryByText(/4242/)).toBeNull();

  links.openSettings.mockResolvedValueOnce(false);
  await press('profile:change');
  expect(alert.show).toHaveBeenCalledWith(
    expect.objectContaining({ title: say('link_failed:settings') }),
  );

  await press('sidemenu:p:logout');
  await press('yes');
  await find('button', /Sign up with Email/);
});
