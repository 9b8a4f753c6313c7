import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { colors } from '@/presentation/theme';

/** The small label above a field, or above a value that is shown like one. */
export const FieldLabel = ({ style, ...rest }: AppTextProps) => (
  <AppText
    fontSize={12}
    lineHeight={13}
    mediumWeight
    color={colors.greyDark}
    {...rest}
    style={[{ letterSpacing: 1 }, style]}
  />
);
