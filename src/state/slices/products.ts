import { namedSlice } from '@/state/slice';
import type { ProductLineConfig } from '@/domain/productLines';

/** The names read the other way round: `productLineID` holds the flow, `productLineFlowID` the product line. */
export type SelectedProductLineFlow = { productLineID: string; productLineFlowID: string };
export type SelectedProduct = { providerId: string; productGroupId: string };

const slice = namedSlice('products', {
  productLines: [] as ProductLineConfig[],
  productLineFlowSelected: null as SelectedProductLineFlow | null,
  productSelected: null as SelectedProduct | null,
});

export const updateProductLines = slice.set('updateProductLines', 'productLines');
export const updateProductLineFlowSelected = slice.set(
  'updateProductLineFlowSelected',
  'productLineFlowSelected',
);
export const updateProductSelected = slice.set('updateProductSelected', 'productSelected');

export default slice.reducer;
