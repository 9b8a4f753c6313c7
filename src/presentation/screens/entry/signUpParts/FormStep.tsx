import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Covered } from '../../../components/Covered';
import { Wrapper } from '../../../components/FlexWrapperStyles';
import { ScreenLayout } from '../../../components/ScreenLayout';
import { ScreenTitle } from '../../../components/ScreenTitle';
import { Spacer } from '../../../components/Spacer';
import type { ProgressIndicatorConfig } from '../../../components/ProgressIndicator';
import { useTexts } from '@/state/translation';

/** The five steps of signing up, counted from 1. */
export const signUpProgress = (activeItem: number): ProgressIndicatorConfig => ({
  type: 'dot',
  length: 5,
  activeItem,
});

type FormStepProps = {
  title: string;
  /** None on the page that ends the sign-up. */
  step?: number;
  isComplete: boolean;
  onContinue: () => void;
  /** Stands fixed over the page. */
  note?: ReactNode;
  /** Covers the page until it is closed. */
  popup?: ReactNode;
  children: ReactNode;
};

/** One page of the sign-up: a question, its fields, and the way on. */
export const FormStep = ({
  title,
  step,
  isComplete,
  onContinue,
  note,
  popup,
  children,
}: FormStepProps) => {
  const { strings } = useTexts();
  const navigation = useNavigation();
  return (
    <Wrapper>
      <Covered when={Boolean(popup)}>
        <ScreenLayout
          hasLogo
          contentScrolls
          keyboardAvoid
          hasContentAnimated
          onPressBackButton={() => navigation.goBack()}
          progressIndicator={step ? signUpProgress(step) : undefined}
          fixedButtonText={strings('button:continue')}
          fixedButtonAction={onContinue}
          fixedButtonDisabled={!isComplete}
        >
          <Spacer height={10} />
          <ScreenTitle>{title}</ScreenTitle>
          {children}
          <Spacer height={10} />
        </ScreenLayout>
        {note}
      </Covered>
      {popup}
    </Wrapper>
  );
};
