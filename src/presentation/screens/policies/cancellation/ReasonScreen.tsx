import { useState } from 'react';
import { View } from 'react-native';
import { Question } from './Question';
import { useCancellationStep } from './useCancellationStep';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { RadioCheckItem } from '@/presentation/components/choices/RadioCheckItem';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { useIsInFront } from '@/presentation/hooks/useIsInFront';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { isTablet } from '@/presentation/theme/device';
import { alert } from '@/platform/alert';
import { submitCancellation } from '@/services/policies';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateCancelReason } from '@/state/slices/policies';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const travelReasons = [
  ['not-going', 'cancel_reason:p:text_1'],
  ['returned-early', 'cancel_reason:p:text_2'],
  ['other', 'cancel_reason:p:text_3'],
] as const;

const otherReasons = [
  ['donot-want-it', 'cancel_life_reason:p:text_1'],
  ['purchase-from-another-provider', 'cancel_life_reason:p:text_2'],
  ['other', 'cancel_life_reason:p:text_3'],
] as const;

const iconSize = isTablet ? { width: 20, height: 20 } : { width: 35, height: 35 };

/** Asks why, and sends the cancellation request. */
export const ReasonScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { policyType, goOn, close } = useCancellationStep();
  const goBack = useBackAction();
  const reason = useAppSelector((state) => state.policies.cancelReason);
  const isInFront = useIsInFront();
  const [sentReason, setSentReason] = useState('');

  const submit = async () => {
    setSentReason(reason);
    const outcome = await submitCancellation();
    if (outcome === 'accepted') {
      // A customer who left before the reply came must still learn that the request arrived.
      if (isInFront()) goOn();
      else showSuccess(strings('cancel_received:p:title'));
    } else if (outcome === 'failed' && isInFront()) {
      setSentReason('');
      alert.show({
        title: strings('cancel_failed:p:title'),
        message: strings('cancel_failed:p:text'),
        // The day stays: this screen has no way to pick it again.
        onClose: () => dispatch(updateCancelReason('')),
      });
    }
  };

  return (
    <PricedFlowLayout
      contentScrolls
      navBackAction={goBack}
      navCloseAction={close}
      fixedButtonText={strings('cancel_reason:button:submit_request')}
      // Nothing else shows that the request is under way. Another reason can be sent meanwhile.
      fixedButtonDisabled={!reason || reason === sentReason}
      fixedButtonAction={() => void submit()}
    >
      <Spacer height={15} />
      <Question>{strings('cancel_reason:p:title')}</Question>
      <View role="radiogroup" style={{ gap: 10, marginTop: 10 }}>
        {(policyType ? otherReasons : travelReasons).map(([code, label]) => (
          <RadioCheckItem
            key={code}
            noLocalState
            isChecked={code === reason}
            iconSize={iconSize}
            adjustedHeight={60}
            onClickCheck={() => dispatch(updateCancelReason(code))}
            onClickUncheck={() => undefined}
          >
            <AppText fontSize={18} lineHeight={22}>
              {strings(label)}
            </AppText>
          </RadioCheckItem>
        ))}
      </View>
    </PricedFlowLayout>
  );
};
