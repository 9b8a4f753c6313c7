import { updateToastStatus, type ToastStatus } from './slices/ui';
import { store } from './store';

const show = (toastStatus: ToastStatus['toastStatus']) => (toastMessage: string) => {
  store.dispatch(updateToastStatus({ toastActive: true, toastMessage, toastStatus }));
};

export const showDanger = show('danger');
export const showSuccess = show('success');

/** For a step that also closes a modal or the signed-in area: shows the toast over what comes next. */
export const showSuccessSoon = (message: string) =>
  void setTimeout(() => showSuccess(message), 300);
