import { shallowEqual } from 'react-redux';
import type { CoverageStep } from '@/domain/travel/coverageSteps';
import { travelTotal } from '@/domain/travel/travelTotal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { useQuoteStep } from '@/presentation/screens/travel/shared/useQuoteStep';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/store';

/** Leaves out what is only worked out from the choices, so that storing it renders nothing again. */
const selectChoices = ({ newPolicy }: RootState) => {
  const { activeDeductible: _difference, ...choices } = newPolicy.travel;
  return choices;
};

/** What every Canadian coverage screen needs: the purchase, its total, and the ways on. */
export const useTravelCover = () => {
  const flowType = useAppSelector((state) => state.newPolicy.flowType);
  const travel = useAppSelector(selectChoices, shallowEqual);
  const { goTo, goBack } = useFlowNavigation<TravelCARoutes & ProductExitRoutes>();
  const quote = useQuoteStep(QuoteSummaryInterceptor.executeTravellCanada);
  return {
    trip: { ...travel, flowType },
    total: travelTotal(travel),
    goTo,
    goBack,
    /** Opens a screen, or quotes the purchase and opens the offers or the summary. */
    goOn: (step: CoverageStep) => (step === 'quote' ? quote() : goTo(step)),
  };
};
