import { KeyboardAvoidingView } from 'react-native';
import { NeedsAnalysisForm, needsTexts } from './NeedsAnalysisForm';
import { useNeeds } from './useNeeds';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { ScrollBody } from '@/presentation/components/layouts/classic/ScrollBody';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import { Centre } from '@/presentation/components/overlays/PopupCard/Centre';
import { CloseButton, Sheet } from '@/presentation/components/overlays/PopupCard/styles';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import type { TermPopupProps } from '@/presentation/screens/life/shared/termLife';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** The needs calculator as a popup, for `usePopup`. */
export const NeedsAnalysisModal = ({ country, onClose }: TermPopupProps) => {
  const { strings } = useTexts();
  const { recommended, isEnabled, isDone, calculate } = useNeeds(country);
  return (
    // Not a `PopupCard`, whose content doesn't keep a focused field above the keyboard.
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, pointerEvents: 'box-none' }}>
      <Centre>
        <Sheet role="dialog" aria-modal aria-label={strings(`${needsTexts}:title`)}>
          <PopOutCard noPadding>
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
            <CloseButton onPress={onClose} />
          </PopOutCard>
        </Sheet>
      </Centre>
    </KeyboardAvoidingView>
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
