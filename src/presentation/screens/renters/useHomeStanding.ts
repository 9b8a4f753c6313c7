import { useState } from 'react';
import { homeStandingOf, type HomeStanding } from '@/domain/renters/home';
import { sleep } from '@/domain/sleep';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { CleverTapService, EventName } from '@/services/analytics';
import { InsuredSelectionService } from '@/services/api/insuredSelectionService';
import { QuestionnaireService } from '@/services/api/questionnaireService';
import { explainSilence } from '@/services/http/httpClient';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateRenterQuestions } from '@/state/slices/questionnaire';
import { updateIsLoading } from '@/state/slices/ui';

/**
 * Loads the insurer's questions and returns whether the customer's own address can be insured; undefined until the
 * server has said. Closes the flow if a request fails.
 */
export const useHomeStanding = () => {
  const dispatch = useAppDispatch();
  const closeFlow = useCloseFlow();
  const product = useAppSelector((state) => state.products.productSelected);
  const [standing, setStanding] = useState<HomeStanding>();

  const load = async () => {
    const { providerId = '', productGroupId = '' } = product ?? {};
    const [{ properties }, questionnaire] = await Promise.all([
      InsuredSelectionService.userEligibility(providerId, productGroupId),
      QuestionnaireService.retreiveByProviderIdAndProductGroupId(providerId, productGroupId),
    ]);
    dispatch(updateRenterQuestions(questionnaire));
    setStanding(homeStandingOf(properties?.[0]));
  };

  useOnDisplay(async () => {
    await load().catch((error: unknown) => {
      explainSilence(error);
      closeFlow();
    });
    await sleep(500);
    // The introduction has turned the overlay on.
    dispatch(updateIsLoading(false));
    CleverTapService(EventName.START_FLOW);
  });

  return standing;
};
