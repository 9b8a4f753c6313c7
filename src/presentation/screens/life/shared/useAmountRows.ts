import { linesOfAmounts } from '@/domain/life/groupAmounts';
import type { OfferRow } from '@/domain/offerRows';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { useMoney } from '@/state/rules/money';

export type AmountRow = OfferRow & { id: number; price: number };

/** The insured person's priced amounts of a plan, largest first, for `PricedRows`. A row's id is its amount. */
export const useAmountRows = (code: string, amounts?: readonly number[]): AmountRow[] => {
  const { convertToCurrency } = useMoney();
  const lines = useAppSelector((state) => selectInsuredPerson(state)?.pricing);
  return linesOfAmounts(lines, code, amounts).map(({ coverage, price, enabled }) => ({
    id: coverage,
    label: convertToCurrency(coverage, { maximumFractionDigits: 0 }),
    price,
    isTicked: enabled,
  }));
};
