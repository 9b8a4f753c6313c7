import { useRef } from 'react';
import { useGroupPurchase } from './useGroupPurchase';
import { offeredPlans, type OfferRoute } from '@/domain/life/nextOffer';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { upcomingOffer, useNextOffer } from '@/presentation/screens/life/ca/useNextOffer';
import { useAmountRows, type AmountRow } from '@/presentation/screens/life/shared/useAmountRows';
import { selectCheckout } from '@/services/checkout/checkout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { chooseLifeAmount } from '@/state/rules/lifePurchase';
import { addSentOffer } from '@/state/slices/newPolicy';

/**
 * What the three offers do alike. Each starts unticked, also when the customer comes back to it. `send` takes the enabled
 * lines to the server and returns whether it worked. Returns props for `OfferPage` and for its `offer`.
 */
export const useOffer = (
  route: OfferRoute,
  amounts: readonly number[],
  send: () => Promise<boolean>,
) => {
  const code = offeredPlans[route];
  const dispatch = useAppDispatch();
  const { goBack } = useFlowNavigation();
  const { name, total } = useGroupPurchase();
  const rows = useAmountRows(code, amounts);
  const wasSent = useAppSelector((state) => state.newPolicy.life.sentOffers.includes(code));
  const goOn = useNextOffer(route);

  const clear = () => chooseLifeAmount(code, null);
  const hasOpenedSummary = useRef(false);
  const isSummaryLoaded = useAppSelector((state) => selectCheckout(state) !== undefined);
  useOnFocus(() => {
    // A summary that can't load returns here by itself. The tick stays, so that trying again buys the same cover.
    if (!hasOpenedSummary.current || isSummaryLoaded) clear();
  });

  const onContinue = useSubmit(async () => {
    // Noted before the request: the server may take it even if its reply is lost.
    if (rows.some(({ isTicked }) => isTicked)) dispatch(addSentOffer(code));
    if (!(await send())) return;
    hasOpenedSummary.current = !upcomingOffer(route);
    await goOn();
  });
  const skip = useSubmit(goOn);
  // Cover that was taken before must come off the quote. A later offer sends all lines anyway.
  const onDecline = () => (wasSent && !upcomingOffer(route) ? onContinue() : skip());
  const onBack = () => {
    clear();
    goBack();
  };

  return {
    page: { total, period: 'month' as const, onContinue, onDecline, onBack },
    offer: {
      titleParams: { name },
      rows,
      onTick: ({ id }: AmountRow) => chooseLifeAmount(code, id),
      onUntick: clear,
    },
  };
};
