import { useState } from 'react';
import { Keyboard } from 'react-native';
import { TopUpExpiredModal } from './topUpPopups';
import { useTravelCover } from './useTravelCover';
import { checkExistingPlan, isTopUpExpired, type ExistingPlan } from '@/domain/travel/topUp';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { priceTrip } from '@/services/travellers/tripPrices';
import { useAppDispatch } from '@/state/hooks';
import { updateFlowType, updateTopupCoverage } from '@/state/slices/newPolicy';

const noAnswers: ExistingPlan = { daysCovered: '', provider: '' };

/** The answers about the plan to top up, and the pricing of the days that it leaves uncovered. */
export const useTopUp = () => {
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const closeFlow = useCloseFlow();
  const { trip, goTo } = useTravelCover();
  const [{ flowType, departureStartDate: start, departureEndDate: end }] = useState(trip);
  const [answers, setAnswers] = useState(noAnswers);

  useOnFocus(() => {
    // An expired top-up went on as a single trip. Back here it is a top-up again.
    dispatch(updateFlowType(flowType));
    setAnswers(noAnswers);
    Keyboard.dismiss();
  });

  const priceTopUp = useSubmit(async () => {
    const topUp = { existingProvider: answers.provider, topupDays: Number(answers.daysCovered) };
    if (!(await priceTrip({ start, end }, { topUp }))) return;
    dispatch(updateTopupCoverage(topUp.existingProvider, topUp.topupDays));
    goTo('EmergencyMedical');
  });

  const priceSingleTrip = useSubmit(async () => {
    if (!(await priceTrip({ start, end }, { flowType: 'post-departure' }))) return;
    dispatch(updateFlowType('post-departure'));
    goTo('EmergencyMedical');
  });

  const offerSingleTrip = () =>
    popup.open(
      <TopUpExpiredModal
        onClose={() => {
          popup.close();
          closeFlow();
        }}
        onContinue={() => {
          popup.close();
          void priceSingleTrip();
        }}
      />,
    );

  return {
    ...answers,
    ...checkExistingPlan({ start, end }, answers),
    change: (changed: Partial<ExistingPlan>) => setAnswers((known) => ({ ...known, ...changed })),
    submit: () => {
      const hasLeft = flowType === 'topup-post-departure';
      if (hasLeft && isTopUpExpired(start, Number(answers.daysCovered))) offerSingleTrip();
      else void priceTopUp();
    },
  };
};
