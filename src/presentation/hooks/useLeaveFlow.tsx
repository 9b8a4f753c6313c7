import { useIsFocused } from '@react-navigation/native';
import { backPriority, useSystemBack } from './systemBack';
import { useCloseFlow } from './useCloseFlow';
import { usePopup } from './usePopup';
import { ExitConfirmModal } from '@/presentation/components/overlays/ExitConfirmModal';

/**
 * Returns the handler for a flow's close button: it asks first, and "Yes" closes the flow or runs `onYes` instead. System
 * back asks too where it would close the flow: on a product's first page.
 */
export const useLeaveFlow = (onYes?: () => void) => {
  const popup = usePopup();
  const closeModalHandler = useCloseFlow();
  const isFocused = useIsFocused();
  const ask = () =>
    popup.open(
      <ExitConfirmModal
        onClose={() => {
          popup.close();
          (onYes ?? closeModalHandler)();
        }}
        onCancel={popup.close}
      />,
    );
  useSystemBack(backPriority.askToLeave, isFocused ? ask : undefined);
  return ask;
};
