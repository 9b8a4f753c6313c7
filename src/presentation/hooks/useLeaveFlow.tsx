import { useCloseFlow } from './useCloseFlow';
import { useCustomModalContext } from '@/presentation/components/overlays/customModal';
import { ExitConfirmModal } from '@/presentation/components/overlays/ExitConfirmModal';

/** Returns the handler for a flow's close button: it asks first, and "Yes" closes the flow or runs `onYes` instead. */
export const useLeaveFlow = (onYes?: () => void) => {
  const { openCustomModal, closeCustomModal } = useCustomModalContext();
  const closeModalHandler = useCloseFlow();
  return () =>
    openCustomModal?.({
      visibleCustomModal: true,
      childrenCustomModal: (
        <ExitConfirmModal
          onClose={() => {
            closeCustomModal?.();
            (onYes ?? closeModalHandler)();
          }}
          onCancel={closeCustomModal}
        />
      ),
    });
};
