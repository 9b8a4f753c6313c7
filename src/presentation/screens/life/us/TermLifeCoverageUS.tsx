import { useState } from 'react';
import type { PricedPlan } from '@/domain/pricing';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { TermCoveragePage } from '@/presentation/screens/life/shared/TermCoveragePage';
import { useEstimate } from '@/presentation/screens/life/shared/termLife';
import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { quoteUSTermLife } from '@/services/life/usQuotes';

/** US term life: the amount, the term and the quote. */
export const TermLifeCoverageUS = () => {
  const flow = useFlowNavigation<LifeUSRoutes>();
  const { estimate, longest } = useEstimate('US');
  const [item, setItem] = useState(estimate[longest]?.[0]);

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
