import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors, moderateScale } from '@/presentation/theme';
import type { PolicyDates } from '@/domain/checkout/quoteSummary';
import { formatDay, localDay } from '@/domain/dates';
import type { I18nText } from '@/domain/texts';
import { useTexts } from '@/state/translation';

/** Nothing where a text stands in place of a day: a policy can go on without an end. */
const dayIn = (date: I18nText) => {
  const day = typeof date === 'string' ? localDay(date.replace(/T.*/, '')) : undefined;
  return day?.isValid() ? formatDay(day) : undefined;
};

export const DateStartAndEnd = ({ date }: { date?: PolicyDates }) => {
  const { i18n } = useTexts();
  if (!date) return null;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }}>
      <AppText fontSize={13} color={colors.greyDark}>
        {dayIn(date.effective)}
      </AppText>
      <Icon
        name="datesarrow"
        width={50}
        height={20}
        color={colors.greyDark}
        resizeMode="contain"
        style={{ marginHorizontal: moderateScale(10) }}
      />
      <AppText fontSize={13} color={colors.greyDark}>
        {dayIn(date.expiry) ?? i18n(date.expiry)}
      </AppText>
    </View>
  );
};
