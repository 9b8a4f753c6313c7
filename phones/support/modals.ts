import { act, screen, waitFor } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';

type Host = { type: unknown; props: { onDismiss: () => void } };

export const presented = () =>
  screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible);

/** Does what iOS does when a modal has slid away. */
export const finishSliding = () =>
  act(async () =>
    screen.root
      .findAll(({ type }: Host) => String(type) === 'RCTModalHostView')
      .forEach(({ props }: Host) => props.onDismiss()),
  );

/** Waits until no modal is open, and on iOS lets the last one slide away. */
export const isClosed = async () => {
  await waitFor(() => expect(presented().length).toBe(0));
  if (Platform.OS === 'ios') await finishSliding();
};
