import type { CoverageStep } from '@/domain/travel/coverageSteps';
import { travelTotal } from '@/domain/travel/travelTotal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';
import { useAppSelector } from '@/state/hooks';

/** What every Canadian coverage screen needs: the purchase, its total, and the ways on. */
export const useTravelCover = () => {
  const { flowType, travel } = useAppSelector((state) => state.newPolicy);
  const { goTo, goBack } = useFlowNavigation<TravelCARoutes & ProductExitRoutes>();
  const quote = useSubmit(() => QuoteSummaryInterceptor.executeTravellCanada({ navigate: goTo }));
  return {
    trip: { ...travel, flowType },
    total: travelTotal(travel),
    goTo,
    goBack,
    /** Opens a screen, or quotes the purchase and opens the offers or the summary. */
    goOn: (step: CoverageStep) => (step === 'quote' ? void quote() : goTo(step)),
  };
};
