import { countries } from '@/config/countries';
import {
  BASE_DEDUCTIBLE,
  chosenDeductible,
  deductibleDifference,
  hasDeductible,
} from '@/domain/travel/medicalCover';
import { DeductibleChooser } from '@/presentation/screens/travel/shared/DeductibleChooser';
import { useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { chooseDeductible } from '@/state/rules/travelCover';

/** The Canadian deductibles that have a price, each with what it adds to or takes off the premium. */
export const DeductibleSelector = () => {
  const { convertToCurrency } = useMoney();
  const travellers = useAppSelector((state) => state.newPolicy.travel.travellers);

  const differenceText = (amount: number) => {
    const difference = deductibleDifference(travellers, amount);
    return `${difference > 0 ? '+' : '-'} ${convertToCurrency(Math.abs(difference))}`;
  };

  return (
    <DeductibleChooser
      country="CA"
      options={countries.CA.deductibles
        .filter((amount) => hasDeductible(travellers, amount))
        .map((amount) => ({
          amount,
          difference: amount === BASE_DEDUCTIBLE ? undefined : differenceText(amount),
        }))}
      chosen={chosenDeductible(travellers)}
      onChoose={chooseDeductible}
    />
  );
};
