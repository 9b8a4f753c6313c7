/*
 * Shows a calendar for the days of a trip, a link to reset them and one button at the bottom.
 * `useTripDates` holds the days and does the storing and pricing, while this component words and
 * wires them. A pressed day goes to `pressDay`, comes back in `picked`, and once enough is chosen
 * `confirmable` turns the button from a hint into a confirmation.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { promptFor } from './prompts';
import { useTripDates } from './useTripDates';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { IconLinkButton } from '@/presentation/components/buttons/IconLinkButton';
import { PeriodCalendar } from '@/presentation/components/inputs/PeriodCalendar';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { IconRegistry } from '@/presentation/assets/icons';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { baseMargin } from '@/presentation/theme/device';
import { formatToShortDate } from '@/domain/dates';
import { useTexts } from '@/state/translation';

/** When the trip begins and ends. */
export const TripDatesScreen = () => {
  const navigation = useNavigation();
  const { strings } = useTexts();
  const leaveFlow = useLeaveFlow();
  const {
    flowType,
    picked,
    wasReset,
    confirmable,
    limits,
    pressDay,
    confirm,
    reset,
    discardDates,
  } = useTripDates();
  // Going back drops the stored dates before the page is left. The close control calls `leaveFlow`
  // without that step.
  const goBack = useBackAction(() => {
    discardDates();
    navigation.goBack();
  });
  // Looks at the days picked on this page, not at those kept from before. With kept dates the
  // title can therefore ask for a departure while the button already offers to confirm.
  const prompt = promptFor(flowType, Boolean(picked.start), wasReset);
  // Empty days fall away: a one-year cover has only a start, so its label shows one date without a
  // dash.
  const period = [confirmable?.start, confirmable?.end].flatMap((day) =>
    // A long label breaks between the two days, not within one.
    day ? [formatToShortDate(day).replace(/ /g, '\u00a0')] : [],
  );
  // Without `confirmable` the button has no action. `fixedButtonFocusAfter` is filled only for
  // days picked here, since `picked.start` is empty while kept dates are offered.
  return (
    <ClassicScreenLayout
      headerType="heading"
      headerTitle={strings(prompt.title)}
      navStyle="back-close"
      navBackAction={goBack}
      navCloseAction={leaveFlow}
      noVerticalPadding
      fixedButtonText={
        confirmable
          ? `${strings('date_select:button:confirm')} ${period.join(' - ')}`
          : strings(prompt.button)
      }
      fixedButtonVariant={confirmable ? '' : 'light'}
      fixedButtonAction={confirmable && confirm}
      fixedButtonFocusAfter={confirmable && picked.start && period.join()}
    >
      <IconLinkButton
        text={strings('date_select:link:reset_dates')}
        icon={IconRegistry.reverse}
        onClick={reset}
        style={{ alignSelf: 'flex-end', marginVertical: scale(12) }}
      />
      <View style={{ flex: 1, marginHorizontal: -scale(baseMargin) }}>
        <PeriodCalendar
          {...picked}
          {...limits}
          isDone={Boolean(confirmable)}
          onDayPress={pressDay}
        />
      </View>
    </ClassicScreenLayout>
  );
};
