import { useRoute, type RouteProp } from '@react-navigation/native';
import { useCustomModalContext } from '@/presentation/components/overlays/customModal';
import { ExitConfirmModal } from '@/presentation/components/overlays/ExitConfirmModal';

/** For the close mark of a flow's pages: asks before everything that was answered is forgotten. */
export const useLeaveFlow = () => {
  const { openCustomModal, closeCustomModal } = useCustomModalContext();
  const { params } = useRoute<RouteProp<{ page: { closeModalHandler?: () => void } }>>();
  return () =>
    openCustomModal?.({
      visibleCustomModal: true,
      childrenCustomModal: (
        <ExitConfirmModal
          onClose={() => {
            closeCustomModal?.();
            params.closeModalHandler?.();
          }}
          onCancel={closeCustomModal}
        />
      ),
    });
};
