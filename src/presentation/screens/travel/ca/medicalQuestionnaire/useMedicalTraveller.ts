import { CommonActions, useNavigation } from '@react-navigation/native';
import type { TravellerInfo } from '@/domain/questionnaires';
import {
  currentTraveller,
  nextMedicalRoute,
  withConfirmed,
} from '@/domain/travel/medicalQuestionnaire';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useIsInFront } from '@/presentation/hooks/useIsInFront';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  resetAndUpdateTravellerInfo,
  resetTravellerId,
  resetTravelQuestionnaire,
  updateTravellerId,
} from '@/state/slices/questionnaire';

/** The traveller whose turn it is in the medical questionnaire, and the ways into and out of that turn. */
export const useMedicalTraveller = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  const flow = useFlowNavigation<TravelCARoutes>();
  const entries = useAppSelector((state) => state.questionnaire.travel.travellerInfo);
  const traveller = currentTraveller(entries);

  return {
    traveller,

    /** Opens the first page without the answers of whoever came before. */
    startQuestions: (how: 'replace' | 'push') => {
      if (!traveller || !isInFront()) return;
      dispatch(resetTravelQuestionnaire());
      dispatch(resetAndUpdateTravellerInfo(entries));
      dispatch(updateTravellerId(traveller.id));
      flow[how]('Q1');
    },

    /**
     * Marks the traveller as done and goes on. The finished pages leave the stack: back leads to the travellers.
     * `emptiesAtEnd` empties the questionnaire if nobody is left.
     */
    finish: (done: TravellerInfo, { emptiesAtEnd = false } = {}) => {
      if (!isInFront()) return;
      const updated = withConfirmed(entries, done);
      const isOver = emptiesAtEnd && !currentTraveller(updated);
      dispatch(isOver ? resetTravelQuestionnaire() : resetAndUpdateTravellerInfo(updated));
      navigation.dispatch(({ routes }) =>
        CommonActions.reset({
          index: 1,
          routes: [
            ...routes.slice(0, 1).map(({ key, name }) => ({ key, name })),
            { name: nextMedicalRoute(updated) },
          ],
        }),
      );
    },

    /** Returns to the travellers, where Continue asks again whoever hasn't answered. */
    cancel: () => {
      dispatch(resetTravellerId());
      dispatch(resetTravelQuestionnaire());
      flow.goTo('TripTravellers');
    },
  };
};
