import type { EligibilityResponse } from '@/domain/eligibility';
import { candidatesOf, isSpouse, standingOf, type Candidate } from '@/domain/life/insuredChoice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import * as ageRules from '@/state/rules/ages';
import {
  addInsurerToPolicy,
  removeInsurerFromPolicy,
  updateInsurerList,
  updateSelectedInsurer,
} from '@/state/slices/newPolicy';

/** Returns who can be insured and who is. */
export const useCandidates = (eligibility: EligibilityResponse['persons']) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.user);
  const members = useAppSelector((state) => state.travellers.travellersOnAccount);
  const flowType = useAppSelector((state) => state.newPolicy.flowType ?? '');
  const insurers = useAppSelector((state) => state.newPolicy.life.insurers);
  const isKids = flowType === 'kids-insurance';
  const hasSpouse = members.some(isSpouse);

  const toggle = (person: Candidate, isTicked: boolean) => {
    if (isKids) {
      dispatch(isTicked ? removeInsurerFromPolicy(person.id) : addInsurerToPolicy(person));
      return;
    }
    const record = members.find(({ id }) => id === person.id) ?? { ...user, ...person };
    dispatch(updateSelectedInsurer(isTicked ? {} : record));
    dispatch(updateInsurerList([]));
    if (!isTicked) dispatch(addInsurerToPolicy(person));
  };

  return {
    isKids,
    hasSpouse,
    insurers,
    rows: candidatesOf(flowType, user, members).flatMap((person) => {
      const entry = eligibility.find(({ id }) => id === person.id);
      if (entry?.is_hidden) return [];
      const isCovered = Boolean(entry?.is_already_covered);
      const isTicked = insurers.some(({ id }) => id === person.id);
      return {
        person,
        isTicked,
        onPress: () => toggle(person, isTicked),
        ...standingOf(person.birthday, { flowType, isCovered }, ageRules),
      };
    }),
  };
};
