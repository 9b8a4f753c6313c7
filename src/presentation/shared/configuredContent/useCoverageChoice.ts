import { chosenPlanOf } from '@/domain/flow/coverageChoice';
import { GetCoverages } from '@/domain/pricedPlans';
import { useAppSelector } from '@/state/hooks';
import { selectAnswerByCode } from '@/state/slices/answers';
import { selectPricedPlans } from '@/state/slices/apiResponse';

/** The plans on offer and the ticked one. The list and the price bar both read it here, so they can't disagree. */
export const useCoverageChoice = (recommendedIndex?: number) => {
  const plans = GetCoverages.execute(useAppSelector(selectPricedPlans));
  const answer = useAppSelector(selectAnswerByCode('coverage'));
  return { plans, chosen: chosenPlanOf(plans, answer, recommendedIndex) };
};
