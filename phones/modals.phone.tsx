import { act } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openApp } from './support/app';
import { finishSliding, presented } from './support/modals';
import { links } from '@/platform/links/fake';

test('A link waits until the modal before it has gone, however long that takes', async () => {
  const { press, see, pause } = await openApp();
  await press('rewards:title');
  await see('rewards:title');
  const follow = links.onLink.mock.lastCall![0];
  act(() => follow('velko://product/TRAVEL_INSURANCE/TUGO-single_trip'));
  await press('button:close');

  if (Platform.OS === 'ios') {
    await pause(1500);
    expect(presented()).toHaveLength(0);
    await finishSliding();
  }
  await press('home:button:get_quote');
  expect(presented()).toHaveLength(1);
});
