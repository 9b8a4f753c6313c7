import { useRegistration } from './visitor';
import { FormStep, type FormStepProps } from '@/presentation/components/layouts/FormStep';

type VisitorStepProps = Pick<
  FormStepProps,
  'title' | 'isComplete' | 'onContinue' | 'list' | 'children'
> & {
  /** Of the four, counted from 1. */
  step: 1 | 2 | 3 | 4;
};

export const VisitorStep = ({ step, ...page }: VisitorStepProps) => {
  const { closeModal } = useRegistration();
  return (
    <FormStep
      {...page}
      isFirst={step === 1}
      onPressCloseButton={closeModal}
      progressIndicator={{ type: 'dot', length: 4, activeItem: step }}
    />
  );
};
