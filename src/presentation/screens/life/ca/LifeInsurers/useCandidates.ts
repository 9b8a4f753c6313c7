import { useState } from 'react';
import type { EligibilityResponse } from '@/domain/eligibility';
import { candidatesOf, isSpouse, standingOf, type Candidate } from '@/domain/life/insuredChoice';
import { sleep } from '@/domain/sleep';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { CleverTapService, EventName } from '@/services/analytics';
import {
  loadEligiblePersons,
  loadEligibleProducts,
  loadLifeQuestions,
} from '@/services/life/lifeFlowStart';
import { InsurerConditions } from '@/services/travellers/persons';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import * as ageRules from '@/state/rules/ages';
import {
  addInsurerToPolicy,
  removeInsurerFromPolicy,
  updateInsurerList,
  updateSelectedInsurer,
} from '@/state/slices/newPolicy';
import { holdLoading, releaseLoading } from '@/state/slices/ui';

/** Loads what the flow needs, and returns who can be insured and who is. */
export const useCandidates = () => {
  const dispatch = useAppDispatch();
  const { replace } = useFlowNavigation<LifeCARoutes>();
  const user = useAppSelector((state) => state.user);
  const members = useAppSelector((state) => state.travellers.travellersOnAccount);
  const flowType = useAppSelector((state) => state.newPolicy.flowType ?? '');
  const insurers = useAppSelector((state) => state.newPolicy.life.insurers);
  const [eligibility, setEligibility] = useState<EligibilityResponse['persons']>([]);
  const isKids = flowType === 'kids-insurance';
  const hasSpouse = members.some(isSpouse);

  const loadEligibility = async () => {
    const persons = await loadEligiblePersons();
    if (persons) setEligibility(persons);
  };

  useOnDisplay(async () => {
    CleverTapService(EventName.START_FLOW);
    dispatch(holdLoading());
    if (InsurerConditions.checkInsurerProvinceStateValid(user.province)) {
      await loadLifeQuestions();
      await loadEligibility();
      await loadEligibleProducts();
    } else {
      replace('NoServiceAreaCA');
      await sleep(1000);
    }
    dispatch(releaseLoading());
  });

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
    rows: candidatesOf(flowType, user, members).map((person) => {
      const isCovered = Boolean(eligibility.find(({ id }) => id === person.id)?.is_already_covered);
      const isTicked = insurers.some(({ id }) => id === person.id);
      return {
        person,
        isTicked,
        onPress: () => toggle(person, isTicked),
        ...standingOf(person.birthday, { flowType, isCovered, hasSpouse }, ageRules),
      };
    }),
    /** For when a family member was added. */
    reload: async () => {
      await loadEligibility();
      await InsurerConditions.getInsurersWithConditions();
    },
  };
};
