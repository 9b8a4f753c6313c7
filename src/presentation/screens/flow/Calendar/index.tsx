import { useState } from 'react';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { PeriodCalendar } from '@/presentation/components/inputs/PeriodCalendar';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Header } from '@/presentation/screens/flow/styles';
import { useConfiguredScreen } from '@/presentation/screens/flow/useConfiguredScreen';
import { useNow } from '@/presentation/hooks/useNow';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { IconRegistry } from '@/presentation/assets/icons';
import { colors } from '@/presentation/theme';
import {
  coverageDates,
  earlierPeriod,
  noPeriod,
  periodLimits,
  pressDay,
  unlessPassed,
  type CalendarConfig,
} from '@/domain/flow/coveragePeriod';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertAnswers, selectAnswerByCode } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

/** From when until when the coverage lasts. */
export const CalendarScreen = () => {
  const { strings, i18n } = useTexts();
  const dispatch = useAppDispatch();
  const { screen: configured, run, stepBack, leaveFlow } = useConfiguredScreen('calendar');
  const screen: CalendarConfig = configured ?? {};
  const earlier = useAppSelector(selectAnswerByCode('calendar'));
  const [earlierDates] = useState(() => earlierPeriod(earlier, screen));
  const [pressed, setPeriod] = useState(earlierDates);
  const now = useNow();
  const period = unlessPassed(pressed, screen, now);
  const { start, end } = period;
  useOnDisplay(() => run(screen.actions));

  const submit = () => {
    dispatch(insertAnswers({ code: 'calendar', answers: coverageDates(period, screen) }));
    void run(screen.main_button?.actions);
  };

  const asksForEnd = Boolean(start) && !screen.isUniqueSelectDate;
  const title = i18n(asksForEnd ? screen.endDateTextHeader : screen.startDateTextHeader);
  return (
    <ScreenLayout
      hasLogo
      onPressBackButton={stepBack}
      onPressCloseButton={leaveFlow}
      backgroundColorContent={colors.white}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={submit}
      fixedButtonDisabled={!end}
      fixedButtonFocusAfter={period === earlierDates ? undefined : end}
      header={
        <Header>
          <ScreenTitle aria-live="polite">{title}</ScreenTitle>
          <Announcement text={title} onlyChanges />
          <Spacer height={10} />
          <IconTextButton
            text={strings('date_select:link:reset_dates')}
            icon={IconRegistry.reverse}
            onClick={() => setPeriod(noPeriod)}
            style={{ alignSelf: 'flex-end' }}
          />
        </Header>
      }
    >
      <PeriodCalendar
        {...period}
        {...periodLimits(period, screen, now)}
        isDone={Boolean(end)}
        onDayPress={(day) => setPeriod(pressDay(period, day, screen))}
      />
    </ScreenLayout>
  );
};
