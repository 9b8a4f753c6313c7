import { useState } from 'react';
import { View } from 'react-native';
import { PlanRow } from './PlanRow';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { Header } from '@/presentation/screens/flow/styles';
import { useConfiguredScreen } from '@/presentation/screens/flow/useConfiguredScreen';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { colors, spaces } from '@/presentation/theme';
import { isPayable } from '@/domain/flow/paymentPlans';
import type { BillingOption } from '@/domain/payments';
import { explainSilence } from '@/services/http/httpClient';
import { PaymentService } from '@/services/api/paymentService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers, selectAnswerByCode } from '@/state/slices/answers';
import { updateIsLoading } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** The one insurer who takes instalments. */
const path = ['travel', 'lloyds-super-visa'] as const;
const answerCode = 'choose_your_payment_plan';

/** Whether the policy is paid at once or by instalments. */
export const PaymentPlanScreen = () => {
  const { strings, i18n } = useTexts();
  const dispatch = useAppDispatch();
  const { screen, run, stepBack, leaveFlow } = useConfiguredScreen('choose_your_payment_plan');
  const { items } = useAppSelector((state) => state.payment.shoppingCart);
  const policyId = items[0]?.policy_id ?? 0;
  const [earlier = ''] = useAppSelector(selectAnswerByCode(answerCode)) ?? [];
  const [options, setOptions] = useState<BillingOption[]>([]);
  const [selected, select] = useState<BillingOption>();
  const { text: badge, index: recommended = 0 } = screen?.recommended ?? {};

  useOnDisplay(async () => {
    try {
      const offered = await PaymentService.retrieveBillingOptions(...path, policyId);
      setOptions(offered);
      const payable = offered.filter(isPayable);
      select(
        payable.find(({ meta }) => meta.friendly_id === earlier) ??
          payable.find((option) => option === offered[recommended]) ??
          payable[0],
      );
    } catch (error) {
      explainSilence(error);
      stepBack();
    } finally {
      dispatch(updateIsLoading(false));
    }
  });

  const save = useSubmit(async (done: () => void) => {
    if (selected) {
      await PaymentService.updateBillingOptions(...path, policyId, selected.meta);
      dispatch(insertAnswers({ code: answerCode, answers: [selected.meta.friendly_id] }));
    }
    done();
  });
  const submit = async () => {
    let isSaved = false;
    await save(() => {
      isSaved = true;
    });
    if (isSaved) await run(screen?.main_button?.actions);
  };

  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      hasContentAnimated
      removeHorizontalMargin
      onPressBackButton={stepBack}
      onPressCloseButton={leaveFlow}
      backgroundColorContent={colors.white}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={submit}
      header={
        <Header>
          <ScreenTitle>{strings('text:choose_your_payment_plan')}</ScreenTitle>
        </Header>
      }
    >
      <View role="radiogroup" style={{ paddingHorizontal: spaces.margin }}>
        <Spacer height={20} />
        {options.filter(isPayable).map((option) => (
          <PlanRow
            key={option.meta.friendly_id}
            {...option.data}
            template={
              screen?.billingOptions[option.data.content_type] ??
              `i18n:screen:choose_your_payment_plan:text:${option.data.is_recurring ? 'all_attributes' : 'one_time'}`
            }
            badge={option === options[recommended] ? i18n(badge) : ''}
            isSelected={option.meta.friendly_id === selected?.meta.friendly_id}
            onPress={() => select(option)}
          />
        ))}
      </View>
    </ScreenLayout>
  );
};
