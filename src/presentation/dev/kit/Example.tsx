import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale, spaces } from '@/presentation/theme';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: moderateScale(12), paddingTop: moderateScale(30) }}>
    <AppText role="heading" aria-level={2} fontSize={18} mediumWeight>
      {title}
    </AppText>
    {children}
  </View>
);

export const Example = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: moderateScale(6) }}>
    <AppText fontSize={11} color={colors.greyMidDarkMedium}>
      {title}
    </AppText>
    {children}
  </View>
);

/** A piece of a phone's screen, for what docks at an edge or fills its parent. */
export const Frame = ({ height, children }: { height: number; children: ReactNode }) => (
  <View
    style={{
      height: moderateScale(height),
      // As wide as the window, which pages and calendars measure themselves by.
      marginHorizontal: -spaces.margin,
      overflow: 'hidden',
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.silver,
    }}
  >
    {children}
  </View>
);

/** Holds the state of a controlled component, as a screen would. */
export const Remembering = <Value,>({
  initial,
  children,
}: {
  initial: Value;
  children: (value: Value, setValue: (value: Value) => void) => ReactNode;
}) => {
  const [value, setValue] = useState(initial);
  return children(value, setValue);
};
