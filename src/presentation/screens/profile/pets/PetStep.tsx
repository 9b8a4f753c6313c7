import { useRoute, type RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { petSteps, type PetRoutes } from './petFlow';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AnswerButtons, type Answer } from '@/presentation/components/flowPages/AnswerButtons';
import { FormStep, type FormStepProps } from '@/presentation/components/layouts/FormStep';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { colors, spaces } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** What every step's header has: the dots, the close button and a title with the pet's name. */
const useStepHeader = (title: TranslationKey) => {
  const { strings } = useTexts();
  const { name } = useRoute<RouteProp<PetRoutes>>();
  const petName = useAppSelector((state) => state.pet.newPet.name);
  const activeItem = petSteps.indexOf(name) + 1;
  return {
    title: strings(title, false, { petName }),
    isFirst: activeItem === 1,
    progressIndicator: { type: 'dot', length: petSteps.length, activeItem } as const,
    onPressCloseButton: useCloseFlow(),
  };
};

type PetFormStepProps = Pick<FormStepProps, 'isComplete' | 'onContinue' | 'list' | 'children'> & {
  title: TranslationKey;
};

/** A step with fields and a Continue button. */
export const PetFormStep = ({ title, ...step }: PetFormStepProps) => (
  <FormStep {...useStepHeader(title)} {...step} />
);

type PetChoiceStepProps = {
  title: TranslationKey;
  answers: readonly Answer[];
  children?: ReactNode;
};

/** A step whose answers are docked at the bottom and move on by themselves. */
export const PetChoiceStep = ({ title: key, answers, children }: PetChoiceStepProps) => {
  const { title, progressIndicator, onPressCloseButton } = useStepHeader(key);
  const goBack = useBackAction();
  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      hasContentAnimated
      progressIndicator={progressIndicator}
      onPressBackButton={goBack}
      onPressCloseButton={onPressCloseButton}
      backgroundBottomColor={colors.white}
      footer={
        <View style={{ paddingVertical: spaces.margin }}>
          <AnswerButtons plainButtons answers={answers} />
        </View>
      }
    >
      <Spacer height={10} />
      <ScreenTitle>{title}</ScreenTitle>
      {children}
    </ScreenLayout>
  );
};
