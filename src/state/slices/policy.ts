import { namedSlice } from '@/state/slice';
import type { CrossSellItem, CrossSellMeta } from '@/domain/payments';

const slice = namedSlice('policy', {
  crossSell: [] as CrossSellItem[],
  crossSellPurchase: [] as CrossSellMeta[],
  /** Nothing reads these two: the trip's dates are in `newPolicy.travel`. */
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
/** Not the trip's date: that is set by the action of the same name in `newPolicy`. */
export const updateDepartureStartDate = slice.set('updateDepartureStartDate', 'departureStartDate');
/** As with `updateDepartureStartDate`, the trip's is in `newPolicy`. */
export const updateDepartureEndDate = slice.set('updateDepartureEndDate', 'departureEndDate');
export const resetDepartureStartAndEndDate = slice.reset(
  'resetDepartureStartAndEndDate',
  'departureStartDate',
  'departureEndDate',
);

export default slice.reducer;
