import { View } from 'react-native';
import { useSummaryText } from './useSummaryText';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale } from '@/presentation/theme';
import type { SummaryValue } from '@/domain/checkout/quoteSummary';

type LabelProps = { title: string; value: SummaryValue; fontSize?: number; fontColor?: string };

/** A title with its value; without either there is nothing to tell. */
export const Label = ({ title, value, fontSize = 13, fontColor = colors.greyDark }: LabelProps) => {
  const text = useSummaryText()(value);
  if (!title || !text) return null;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(5) }}>
      <AppText fontSize={fontSize} color={fontColor}>
        {title}
      </AppText>
      <AppText fontSize={fontSize} color={fontColor}>
        {text}
      </AppText>
    </View>
  );
};
