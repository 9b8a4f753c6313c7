import { namedSlice } from '../slice';

export type ToastStatus = {
  toastActive: boolean;
  toastMessage: string;
  toastStatus: 'success' | 'info' | 'warning' | 'danger' | null;
};

/** What a checkout keeps while it is open, under its own name. */
export type CheckoutRecord = {
  stack_navigator_name: string;
  main_button?: { position_or_name_selected_modal: number | string };
  [field: string]: unknown;
};

const slice = namedSlice('ui', {
  toastActive: false,
  toastMessage: '',
  toastStatus: null as ToastStatus['toastStatus'],
  isLoading: false,
  showModalClaims: '',
  showLoadingChangeLanguage: false,
  /** Product that home should open: its line, "#" and its flow. */
  openModalProductName: null as string | null,
  stackNavigator: {} as Record<string, CheckoutRecord>,
  missedMessageCount: 0,
});

export const updateToastStatus = slice.on(
  'updateToastStatus',
  (ui, { toastActive, toastMessage, toastStatus }: ToastStatus) => {
    Object.assign(ui, { toastActive, toastMessage, toastStatus });
  },
);
export const closeToastStatus = slice.reset(
  'closeToastStatus',
  'toastActive',
  'toastMessage',
  'toastStatus',
);
export const updateIsLoading = slice.set('updateIsLoading', 'isLoading');
export const updateShowModalClaims = slice.set('updateShowModalClaims', 'showModalClaims');
export const updateShowLoadingChangeLanguage = slice.set(
  'updateShowLoadingChangeLanguage',
  'showLoadingChangeLanguage',
);
export const updateOpenModalProductName = slice.set(
  'updateOpenModalProductName',
  'openModalProductName',
);
export const updateStackNavigator = slice.on(
  'updateStackNavigator',
  (ui, record: CheckoutRecord) => {
    ui.stackNavigator[record.stack_navigator_name] = record;
  },
);
export const updateStackNavigatorMainButtonPositionOrNameSelectedModal = slice.on(
  'updateStackNavigatorMainButtonPositionOrNameSelectedModal',
  (ui, step: { stackNavigatorName: string; positionOrNameSelectedModal: number | string }) => {
    const record = ui.stackNavigator[step.stackNavigatorName];
    if (!record) return;
    record.main_button = {
      ...record.main_button,
      position_or_name_selected_modal: step.positionOrNameSelectedModal,
    };
  },
);
export const resetStackNavigator = slice.reset('resetStackNavigator', 'stackNavigator');
export const updateMissedMessageCount = slice.set('updateMissedMessageCount', 'missedMessageCount');
export const resetMissedMessagedCount = slice.reset(
  'resetMissedMessagedCount',
  'missedMessageCount',
);

export default slice.reducer;
