import { act, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { inDays } from '../journeys/support/texts';
import { listOf } from '../server/accounts';
import { openApp } from './support/app';
import { finishSliding, isClosed, presented } from './support/modals';

test('A traveller adds a child, corrects the address, and is asked before back closes the product', async () => {
  const { press, tick, type, see, goOn, isReady, openProduct, account } = await openApp();
  await openProduct('singleTrip');
  await press('select_travellers:button:add_traveller');
  await type('signup_confirmation:p:first_name', 'luc');
  await type('signup_name:p:label_lastname', 'Roy');
  await goOn();
  await tick('beneficiaries_relationship:modal:p:child');
  await goOn();
  await type('p:month', '02');
  await type('p:day', '03');
  await type('p:year', String(inDays(0).year() - 10));
  await goOn();
  await tick(/Same as my address/);
  await goOn();
  await see('contact info');
  await goOn();

  // The address form comes back with what was entered.
  await press(/Main Street/);
  await type('City', 'Ottawa');
  await goOn();
  await see('contact info');
  await goOn();
  await press('profile:button:save');
  await waitFor(() => expect(presented().length).toBe(1));
  if (Platform.OS === 'ios') await finishSliding();
  await tick('Luc');
  expect(listOf(account, 'travellers')).toMatchObject([
    { first_name: 'Luc', relationship: 'CHILD', address: '10 Main Street', city: 'Ottawa' },
  ]);

  await isReady();
  await act(async () => presented()[0]!.props.onRequestClose());
  await press('yes');
  await isClosed();
});
