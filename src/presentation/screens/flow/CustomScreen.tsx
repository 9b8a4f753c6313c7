import { useAnyNavigation } from './useFlowNavigator';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import type { FlowScreenProps } from '@/presentation/navigation/routes';
import { useTexts } from '@/state/translation';

/** Stands in for a screen that configuration names before the app has it. */
export const CustomScreen = ({ route }: Partial<FlowScreenProps<'custom-screen'>>) => {
  const { strings } = useTexts();
  const navigation = useAnyNavigation();
  const closeModalHandler = route?.params?.closeModalHandler;
  return (
    <ScreenLayout
      contentScrolls
      hasContentAnimated
      onPressCloseButton={closeModalHandler}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={() => navigation.push('custom-screen', { closeModalHandler })}
    >
      <AppText fontSize={16}>CUSTOM SCREEN</AppText>
    </ScreenLayout>
  );
};
