import { namedSlice } from '@/state/slice';
import type { ChainPosition, Checkout } from '@/domain/checkout/chain';
import type { ClaimType } from '@/domain/policies/kinds';

export type ToastStatus = {
  toastActive: boolean;
  toastMessage: string;
  toastStatus: 'success' | 'info' | 'warning' | 'danger' | null;
};

const slice = namedSlice('ui', {
  toastActive: false,
  toastMessage: '',
  toastStatus: null as ToastStatus['toastStatus'],
  isLoading: false,
  /** How many callers keep the loading overlay on. */
  loadingHolds: 0,
  /**
   * What has been asked of the server under the present overlay. One that only reads can be left; then it stays "left"
   * until the step has ended.
   */
  loadingStep: null as 'reads' | 'saves' | 'left' | null,
  /** The claim whose contacts the claims tab shows; empty for none. */
  showModalClaims: '' as ClaimType | '',
  showLoadingChangeLanguage: false,
  /** Product that home should open: its line, "#" and its flow. */
  openModalProductName: null as string | null,
  /** What a checkout keeps while it is open, under its own name. */
  stackNavigator: {} as Partial<Record<string, Checkout>>,
  missedMessageCount: 0,
  /** Shows the date picker of a classic layout that has a `datePickerAction`. */
  datePickerActive: false,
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
/** Shows or hides the loading overlay. What was asked of the server under it is forgotten with it. */
const showLoading = (ui: { isLoading: boolean; loadingStep: unknown }, isLoading: boolean) => {
  ui.isLoading = isLoading;
  if (!isLoading) ui.loadingStep = null;
};
export const updateIsLoading = slice.on('updateIsLoading', (ui, isLoading: boolean) =>
  showLoading(ui, isLoading || ui.loadingHolds > 0),
);
/** Keeps the loading overlay on until `releaseLoading`, also when one of several requests fails and turns it off. */
export const holdLoading = slice.on<[]>('holdLoading', (ui) => {
  ui.loadingHolds += 1;
  showLoading(ui, true);
});
export const releaseLoading = slice.on<[]>('releaseLoading', (ui) => {
  ui.loadingHolds -= 1;
  showLoading(ui, ui.loadingHolds > 0);
});
export const updateLoadingStep = slice.set('updateLoadingStep', 'loadingStep');
export const updateShowModalClaims = slice.set('updateShowModalClaims', 'showModalClaims');
export const updateShowLoadingChangeLanguage = slice.set(
  'updateShowLoadingChangeLanguage',
  'showLoadingChangeLanguage',
);
export const updateOpenModalProductName = slice.set(
  'updateOpenModalProductName',
  'openModalProductName',
);
export const updateStackNavigator = slice.on('updateStackNavigator', (ui, checkout: Checkout) => {
  ui.stackNavigator[checkout.stack_navigator_name] = checkout;
});
export const updateStackNavigatorMainButtonPositionOrNameSelectedModal = slice.on(
  'updateStackNavigatorMainButtonPositionOrNameSelectedModal',
  (ui, step: { stackNavigatorName: string; positionOrNameSelectedModal: ChainPosition }) => {
    const checkout = ui.stackNavigator[step.stackNavigatorName];
    if (!checkout) return;
    checkout.main_button.position_or_name_selected_modal = step.positionOrNameSelectedModal;
  },
);
export const resetStackNavigator = slice.reset('resetStackNavigator', 'stackNavigator');
export const updateMissedMessageCount = slice.set('updateMissedMessageCount', 'missedMessageCount');
export const resetMissedMessagedCount = slice.reset(
  'resetMissedMessagedCount',
  'missedMessageCount',
);
export const toggleDateOpen = slice.on<[]>('toggleDateOpen', (ui) => {
  ui.datePickerActive = !ui.datePickerActive;
});

export default slice.reducer;
