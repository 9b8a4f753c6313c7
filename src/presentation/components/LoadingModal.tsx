import { Modal } from 'react-native';
import { LoadingIndicator } from './LoadingIndicator';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Covers everything while the app waits for the server. Nothing but the flag takes it away, not even Android's back button. */
export const LoadingModal = () => {
  const { strings } = useTexts();
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  return isLoading ? (
    <Modal animationType="none" aria-label={strings('loading:p:loading')}>
      <LoadingIndicator />
    </Modal>
  ) : null;
};
