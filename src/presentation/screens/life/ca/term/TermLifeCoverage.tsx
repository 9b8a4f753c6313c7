import { useState } from 'react';
import { itemForAmount } from '@/domain/life/termEstimate';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { AddBeneficiariesPrompt } from '@/presentation/screens/life/ca/AddBeneficiariesPrompt';
import { TermCoveragePage } from '@/presentation/screens/life/shared/TermCoveragePage';
import { useEstimate } from '@/presentation/screens/life/shared/termLife';
import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { loadReplacementQuestion, quoteTermLife } from '@/services/life/canadianTerm';

/** Canadian term life: the amount, the term and the quote. */
export const TermLifeCoverage = () => {
  const { estimate, shortest, longest } = useEstimate('CA');
  const [item, setItem] = useState(
    itemForAmount(estimate[longest], insuredAmount(estimate[shortest]?.[0])),
  );
  const [isPrompting, setPrompting] = useState(false);

  const quote = useSubmit(async (chosen: PricedPlan) => {
    CleverTapService(EventName.GOT_PRICING);
    trackPurchaseStep('af_quote_received');
    if ((await quoteTermLife(chosen)) && (await loadReplacementQuestion())) setPrompting(true);
  });
  return (
    <>
      <TermCoveragePage
        country="CA"
        item={item}
        onSelect={setItem}
        recommendedPlan={longest}
        exclusions={([1, 2, 3] as const).map(
          (number) => `ca:termlife_insurance:coverage:p:exclusion_${number}` as const,
        )}
        onContinue={quote}
      />
      <AddBeneficiariesPrompt visible={isPrompting} closeModal={() => setPrompting(false)} />
    </>
  );
};
