import { act } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openApp } from './support/app';
import { finishSliding, presented } from './support/modals';
import { links } from '@/platform/links/fake';

test('A link waits for the modal of another tab: iOS can’t present a second one beside it', async () => {
  const { account, press, say, pause } = await openApp();
  await press(new RegExp(say('bottomtab:p:profile')), Platform.OS === 'ios' ? 'button' : 'tab');
  await press(new RegExp(String(account.user.first_name)));
  const follow = links.onLink.mock.lastCall![0];
  act(() => follow('velko://product/TRAVEL_INSURANCE/TUGO-single_trip'));
  await pause(1500);
  expect(presented()).toHaveLength(1);

  await act(async () => presented()[0]!.props.onRequestClose());
  if (Platform.OS === 'ios') {
    await pause(1500);
    expect(presented()).toHaveLength(0);
    await finishSliding();
  }
  await press('home:button:get_quote');
  expect(presented()).toHaveLength(1);
});
