import { useState } from 'react';
import type { PricedPlan } from '@/domain/pricing';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { TermCoveragePage } from '@/presentation/screens/life/shared/TermCoveragePage';
import { useEstimate } from '@/presentation/screens/life/shared/termLife';
import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { quoteUSTermLife } from '@/services/life/usQuotes';

/** US term life: the amount, the term and the quote. Every return starts again from the longest term's first amount. */
export const TermLifeCoverageUS = () => {
  const flow = useFlowNavigation<LifeUSRoutes>();
  const { estimate, longest } = useEstimate('US');
  const initial = estimate[longest]?.[0];
  const [item, setItem] = useState(initial);
  useOnFocus(() => setItem(initial));

  const quote = useSubmit(async (chosen: PricedPlan) => {
    CleverTapService(EventName.QUOTE_SUMMARY);
    trackPurchaseStep('af_quote_received');
    if (await quoteUSTermLife(chosen, flow)) flow.goTo('Beneficiary');
  });
  return (
    <TermCoveragePage
      country="US"
      item={item}
      onSelect={setItem}
      recommendedPlan="TERM_LIFE_US_30"
      exclusions={['ca:termlife_insurance:coverage:p:exclusion_1']}
      onContinue={quote}
    />
  );
};
