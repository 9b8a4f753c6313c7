import { View } from 'react-native';
import { NeedsAnalysisForm, needsTexts } from './NeedsAnalysisForm';
import { useNeeds } from './useNeeds';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { ScrollBody } from '@/presentation/components/layouts/classic/ScrollBody';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import type { Country } from '@/presentation/screens/life/shared/termLife';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** The needs calculator as a popup, for `usePopup`. */
export const NeedsAnalysisModal = ({
  country,
  onClose,
}: {
  country: Country;
  onClose: () => void;
}) => {
  const { strings } = useTexts();
  const { recommended, isEnabled, isDone, calculate } = useNeeds(country);
  return (
    <PopupFrame modalWrapsContent onClose={onClose}>
      <View role="dialog" aria-label={strings(`${needsTexts}:title`)} style={{ flexShrink: 1 }}>
        <Spacer height={30} />
        <ScrollBody
          revealsEnd={isDone && recommended !== null}
          sideMargin={moderateScale(20)}
          fieldAboveKeyboard={moderateScale(60)}
        >
          <NeedsAnalysisForm country={country} recommended={recommended}>
            <AppButton
              text={strings(isDone ? 'button:got_it' : 'button:calculate')}
              disabled={!isEnabled}
              onClick={isDone ? onClose : calculate}
            />
          </NeedsAnalysisForm>
        </ScrollBody>
      </View>
    </PopupFrame>
  );
};

/** The same as a page, which residents of Quebec fill in before the questions of term life. */
export const NeedsAnalysis = () => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const goBack = useBackAction();
  const leaveFlow = useLeaveFlow();
  const { recommended, isEnabled, isDone, calculate } = useNeeds('CA');
  return (
    <PricedFlowLayout
      contentScrolls
      keyboardAvoid
      revealsEnd={isDone}
      navBackAction={goBack}
      navCloseAction={leaveFlow}
      fixedButtonText={strings(isDone ? 'button:continue' : 'button:calculate')}
      fixedButtonDisabled={!isEnabled}
      fixedButtonAction={isDone ? () => goTo('GenderQuestion') : calculate}
    >
      <NeedsAnalysisForm country="CA" recommended={recommended} />
    </PricedFlowLayout>
  );
};
