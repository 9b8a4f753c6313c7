import { chosenPlanOf, recommendedPlanOf } from '@/domain/flow/coverageChoice';
import { GetCoverages } from '@/domain/pricedPlans';
import { useAppSelector } from '@/state/hooks';
import { selectAnswerByCode } from '@/state/slices/answers';
import { selectAllPlans, selectPricedPlans } from '@/state/slices/apiResponse';

/** The plans on offer, the recommended one and the ticked one. The list and the price bar both read it here, and so agree. */
export const useCoverageChoice = (coverageIndex?: number) => {
  const plans = GetCoverages.execute(useAppSelector(selectPricedPlans));
  const allPlans = GetCoverages.execute(useAppSelector(selectAllPlans));
  const recommended = recommendedPlanOf(plans, allPlans, coverageIndex);
  const answer = useAppSelector(selectAnswerByCode('coverage'));
  return { plans, recommended, chosen: chosenPlanOf(plans, answer, recommended) };
};
