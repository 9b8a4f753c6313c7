import { act } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openApp } from './support/app';
import { finishSliding, presented } from './support/modals';
import { links } from '@/platform/links/fake';

test('A link waits until the open modal has gone, on any tab: iOS can’t present a second one beside it', async () => {
  const { account, press, find, pause, openTab, say } = await openApp();
  const systemBack = () => act(async () => presented()[0]!.props.onRequestClose());
  const slideAway = async () => {
    if (Platform.OS !== 'ios') return;
    await pause(1500);
    expect(presented().length).toBe(0);
    await finishSliding();
  };
  const followLink = async () => {
    const follow = links.onLink.mock.lastCall![0];
    act(() => follow('velko://product/TRAVEL_INSURANCE/TUGO-single_trip'));
    await pause(1500);
    expect(presented().length).toBe(1);
  };
  const openRewards = () => press('rewards:title');
  const openProfileEditor = async () => {
    await openTab('bottomtab:p:profile');
    await press(new RegExp(String(account.user.first_name)));
  };

  for (const openModal of [openRewards, openProfileEditor]) {
    await openModal();
    await followLink();

    await systemBack();
    await slideAway();
    await find('button', new RegExp(say('home:button:get_quote')));
    expect(presented().length).toBe(1);

    await systemBack();
    await slideAway();
  }

  // A legal document is a modal too, though it doesn't slide.
  await openTab('bottomtab:p:profile');
  await press('intro:p:privacy_policy', 'link');
  await followLink();
  await systemBack();
  await press('home:button:get_quote');

  // Android ends an app that draws a native stack in a modal.
  const nativePages = presented()[0]!.findAll(
    (node: { type: unknown }) => String(node.type) === 'RNSScreen',
  );
  expect(nativePages.length > 0).toBe(Platform.OS === 'ios');
});
