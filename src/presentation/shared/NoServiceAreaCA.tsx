import { useNavigationState } from '@react-navigation/native';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { TabRoutes } from '@/presentation/navigation/routes';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

/** Nothing is sold in this province. In a trip it opens over the travellers, so that others can be chosen. */
export const NoServiceAreaCA = () => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const { goTo, goBack } = useFlowNavigation<TabRoutes>();
  const hasPreviousScreen = useNavigationState(({ index }) => index > 0);
  const editProfile = () => {
    closeFlow();
    goTo('tab-profile');
  };
  return (
    <StopPage
      layout="flow"
      blocks={[
        {
          title: strings('no_service:p:title'),
          titleColor: LegacyColors.pink,
          text: [strings('no_service:p:subtext_1'), strings('no_service:p:subtext_2')],
        },
      ]}
      button={{ label: strings('no_service:button:edit_profile'), onPress: editProfile }}
      onBack={hasPreviousScreen ? goBack : undefined}
      onClose={closeFlow}
    />
  );
};
