import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useEffect, useState, type ReactNode } from 'react';
import type { WindowProps } from './types';
import { useDismissal } from './useDismissal';
import { Window } from './Window';
import { AppOverlays } from '@/presentation/components/overlays/AppOverlays';
import { CustomModalProvider } from '@/presentation/components/overlays/customModal';
import { ErrorBoundary } from '@/presentation/components/overlays/ErrorBoundary';
import { BackHandlersContext, createBackHandlers } from '@/presentation/hooks/systemBack';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus } from '@/state/slices/ui';

type FullScreenModalProps = Pick<WindowProps, 'animationType'> & {
  visible?: boolean;
  /** Android's back button. */
  onRequestClose?: () => void;
  /** Called once the modal has gone. iOS can't present another modal before that. */
  onDismiss?: () => void;
  children?: ReactNode;
};

/** A flow over the current screen, with a modal host, loading overlay and toast of its own. */
export const FullScreenModal = ({
  visible = false,
  onRequestClose,
  onDismiss,
  animationType,
  children,
}: FullScreenModalProps) => {
  const dispatch = useAppDispatch();
  const [backHandlers] = useState(createBackHandlers);
  useEffect(() => {
    if (visible) dispatch(closeToastStatus());
  }, [visible, dispatch]);
  const handleDismiss = useDismissal(visible, onDismiss);

  const goBack = () => {
    if (!backHandlers.goBack()) onRequestClose?.();
  };
  return (
    <Window
      visible={visible}
      animationType={animationType}
      onRequestClose={goBack}
      onDismiss={handleDismiss}
    >
      <BackHandlersContext value={backHandlers}>
        {/* The modal covers the tab bar of the screen that opened it. */}
        <BottomTabBarHeightContext value={undefined}>
          <AppOverlays>
            <ErrorBoundary onClose={onRequestClose}>
              <CustomModalProvider>{children}</CustomModalProvider>
            </ErrorBoundary>
          </AppOverlays>
        </BottomTabBarHeightContext>
      </BackHandlersContext>
    </Window>
  );
};
