import { shallowEqual } from 'react-redux';
import { specialStatePlanCode } from '@/domain/planLines/americanTravel';
import { coverageInState } from '@/domain/travel/usPlans';
import { useAppSelector } from '@/state/hooks';
import { getAvailableUSPolicyCoverage } from '@/state/rules/countrySettings';
import { checkAllTravellersFromSpecialStates } from '@/state/rules/planLines';

/** The limits of cover inside the USA in the travellers' state, and whether that state allows less than the others. */
export const useStateCoverage = () => {
  const groups = useAppSelector(getAvailableUSPolicyCoverage, shallowEqual);
  const homeState = useAppSelector(({ newPolicy }) => newPolicy.travel.travellers[0]?.province);
  const isSpecialState = useAppSelector(
    ({ newPolicy: { travel } }) =>
      travel.usFlow.planCode === specialStatePlanCode &&
      checkAllTravellersFromSpecialStates(travel.travellers),
  );
  return { ...coverageInState(groups, homeState), isSpecialState };
};
