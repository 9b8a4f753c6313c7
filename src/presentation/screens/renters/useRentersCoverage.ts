import type { PricedPlan } from '@/domain/pricing';
import { monthlyTotalOf } from '@/domain/renters/coverage';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers, selectAnswerByCode } from '@/state/slices/answers';
import { selectPricedPlans } from '@/state/slices/apiResponse';

/** The priced plans, the chosen one, and the `CoveragePage` props that both priced screens share. */
export const useRentersCoverage = () => {
  const dispatch = useAppDispatch();
  const closeFlow = useCloseFlow();
  const coverage = useAppSelector(selectAnswerByCode('coverage'));
  const pricing = useAppSelector(selectPricedPlans);
  return {
    pricing,
    coverage,
    choose: (plan: PricedPlan) => dispatch(insertAnswers({ code: 'coverage', answers: plan })),
    page: {
      total: coverage ? monthlyTotalOf({ pricing, coverage }) : undefined,
      showsExactTotal: true,
      period: 'month',
      onClose: closeFlow,
    } as const,
  };
};
