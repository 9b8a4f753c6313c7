import { useState, Fragment, type ReactElement } from 'react';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';

/** The one full-screen modal in which the profile's editors slide in. Render `modal` once. */
export const useSlideHost = () => {
  // The content stays after closing, because iOS shows it until it has slid away. The key gives each opening fresh state.
  const [shown, setShown] = useState<{ content: ReactElement; key: number }>();
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return {
    open: (content: ReactElement) => {
      setShown((earlier) => ({ content, key: (earlier?.key ?? 0) + 1 }));
      setVisible(true);
    },
    close,
    modal: (
      <FullScreenModal visible={isVisible} animationType="slide" onRequestClose={close}>
        <Fragment key={shown?.key}>{shown?.content}</Fragment>
      </FullScreenModal>
    ),
  };
};
