import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useRegistration } from './visitor';
import { ScreenLayout } from '../../../components/ScreenLayout';
import { ScreenTitle } from '../../../components/ScreenTitle';
import { Spacer } from '../../../components/Spacer';
import { dismissKeyboard } from '../../../theme/device';
import { spaces } from '../../../theme';
import { useTexts } from '@/state/translation';

type VisitorStepProps = {
  title: string;
  /** Of the four, counted from 1. */
  step: 1 | 2 | 3 | 4;
  isComplete: boolean;
  onContinue: () => void;
  /** A page with a list of its own: that scrolls, and gets the room of the title while the customer types. */
  list?: { hasFullHeight: boolean };
  children: ReactNode;
};

export const VisitorStep = ({
  title,
  step,
  isComplete,
  onContinue,
  list,
  children,
}: VisitorStepProps) => {
  const { strings } = useTexts();
  const navigation = useNavigation();
  const { closeModal } = useRegistration();
  const content = (
    <>
      {!list?.hasFullHeight && (
        <>
          <Spacer height={10} />
          <ScreenTitle>{title}</ScreenTitle>
        </>
      )}
      {children}
    </>
  );
  return (
    <ScreenLayout
      hasLogo={!list?.hasFullHeight}
      contentScrolls={!list}
      keyboardAvoid
      onPressBackButton={step > 1 ? () => navigation.goBack() : undefined}
      onPressCloseButton={closeModal}
      progressIndicator={{ type: 'dot', length: 4, activeItem: step }}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={async () => {
        await dismissKeyboard();
        onContinue();
      }}
      fixedButtonDisabled={!isComplete}
    >
      {list ? (
        <View style={{ flex: 1, paddingHorizontal: spaces.margin }}>{content}</View>
      ) : (
        content
      )}
    </ScreenLayout>
  );
};
