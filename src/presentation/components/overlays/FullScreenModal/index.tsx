import { useEffect } from 'react';
import type { WindowProps } from './types';
import { Window } from './Window';
import { CustomModalProvider } from '@/presentation/components/overlays/customModal';
import { ErrorBoundary } from '@/presentation/components/overlays/ErrorBoundary';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus } from '@/state/slices/ui';

/** A flow or a form over the current screen, with a popup host of its own. */
export const FullScreenModal = ({ children, ...props }: WindowProps) => {
  const { visible, onRequestClose } = props;
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (visible) dispatch(closeToastStatus());
  }, [visible, dispatch]);
  return (
    <Window {...props}>
      <ErrorBoundary onClose={onRequestClose}>
        <CustomModalProvider>{children}</CustomModalProvider>
      </ErrorBoundary>
    </Window>
  );
};
