import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScreenLayout, type ScreenLayoutProps } from './ScreenLayout';
import { Wrapper } from '@/presentation/components/basics/FlexWrapperStyles';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { ProgressIndicatorConfig } from '@/presentation/components/basics/ProgressIndicator';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { spaces } from '@/presentation/theme';
import { dismissKeyboard } from '@/presentation/theme/device';
import { useTexts } from '@/state/translation';

/** Both the sign-up and the family wizard ask five questions, counted from 1. */
export const stepOfFive = (activeItem: number): ProgressIndicatorConfig => ({
  type: 'dot',
  length: 5,
  activeItem,
});

export type FormStepProps = Pick<
  ScreenLayoutProps,
  'progressIndicator' | 'note' | 'onPressCloseButton'
> & {
  title: string;
  /** Hides the back arrow. */
  isFirst?: boolean;
  isComplete: boolean;
  /** Called when the keyboard is out of the way. */
  onContinue: () => void;
  buttonText?: string;
  /** For a list, which scrolls by itself. While the customer types it can have the room of the title too. */
  list?: { hasFullHeight: boolean };
  children: ReactNode;
};

/** One step of a form: a title, its fields and a Continue button. */
export const FormStep = ({
  title,
  isFirst = false,
  isComplete,
  onContinue,
  buttonText,
  list,
  children,
  ...layout
}: FormStepProps) => {
  const { strings } = useTexts();
  const goBack = useBackAction();
  const content = (
    <>
      {!list?.hasFullHeight && (
        <>
          <Spacer height={10} />
          <ScreenTitle>{title}</ScreenTitle>
        </>
      )}
      {children}
      <Spacer height={10} />
    </>
  );
  return (
    <Wrapper>
      <ScreenLayout
        {...layout}
        hasLogo={!list?.hasFullHeight}
        contentScrolls={!list}
        keyboardAvoid
        hasContentAnimated
        onPressBackButton={isFirst ? undefined : goBack}
        fixedButtonText={buttonText ?? strings('button:continue')}
        fixedButtonAction={() => void dismissKeyboard().then(onContinue)}
        fixedButtonDisabled={!isComplete}
      >
        {list ? (
          <View style={{ flex: 1, paddingHorizontal: spaces.margin }}>{content}</View>
        ) : (
          content
        )}
      </ScreenLayout>
    </Wrapper>
  );
};
