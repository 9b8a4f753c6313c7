import { useCloseFlow } from './useCloseFlow';
import { usePopup } from './usePopup';
import { ExitConfirmModal } from '@/presentation/components/overlays/ExitConfirmModal';

/** Returns the handler for a flow's close button: it asks first, and "Yes" closes the flow or runs `onYes` instead. */
export const useLeaveFlow = (onYes?: () => void) => {
  const popup = usePopup();
  const closeModalHandler = useCloseFlow();
  return () =>
    popup.open(
      <ExitConfirmModal
        onClose={() => {
          popup.close();
          (onYes ?? closeModalHandler)();
        }}
        onCancel={popup.close}
      />,
    );
};
