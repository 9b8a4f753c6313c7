/* eslint-disable rendering/no-literal-text -- This screen is in English only. */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { colors, moderateScale } from '@/presentation/theme';
import { review } from '@/platform/review';
import { AnalyticsHelper, type AnalyticsHistoryEntry } from '@/services/analytics';
import { useAppSelector } from '@/state/hooks';

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ marginTop: moderateScale(20), rowGap: moderateScale(10) }}>
    <AppText
      role="heading"
      aria-level={2}
      fontSize={15}
      mediumWeight
      style={{ padding: moderateScale(10), backgroundColor: colors.mystic }}
    >
      {title}
    </AppText>
    {children}
  </View>
);

const HistoryRow = ({ type, description }: AnalyticsHistoryEntry) => (
  <View
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: moderateScale(10),
      marginBottom: moderateScale(10),
    }}
  >
    <View
      style={{
        padding: moderateScale(4),
        borderRadius: moderateScale(4),
        backgroundColor: type === 'SCREEN' ? colors.blush : colors.apricot,
      }}
    >
      <AppText fontSize={9} mediumWeight>
        {type}
      </AppText>
    </View>
    <AppText fontSize={12} numberOfLines={3} style={{ flex: 1 }}>
      {description}
    </AppText>
  </View>
);

/** A hidden screen for developers and support, so its texts aren't translated. */
export const TechnicalInformation = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const { version, created } = useAppSelector((state) => state.internationalization.meta);
  const [history] = useState(AnalyticsHelper.retrieveLogEventOrScreenInApp);
  return (
    <ScreenLayout
      title="Technical information  - v1"
      titlePosition="left"
      contentScrolls
      hasContentAnimated
      onPressCloseButton={closeModalHandler}
    >
      <Section title="In App Review">
        <Touchable hitSlop={14} onPress={() => void review.ask().catch(() => undefined)}>
          <AppText fontSize={12}>Testing in app review</AppText>
        </Touchable>
      </Section>
      <Section title="Localization">
        <AppText fontSize={12}>{`Version: ${version}`}</AppText>
        <AppText fontSize={11}>{`Date: ${created}`}</AppText>
      </Section>
      <Section title="Screens and events">
        {history.map((entry, index) => (
          // Two entries can be recorded in the same millisecond, so their ids aren't unique.
          <HistoryRow key={index} {...entry} />
        ))}
      </Section>
    </ScreenLayout>
  );
};
