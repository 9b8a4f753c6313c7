import { useEffect, useRef, type ComponentType } from 'react';
import { PaymentModal } from '@/presentation/screens/checkout/PaymentModal';
import { QuestionnaireModal } from '@/presentation/screens/checkout/QuestionnaireModal';
import type { StepProps } from '@/presentation/screens/checkout/steps';
import { TermsAndConditionsModal } from '@/presentation/screens/checkout/TermsAndConditionsModal';
import { usePopup } from '@/presentation/hooks/usePopup';
import {
  PAYMENT_METHOD_CONFIRMED,
  type ModalChainEntry,
  type NextAction,
  type StepName,
} from '@/domain/checkout/chain';
import { screenName, selectCheckout, selectNextAction } from '@/services/checkout/checkout';
import { useAppDispatch } from '@/state/hooks';
import { resetAnswerbyCode } from '@/state/slices/answers';
import { updateStackNavigatorMainButtonPositionOrNameSelectedModal } from '@/state/slices/ui';
import { store } from '@/state/store';

const pauseBetweenSteps = 500;

const modals: { [Name in StepName]: ComponentType<StepProps<Name>> } = {
  questionnaire: QuestionnaireModal,
  terms_and_conditions: TermsAndConditionsModal,
  payment_method: PaymentModal,
};

type Step = ModalChainEntry['template'];
type OpenAction = Extract<NextAction, { does: 'open' }>;

const StepModal = ({
  step,
  ...handlers
}: { step: Step } & Omit<StepProps<StepName>, 'content'>) => {
  const Modal = modals[step.name] as ComponentType<StepProps<StepName>>;
  return <Modal {...handlers} content={step.content} />;
};

/** Opens the steps of the checkout over the summary, one after the other, and keeps how far the customer has come. */
export const useSteps = () => {
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const goOn = () => {
    const next = selectNextAction(store.getState());
    if (next?.does === 'open') open(next);
  };

  const open = ({ position, step }: OpenAction) => {
    // A press on the main button was faster.
    clearTimeout(timer.current);
    // Each questionnaire is about another person or policy: earlier answers aren't theirs.
    if (step.name === 'questionnaire') {
      dispatch(resetAnswerbyCode({ code: step.content.questions[0]?.code ?? '' }));
    }
    const stepsNow = () => selectCheckout(store.getState())?.modals;
    const steps = stepsNow();
    const report = (isDone = false) => {
      // The cart was read again meanwhile, or another one is open: this step isn't one of its.
      if (stepsNow() !== steps) return;
      dispatch(
        updateStackNavigatorMainButtonPositionOrNameSelectedModal({
          stackNavigatorName: screenName,
          positionOrNameSelectedModal: isDone ? position + 1 : PAYMENT_METHOD_CONFIRMED,
        }),
      );
      if (isDone) timer.current = setTimeout(goOn, pauseBetweenSteps);
    };
    popup.open(<StepModal step={step} closeModal={popup.close} actionButtonCallback={report} />);
  };

  return open;
};
