import { useRef, useState } from 'react';
import { CrossSellOffer } from './CrossSellOffer';
import type { CrossSellMeta } from '@/domain/payments';
import { atLeastMinimum, sumPrices } from '@/domain/shownPrices';
import { sleep } from '@/domain/sleep';
import { crossSellsTotal, isAmong, offersToShow, withPassed } from '@/domain/travel/crossSells';
import { travelTotal } from '@/domain/travel/travelTotal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { isUnanswered } from '@/services/http/httpClient';
import { dropCrossSell, sendCrossSells } from '@/services/quotes/crossSells';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetCrossSellList, updateCrossSellList } from '@/state/slices/policy';

/** Shows the cart's offers one after the other, then puts the ticked ones into the cart and opens the summary. */
export const CrossSell = () => {
  const dispatch = useAppDispatch();
  const { goTo, goBack } = useFlowNavigation<ProductExitRoutes>();
  const { crossSell, crossSellPurchase: chosen } = useAppSelector((state) => state.policy);
  const tripTotal = useAppSelector((state) => atLeastMinimum(travelTotal(state.newPolicy.travel)));
  const [offers] = useState(() => offersToShow(crossSell));
  const [index, setIndex] = useState(0);
  // What the cart may hold. The quote that led here left only the trip in it.
  const sent = useRef<CrossSellMeta[]>([]);

  const untick = useSubmit(async (choice: CrossSellMeta) => {
    await dropCrossSell(choice, isAmong(sent.current, choice)).finally(() => sleep(1000));
    sent.current = sent.current.filter((one) => !isAmong([choice], one));
  });

  const isLast = index === offers.length - 1;
  const finish = useSubmit(async () => {
    const sentBefore = sent.current;
    sent.current = [...sentBefore, ...chosen];
    const isSent = await sendCrossSells().catch((error: unknown) => {
      // The server may also refuse to take out what it never took in. The customer must still be able to untick it.
      if (!isUnanswered(error)) sent.current = sentBefore;
      throw error;
    });
    if (!isSent) return;
    dispatch(updateCrossSellList(offers.slice(-1)));
    goTo('quote-summary');
  });
  const show = (place: number) => {
    dispatch(updateCrossSellList(withPassed(offers, place)));
    setIndex(place);
  };
  const showNext = () => (isLast ? void finish() : show(index + 1));

  const offer = offers[index];
  if (!offer) return null;

  return (
    <CrossSellOffer
      key={offer.friendlyId}
      offer={offer}
      total={sumPrices([tripTotal, crossSellsTotal(offers, chosen)])}
      onUntick={(choice) => void untick(choice)}
      onNext={showNext}
      onPrevious={() => {
        if (index > 0) return show(0);
        dispatch(resetCrossSellList());
        goBack();
      }}
    />
  );
};
