import { updateToastStatus, type ToastStatus } from './slices/ui';
import { store } from './store';

const show = (toastStatus: ToastStatus['toastStatus']) => (toastMessage: string) => {
  store.dispatch(updateToastStatus({ toastActive: true, toastMessage, toastStatus }));
};

export const showDanger = show('danger');
export const showSuccess = show('success');
