import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setters } from '../setters';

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

const noToast: ToastStatus = { toastActive: false, toastMessage: '', toastStatus: null };

const initialState = {
  ...noToast,
  isLoading: false as boolean,
  showModalClaims: '' as string,
  showLoadingChangeLanguage: false as boolean,
  /** Product that home should open: its line, "#" and its flow. */
  openModalProductName: null as string | null,
  stackNavigator: {} as Record<string, CheckoutRecord>,
  missedMessageCount: 0,
};

const slice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    ...setters(initialState, {
      updateIsLoading: 'isLoading',
      updateShowModalClaims: 'showModalClaims',
      updateShowLoadingChangeLanguage: 'showLoadingChangeLanguage',
      updateOpenModalProductName: 'openModalProductName',
      updateMissedMessageCount: 'missedMessageCount',
    }),
    updateToastStatus: (
      state,
      { payload: { toastActive, toastMessage, toastStatus } }: PayloadAction<ToastStatus>,
    ) => ({ ...state, toastActive, toastMessage, toastStatus }),
    closeToastStatus: (state) => ({ ...state, ...noToast }),
    updateStackNavigator: (state, { payload }: PayloadAction<CheckoutRecord>) => {
      state.stackNavigator[payload.stack_navigator_name] = payload;
    },
    updateStackNavigatorMainButtonPositionOrNameSelectedModal: (
      state,
      {
        payload,
      }: PayloadAction<{
        stackNavigatorName: string;
        positionOrNameSelectedModal: number | string;
      }>,
    ) => {
      const record = state.stackNavigator[payload.stackNavigatorName];
      if (record) {
        record.main_button = {
          ...record.main_button,
          position_or_name_selected_modal: payload.positionOrNameSelectedModal,
        };
      }
    },
    resetStackNavigator: (state) => {
      state.stackNavigator = {};
    },
    resetMissedMessagedCount: (state) => {
      state.missedMessageCount = 0;
    },
  },
});

export const {
  updateToastStatus,
  closeToastStatus,
  updateIsLoading,
  updateShowModalClaims,
  updateShowLoadingChangeLanguage,
  updateOpenModalProductName,
  updateStackNavigator,
  updateStackNavigatorMainButtonPositionOrNameSelectedModal,
  resetStackNavigator,
  updateMissedMessageCount,
  resetMissedMessagedCount,
} = slice.actions;
export default slice.reducer;
