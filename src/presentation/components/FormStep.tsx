import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Covered } from './Covered';
import { Wrapper } from './FlexWrapperStyles';
import { ScreenLayout, type ScreenLayoutProps } from './ScreenLayout';
import { ScreenTitle } from './ScreenTitle';
import { Spacer } from './Spacer';
import { useBackButton } from './useBackButton';
import { useWindowBack } from './windowBack';
import { dismissKeyboard } from '../theme/device';
import { useTexts } from '@/state/translation';

type FormStepProps = Pick<ScreenLayoutProps, 'progressIndicator' | 'onPressCloseButton'> & {
  title: string;
  /** Nothing lies before the first step. */
  isFirst?: boolean;
  isComplete: boolean;
  /** Called when the keyboard is out of the way. */
  onContinue: () => void;
  buttonText?: string;
  /** Covers the page until it is closed. */
  popup?: { content: ReactNode; close: () => void };
  children: ReactNode;
};

/** One page of a form that takes several: a question, its fields, and the way on. */
export const FormStep = ({
  title,
  isFirst = false,
  isComplete,
  onContinue,
  buttonText,
  popup,
  children,
  ...navigationBar
}: FormStepProps) => {
  const { strings } = useTexts();
  const navigation = useNavigation();
  useBackButton(Boolean(popup), () => popup?.close());
  useWindowBack(() => {
    popup?.close();
    return Boolean(popup);
  });
  return (
    <Wrapper>
      <Covered when={Boolean(popup)}>
        <ScreenLayout
          {...navigationBar}
          hasLogo
          contentScrolls
          keyboardAvoid
          hasContentAnimated
          onPressBackButton={isFirst ? undefined : () => navigation.goBack()}
          fixedButtonText={buttonText ?? strings('button:continue')}
          fixedButtonAction={() => void dismissKeyboard().then(onContinue)}
          fixedButtonDisabled={!isComplete}
        >
          <Spacer height={10} />
          <ScreenTitle>{title}</ScreenTitle>
          {children}
          <Spacer height={10} />
        </ScreenLayout>
      </Covered>
      {popup?.content}
    </Wrapper>
  );
};
