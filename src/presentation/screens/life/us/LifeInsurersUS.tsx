import { useState } from 'react';
import type { EligibilityResponse } from '@/domain/eligibility';
import { holderStanding, isOfInsurableAge } from '@/domain/life/usApplication';
import { getProductCode } from '@/domain/planLines/productCodes';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { InsuredRow, WhoIsInsuredPage } from '@/presentation/screens/life/shared/WhoIsInsuredPage';
import { CleverTapService, EventName } from '@/services/analytics';
import { storePrices } from '@/services/life/firstPrices';
import { loadEligiblePersons } from '@/services/life/lifeFlowStart';
import { ensureUSQuestionnaire } from '@/services/life/usQuestionnaires';
import { RestApi } from '@/services/restApi';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { COUNTRY_AVAILABILITY } from '@/config/countries';
import {
  addInsurerToPolicy,
  updateInsurerList,
  updateSelectedInsurer,
} from '@/state/slices/newPolicy';

const ageLimits = COUNTRY_AVAILABILITY.find(({ key }) => key === 'US');

/** Who is insured in the USA: only the account holder can be. */
export const LifeInsurersUS = () => {
  const dispatch = useAppDispatch();
  const { goTo } = useFlowNavigation<LifeUSRoutes>();
  const user = useAppSelector((state) => state.user);
  const flowType = useAppSelector((state) => state.newPolicy.flowType ?? '');
  const isSelected = useAppSelector((state) => state.newPolicy.life.insurers.length > 0);
  const [persons, setPersons] = useState<EligibilityResponse['persons']>();

  const load = useSubmit(async () => setPersons(await loadEligiblePersons()));
  useOnDisplay(() => {
    CleverTapService(EventName.START_FLOW);
    void load();
  });

  const toggle = () => {
    dispatch(updateInsurerList([]));
    if (isSelected) return;
    const holder = { ...user, id: 0, isSpouse: false };
    dispatch(updateSelectedInsurer(holder));
    dispatch(addInsurerToPolicy(holder));
  };

  const onContinue = useSubmit(async () => {
    if (flowType === 'life-insurance-usa') {
      if (await ensureUSQuestionnaire('health1')) goTo('Covid19Question');
      return;
    }
    const needed = await Promise.all([
      storePrices(RestApi.life.getUSADDPricing),
      ensureUSQuestionnaire('usADDreplacement'),
    ]);
    if (needed.every(Boolean)) goTo('ADDCoverageUS');
  });

  const { isCovered, isTooYoungOrOld, isOutsideRegion, isSelectable } = holderStanding(
    isOfInsurableAge(user.birthday, flowType, ageLimits),
    persons?.find(({ id }) => id === 0),
  );
  const productCodes = [getProductCode(flowType) ?? []].flat();
  return (
    <WhoIsInsuredPage canContinue={isSelected} onContinue={onContinue}>
      <InsuredRow
        person={user}
        notes={[
          isTooYoungOrOld && 'ineligible',
          isCovered && 'insured',
          isOutsideRegion && 'region',
        ]}
        isAgeFaded={!productCodes.every((code) => user.eligibleProducts?.includes(code))}
        isChecked={isSelected || isCovered}
        isGreen={isCovered}
        // If eligibility failed to load, a press asks for it again.
        isDisabled={persons ? !isSelectable : isTooYoungOrOld}
        onPress={persons ? toggle : load}
      />
    </WhoIsInsuredPage>
  );
};
