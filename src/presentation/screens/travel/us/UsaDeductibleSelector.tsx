import { chosenLine, deductibleOptions, withUsDeductible } from '@/domain/travel/usPlans';
import { DeductibleChooser } from '@/presentation/screens/travel/shared/DeductibleChooser';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { changeCover } from '@/state/rules/travelCover';
import { updateUSActiveDeductible } from '@/state/slices/newPolicy';

/** The deductibles of a trip outside the USA, each with what it saves. */
export const UsaDeductibleSelector = () => {
  const { convertToCurrency } = useMoney();
  const dispatch = useAppDispatch();
  const travellers = useAppSelector((state) => state.newPolicy.travel.travellers);

  const choose = (amount: number) => {
    dispatch(updateUSActiveDeductible(amount));
    changeCover((people) => withUsDeductible(people, amount));
  };

  return (
    <DeductibleChooser
      country="US"
      options={deductibleOptions(travellers).map(({ amount, difference }, place) => ({
        amount,
        difference: place === 0 ? undefined : convertToCurrency(difference),
      }))}
      chosen={chosenLine(travellers[0])?.deductible ?? 0}
      onChoose={choose}
    />
  );
};
