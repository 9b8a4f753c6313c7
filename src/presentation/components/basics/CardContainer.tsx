import { View, type ViewProps } from 'react-native';
import { shadow } from './shadow';
import { colors, moderateScale } from '@/presentation/theme';

export type CardContainerProps = ViewProps & {
  /** Neither border nor shadow. */
  isNoBorder?: boolean;
  isFlat?: boolean;
  isSelectedHighlight?: boolean;
};

const base = {
  minHeight: moderateScale(45),
  marginVertical: moderateScale(5),
  borderRadius: moderateScale(6),
  justifyContent: 'center',
} as const;
const border = { borderWidth: 1, borderColor: colors.mercury };
const highlight = { backgroundColor: colors.white, ...shadow(4, 0.08, moderateScale(8)) };

/** The frame of one row that can be chosen. */
export const CardContainer = ({
  isNoBorder,
  isFlat,
  isSelectedHighlight,
  style,
  ...rest
}: CardContainerProps) => (
  <View
    {...rest}
    style={[
      base,
      !isNoBorder && border,
      !isNoBorder && !isFlat && shadow(4, 0.1, moderateScale(6)),
      isSelectedHighlight && highlight,
      style,
    ]}
  />
);
