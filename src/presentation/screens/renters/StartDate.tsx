import { useState } from 'react';
import { View } from 'react-native';
import { dayjs, formatDay } from '@/domain/dates';
import { IconRegistry } from '@/presentation/assets/icons';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { PeriodCalendar } from '@/presentation/components/inputs/PeriodCalendar';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useNow } from '@/presentation/hooks/useNow';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import { moderateScale, spaces } from '@/presentation/theme';
import { priceRenters } from '@/services/renters/rentersQuote';
import { useAppDispatch } from '@/state/hooks';
import { resetDepartureStartAndEndDate } from '@/state/slices/policy';
import { useTexts } from '@/state/translation';

const heading = {
  gap: moderateScale(20),
  paddingHorizontal: spaces.margin,
  paddingVertical: moderateScale(10),
};

/** The policy's first day, from tomorrow on. Confirming it asks for the prices. */
export const StartDate = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const flow = useFlowNavigation<PropertyUSRoutes>();
  const leaveFlow = useLeaveFlow();
  const tomorrow = dayjs(useNow()).add(1, 'day').format('YYYY-MM-DD');
  const [pressed, setDay] = useState('');
  // It may have passed while the app was in the background.
  const day = pressed < tomorrow ? '' : pressed;

  const reset = () => {
    setDay('');
    dispatch(resetDepartureStartAndEndDate());
  };
  const goBack = useBackAction(() => {
    dispatch(resetDepartureStartAndEndDate());
    flow.goBack();
  });
  const confirm = useSubmit(async () => {
    await priceRenters(day);
    flow.goTo('quote-renters');
  });

  return (
    <ScreenLayout
      hasLogo
      hasContentAnimated
      onPressBackButton={goBack}
      onPressCloseButton={leaveFlow}
      fixedButtonText={
        day
          ? `${strings('date_select:button:confirm')} ${formatDay(day)}`
          : strings('date_select:button:select_coverage_start_date')
      }
      fixedButtonAction={() => void confirm()}
      fixedButtonDisabled={!day}
      fixedButtonFocusAfter={day}
    >
      <View style={heading}>
        <ScreenTitle>{strings('us:renter_insurance:date:p:title')}</ScreenTitle>
        <IconTextButton
          text={strings('date_select:link:reset_dates')}
          icon={IconRegistry.reverse}
          onClick={reset}
          style={{ alignSelf: 'flex-end' }}
        />
      </View>
      <PeriodCalendar
        isSingleDay
        isDone={Boolean(day)}
        start={day}
        first={tomorrow}
        onDayPress={setDay}
      />
    </ScreenLayout>
  );
};
