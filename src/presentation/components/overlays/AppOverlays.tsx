import type { ReactNode } from 'react';
import { Covered } from './Covered';
import { useIsModalOpen } from './FullScreenModal/useDismissal';
import { LoadingModal } from './LoadingModal';
import { TapShield } from './TapShield';
import { Toast } from './Toast';
import { useIsGoingBack } from '@/presentation/hooks/backPresses';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { useTakesLong } from '@/presentation/hooks/useTakesLong';
import { isIOS } from '@/presentation/theme/device';
import { leaveLoadingStep } from '@/services/http/loadingStep';
import { useAppSelector } from '@/state/hooks';

/**
 * System back does nothing while the app waits for the server, unless the customer can leave what loads, and for a moment
 * after each press.
 */
const stay = () => undefined;

type AppOverlaysProps = {
  /** Not for the native modals, which cover the root and its overlays. */
  isRoot?: boolean;
  children: ReactNode;
};

/**
 * What one window shows, below the loading overlay and the toast. A native modal covers those of the root, so it has its
 * own, and the root draws none meanwhile.
 */
export const AppOverlays = ({ isRoot = false, children }: AppOverlaysProps) => {
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  const onlyReads = useAppSelector((state) => state.ui.loadingStep === 'reads');
  const leave = useTakesLong(isLoading) && onlyReads ? leaveLoadingStep : undefined;
  const isGoingBack = useIsGoingBack();
  useSystemBack(backPriority.loading, isLoading || isGoingBack ? (leave ?? stay) : undefined);
  const isModalOpen = useIsModalOpen();
  return (
    <>
      <Covered when={isLoading}>{children}</Covered>
      {!(isRoot && isModalOpen) && (
        <>
          {/* A new one when a modal has closed. On iOS the second tap of two comes while it still slides away. */}
          {!isIOS && <TapShield />}
          <LoadingModal onLeave={leave} />
          <Toast />
        </>
      )}
    </>
  );
};
