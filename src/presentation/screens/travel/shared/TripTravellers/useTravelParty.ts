import { useState } from 'react';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { useTravellers } from '@/presentation/screens/travel/shared/useTravellers';
import type { EligibilityResponse } from '@/domain/eligibility';
import { waitForAll } from '@/domain/lists';
import {
  hindranceOf,
  holderOf,
  judgeTick,
  memberOf,
  standingOf,
  type Party,
  type TravelPerson,
} from '@/domain/travellers/selection';
import { medicalEntries } from '@/domain/travellers/medicalEntries';
import { nextStep } from '@/domain/travellers/nextStep';
import { countries } from '@/config/countries';
import { CleverTapService, EventName } from '@/services/analytics';
import { loads } from '@/services/account/accountLoads';
import { explainSilence, readIfPossible } from '@/services/http/httpClient';
import { isStepLeft } from '@/services/http/loadingStep';
import { InsuredSelectionService } from '@/services/api/insuredSelectionService';
import { loadTravelParty, TripTravellerUtils } from '@/services/travellers/persons';
import { loadTripQuestions } from '@/services/travellers/tripQuestions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  areAvailableStatesKnown,
  checkProvinceStateAvailability,
} from '@/state/rules/countrySettings';
import { getPandemicProductCode } from '@/state/rules/planLines';
import {
  addTravellerToPolicy,
  removeTravellerFromPolicy,
  updateTravellerList,
} from '@/state/slices/newPolicy';
import {
  resetAndUpdateTravellerInfo,
  resetTravelQuestionnaire,
} from '@/state/slices/questionnaire';
import { holdLoading, releaseLoading } from '@/state/slices/ui';

const nobody: EligibilityResponse['persons'] = [];

/** Who can come along, who does, and what follows from that. */
export const useTravelParty = () => {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.user);
  const members = useAppSelector((state) => state.travellers.travellersOnAccount);
  const product = useAppSelector((state) => state.products.productSelected);
  const flowType = useAppSelector((state) => state.newPolicy.flowType ?? '');
  const travellers = useTravellers();
  const earlierEntries = useAppSelector((state) => state.questionnaire.travel.travellerInfo);
  const isCanadian = useAppSelector((state) => state.settings.countryResidence !== 'US');
  const pandemicCode = useAppSelector(getPandemicProductCode);
  const areRegionsKnown = useAppSelector(areAvailableStatesKnown);
  const [eligibility, setEligibility] = useState(nobody);
  const [knowsCovered, setKnowsCovered] = useState(false);

  const party: Party = {
    country: isCanadian ? countries.CA : countries.US,
    flowType,
    travellers,
    isSold: checkProvinceStateAvailability,
  };

  const loadEligibility = async () => {
    if (!product) return;
    const { providerId, productGroupId } = product;
    const reply = await InsuredSelectionService.userEligibility(providerId, productGroupId);
    setEligibility(reply.persons);
    return true;
  };
  const loadStandings = async () =>
    setKnowsCovered(
      Boolean(await (isCanadian ? loadTravelParty() : loadEligibility().catch(explainSilence))),
    );
  const loadAgain = useSubmit(async () => {
    await loadStandings();
    // If it fails a second time, the cover can still be bought. If the customer stopped waiting, the next press asks again.
    if (!isStepLeft()) setKnowsCovered(true);
  });

  useOnDisplay(async () => {
    CleverTapService(EventName.START_FLOW);
    dispatch(holdLoading());
    // The customer can go on with what was loaded, and has been told of the rest.
    await waitForAll([loadStandings(), loadTripQuestions(party.country.key)]);
    dispatch(releaseLoading());
  });
  // The plans' limits and wordings come with the served provinces. Nobody has to wait for them here.
  useOnDisplay(() => areAvailableStatesKnown() || readIfPossible(loads.globalSettings));

  const everybody = {
    // While the list of served provinces is missing, nobody is called ineligible for theirs.
    party: areRegionsKnown ? party : { ...party, isSold: () => true },
    eligibility,
    pandemicCode,
  };
  return {
    party,
    hindrance: hindranceOf(party),
    people: [holderOf(user), ...members.map(memberOf)].map((person) => ({
      person,
      standing: standingOf(person, everybody),
      isSelected: travellers.some(({ id }) => id === person.id),
    })),
    /** For when the family has grown. */
    reload: isCanadian ? TripTravellerUtils.getTravellersWithConditions : loadEligibility,
    /** Tells what came of it: not everybody can be added. */
    tick: (person: TravelPerson) => {
      // Nobody buys pandemic cover twice: if it is unknown who has it, the first press asks again.
      if (flowType === 'covid-insurance' && !knowsCovered) return void loadAgain();
      const result = judgeTick(person, party);
      if (result === 'added') dispatch(addTravellerToPolicy(person));
      return result;
    },
    untick: ({ id }: TravelPerson) => dispatch(removeTravellerFromPolicy(id)),
    clear: () => dispatch(updateTravellerList([])),
    /** Settles whom the health questions are for, and tells where the trip goes on. */
    goOn: () => {
      const entries = medicalEntries(party, { user, members }, earlierEntries);
      dispatch(resetTravelQuestionnaire());
      dispatch(resetAndUpdateTravellerInfo(entries));
      return nextStep({ ...party, entries });
    },
  };
};
