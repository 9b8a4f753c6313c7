import { createSlice } from '@reduxjs/toolkit';
import { setters } from '../setters';

/** The names read the other way round: `productLineID` holds the flow, `productLineFlowID` the product line. */
export type SelectedProductLineFlow = { productLineID: string; productLineFlowID: string };
export type SelectedProduct = { providerId: string; productGroupId: string };

const initialState = {
  productLines: [] as unknown[],
  productLineFlowSelected: null as SelectedProductLineFlow | null,
  productSelected: null as SelectedProduct | null,
};

const slice = createSlice({
  name: 'products',
  initialState,
  reducers: setters(initialState, {
    updateProductLines: 'productLines',
    updateProductLineFlowSelected: 'productLineFlowSelected',
    updateProductSelected: 'productSelected',
  }),
});

export const { updateProductLines, updateProductLineFlowSelected, updateProductSelected } =
  slice.actions;
export default slice.reducer;
