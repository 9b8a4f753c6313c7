import { act, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

type Host = { type: unknown; props: { onDismiss: () => void } };

export const presented = () =>
  screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible);

/** Does what iOS does when a modal has slid away. */
export const finishSliding = () =>
  act(() =>
    screen.root
      .findAll(({ type }: Host) => String(type) === 'RCTModalHostView')
      .forEach(({ props }: Host) => props.onDismiss()),
  );
