import { HeightAndWeightPage } from './HeightAndWeightPage';
import { HigherOfferModal } from './HigherOfferModal';
import { groupCoverageRoute } from '@/domain/life/insuredChoice';
import type { PolicyInsurer } from '@/domain/people';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { usePopup } from '@/presentation/hooks/usePopup';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { checkHealthCA, checkHealthUS } from '@/services/life/healthCheck';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isLifeOverAge } from '@/state/rules/ages';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { updateInsuredPersonHealthCheckPassed } from '@/state/slices/newPolicy';

/** Height and weight in US term life: the insurer declines, or gives an estimate. */
export const FitnessQuestionUS = () => {
  const { goTo, decline } = useFlowNavigation<LifeUSRoutes>();
  const check = async () => {
    const result = await checkHealthUS();
    if (result === 'passed') goTo('TermLifeEstimate');
    if (result === 'failed') decline('BindingStop');
  };
  return <HeightAndWeightPage steps={4} onContinue={check} />;
};

/** Height and weight in Canada: the end of the health check for group life, critical illness and term life. */
export const FitnessQuestion = () => {
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { goTo, decline } = useFlowNavigation<LifeCARoutes>();
  const person = useAppSelector(selectInsuredPerson);
  const flowType = useAppSelector((state) => state.newPolicy.flowType);
  const isRequired = useAppSelector((state) => state.questionnaire.life.isHealthQuesionsRequired);
  const isTerm = flowType === 'term-life-insurance';
  const isGroupLife = flowType === 'group-life-insurance';

  const offerGuaranteedAmount = ({ firstName, birthday }: PolicyInsurer) => {
    const goOn = () => {
      popup.close();
      goTo('LifeCoverage');
    };
    popup.open(
      <HigherOfferModal
        insurerName={firstName}
        isCurrentInsurerOver55={isLifeOverAge(birthday)}
        onClose={goOn}
      />,
      { onDismiss: goOn },
    );
  };

  const check = async () => {
    const result = await checkHealthCA();
    if (!result || !person) return;
    const hasPassed = result === 'passed';
    if (isGroupLife) dispatch(updateInsuredPersonHealthCheckPassed(person.id, hasPassed));
    if (hasPassed) goTo(isTerm ? 'TermLifeEstimate' : groupCoverageRoute(flowType));
    else if (isGroupLife && !isRequired) offerGuaranteedAmount(person);
    else decline('BindingStop');
  };

  return (
    <HeightAndWeightPage
      steps={isTerm ? 3 : 6}
      onBack={isTerm ? undefined : () => goTo('Q6')}
      onContinue={check}
    />
  );
};
