import { useAnyNavigation } from './useFlowNavigator';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

/** Stands in for a screen that configuration names before the app has it. */
export const CustomScreen = () => {
  const { strings } = useTexts();
  const navigation = useAnyNavigation();
  const closeModalHandler = useCloseFlow();
  return (
    <ScreenLayout
      contentScrolls
      hasContentAnimated
      onPressCloseButton={closeModalHandler}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={() => navigation.push('custom-screen')}
    >
      {/* eslint-disable-next-line rendering/no-literal-text -- a marker for developers, the same in every language */}
      <AppText fontSize={16}>CUSTOM SCREEN</AppText>
    </ScreenLayout>
  );
};
