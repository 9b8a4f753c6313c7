import { namedSlice } from '@/state/slice';
import type { CrossSellItem, CrossSellMeta } from '@/domain/payments';

const slice = namedSlice('policy', {
  crossSell: [] as CrossSellItem[],
  crossSellPurchase: [] as CrossSellMeta[],
  departureStartDate: '',
  departureEndDate: '',
});

export const updateCrossSellList = slice.set('updateCrossSellList', 'crossSell');
export const resetCrossSellList = slice.reset('resetCrossSellList', 'crossSell');
export const updateCrossSellPurchaseList = slice.set(
  'updateCrossSellPurchaseList',
  'crossSellPurchase',
);
export const removeCrossSellPurchase = slice.on(
  'removeCrossSellPurchase',
  (policy, { travellerId, crossSell }: Pick<CrossSellMeta, 'travellerId' | 'crossSell'>) => {
    policy.crossSellPurchase = policy.crossSellPurchase.filter(
      (chosen) => chosen.travellerId !== travellerId || chosen.crossSell.id !== crossSell.id,
    );
  },
);
export const resetCrossSellPurchaseList = slice.reset(
  'resetCrossSellPurchaseList',
  'crossSellPurchase',
);
export const updateDepartureStartDate = slice.set('updateDepartureStartDate', 'departureStartDate');
export const updateDepartureEndDate = slice.set('updateDepartureEndDate', 'departureEndDate');
export const resetDepartureStartAndEndDate = slice.reset(
  'resetDepartureStartAndEndDate',
  'departureStartDate',
  'departureEndDate',
);

export default slice.reducer;
