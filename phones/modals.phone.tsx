import { act, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { openApp } from './support/app';
import { links } from '@/platform/links/fake';

type Host = { type: unknown; props: { onDismiss: () => void } };

const presented = () => screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible);

/** Does what iOS does when a modal has slid away. */
const finishSliding = () =>
  act(() =>
    screen.root
      .findAll(({ type }: Host) => String(type) === 'RCTModalHostView')
      .forEach(({ props }: Host) => props.onDismiss()),
  );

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
