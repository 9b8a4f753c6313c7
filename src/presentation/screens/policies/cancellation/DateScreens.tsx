import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Question } from './Question';
import { useCancellationStep } from './useCancellationStep';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { MonthGridCalendar } from '@/presentation/components/inputs/MonthGridCalendar';
import { PeriodCalendar } from '@/presentation/components/inputs/PeriodCalendar';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { Covered } from '@/presentation/components/overlays/Covered';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useNow } from '@/presentation/hooks/useNow';
import type { PolicyRoutes } from '@/presentation/navigation/policyRoutes';
import { colors, moderateScale, moderateScaleUnrounded, translucent } from '@/presentation/theme';
import { baseMargin } from '@/presentation/theme/device';
import { dayIn, dayjs, formatWholeDay, localDay } from '@/domain/dates';
import { generateCancelLifeMarkedDates } from '@/presentation/components/inputs/markedDates';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateCancelEffectiveDate } from '@/state/slices/policies';
import { useTexts } from '@/state/translation';

const margin = moderateScaleUnrounded(baseMargin);

const styles = StyleSheet.create({
  /** The calendars are wider than the layout's margins allow. */
  edgeToEdge: { flex: 1, marginHorizontal: -margin, marginBottom: -margin },
  confirmation: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: margin,
    backgroundColor: translucent(colors.white, 0.85),
  },
});

const CancellationCalendarStyles = {
  monthFontSize: 18,
  weekdayFontSize: 14,
  dayFontSize: 16,
  daySquare: { width: moderateScale(38), height: moderateScale(38), borderRadius: 3 },
  closedColor: colors.botticelli,
};

const useEffectiveDate = () => {
  const dispatch = useAppDispatch();
  return {
    day: useAppSelector((state) => state.policies.cancelEffectiveDate),
    expiry: useAppSelector((state) => state.policies.policyDetails.expiry_date_utc),
    setDay: (day: string) => void dispatch(updateCancelEffectiveDate(day)),
  };
};

/** The day from which a travel policy is to end: after today and before it expires. */
export const TravelDateScreen = () => {
  const { strings } = useTexts();
  const { goOn, close } = useCancellationStep();
  const { day, expiry, setDay } = useEffectiveDate();
  const navigation = useFlowNavigation<PolicyRoutes>();
  // This screen has replaced the notice.
  const goBack = useBackAction(() => navigation.replace('ExceedFundsNotice'));
  const today = dayjs(useNow()).format('YYYY-MM-DD');
  // A day kept from an earlier visit may have passed.
  const isConfirming = day > today;

  return (
    <PricedFlowLayout navBackAction={goBack} navCloseAction={close}>
      <Question>{strings('request_cancel:p:effective_date_title')}</Question>
      <View style={styles.edgeToEdge}>
        <Covered when={isConfirming}>
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={{ padding: margin, paddingTop: 4 }}
          >
            <MonthGridCalendar
              // It keeps the range that it began with.
              key={today}
              startDate={today}
              endDate={expiry ?? ''}
              onStartChanged={setDay}
            />
          </ScrollView>
        </Covered>
        {isConfirming && (
          <View style={styles.confirmation}>
            <Announcement
              text={`${formatWholeDay(day)}. ${strings('request_cancel:p:is_that_correct')}`}
            />
            <AppText fontSize={24} mediumWeight textAlign="center">
              {day}
            </AppText>
            <Spacer height={15} />
            <AppText fontSize={18} textAlign="center">
              {strings('request_cancel:p:is_that_correct')}
            </AppText>
            <Spacer height={30} />
            <AppButton text={strings('yes')} onClick={goOn} focusAfter={day} />
            <Spacer height={30} />
            <Touchable hitSlop={12} onPress={() => setDay('')}>
              <AppText fontSize={18} mediumWeight color={colors.pink} textAlign="center">
                {strings('request_cancel:p:no_go_back')}
              </AppText>
            </Touchable>
          </View>
        )}
      </View>
    </PricedFlowLayout>
  );
};

/** The day from which any other policy is to end: from the agency's today to the day it expires. */
export const DateScreen = () => {
  const { strings } = useTexts();
  const { goOn, close } = useCancellationStep();
  const { day, expiry, setDay } = useEffectiveDate();
  const goBack = useBackAction();
  // A day kept from an earlier visit may have passed, so it is only marked.
  const [hasTapped, setTapped] = useState(false);
  const first = dayIn('America/Vancouver', useNow());
  // This day may have passed: coverage that is paid by the month goes on, but its record can name the end of the first year.
  const last = expiry && localDay(expiry).format('YYYY-MM-DD');

  return (
    <PricedFlowLayout
      navBackAction={goBack}
      navCloseAction={close}
      fixedButtonText={strings('button:continue')}
      fixedButtonDisabled={!hasTapped || day < first}
      fixedButtonFocusAfter={hasTapped ? day : undefined}
      fixedButtonAction={goOn}
    >
      <Question>{strings('cancel_life:p:effective_date_title')}</Question>
      <View style={styles.edgeToEdge}>
        <PeriodCalendar
          look={CancellationCalendarStyles}
          markedDates={generateCancelLifeMarkedDates(day)}
          first={first}
          last={last && last >= first ? last : undefined}
          onDayPress={(tapped) => {
            setDay(tapped);
            setTapped(true);
          }}
        />
      </View>
    </PricedFlowLayout>
  );
};
