import { useRef, useState } from 'react';
import type { EligibilityResponse } from '@/domain/eligibility';
import { sleep } from '@/domain/sleep';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { CleverTapService, EventName } from '@/services/analytics';
import { isStepLeft } from '@/services/http/loadingStep';
import {
  isHolderServed,
  loadEligiblePersons,
  loadEligibleProducts,
  loadLifeQuestions,
} from '@/services/life/lifeFlowStart';
import { InsurerConditions } from '@/services/travellers/persons';
import { useAppDispatch } from '@/state/hooks';
import { removeInsurerFromPolicy } from '@/state/slices/newPolicy';
import { holdLoading, releaseLoading } from '@/state/slices/ui';

/** Checks the province and loads what the flow needs, once when the screen is first shown. */
export const useFlowStart = () => {
  const dispatch = useAppDispatch();
  const { replace } = useFlowNavigation<LifeCARoutes>();
  const [eligibility, setEligibility] = useState<EligibilityResponse['persons']>([]);
  const isLoaded = useRef(false);
  const knowsCovered = useRef(false);

  const loadEligibility = async () => {
    const persons = await loadEligiblePersons();
    knowsCovered.current = Boolean(persons);
    if (!persons) return;
    setEligibility(persons);
    // Somebody who can't be insured may have been ticked while the list was missing.
    for (const { id, is_already_covered, is_hidden } of persons)
      if (is_already_covered || is_hidden) dispatch(removeInsurerFromPolicy(id));
  };

  const load = async () => {
    dispatch(holdLoading());
    const loading = Promise.all([loadLifeQuestions(), loadEligibility(), loadEligibleProducts()]);
    const isServed = await isHolderServed();
    if (isServed === false) {
      replace('NoServiceAreaCA');
      await sleep(1000);
    } else {
      const [hasQuestions] = await loading;
      // Who has stopped waiting stays here, even if all that was missing is something the flow can do without.
      isLoaded.current = hasQuestions && isServed === true && !isStepLeft();
    }
    dispatch(releaseLoading());
  };
  const loadAgain = useSubmit(load);

  useOnDisplay(() => {
    CleverTapService(EventName.START_FLOW);
    void load();
  });

  return {
    eligibility,
    /**
     * Runs `goOn` only once the province and the questions are known. If they failed to load, or the list of who is covered
     * did, it first tries again.
     */
    whenLoaded: async (goOn: () => unknown) => {
      if (!isLoaded.current || !knowsCovered.current) await loadAgain();
      if (isLoaded.current) goOn();
    },
    /** For when a family member was added. */
    reloadPeople: () =>
      Promise.all([loadEligibility(), InsurerConditions.getInsurersWithConditions()]),
  };
};
