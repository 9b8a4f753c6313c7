import { AppText, type AppTextProps } from './AppText';
import { colors } from '@/presentation/theme';

/** Pressable words inside an `AppText`. For a text with tags, use the `links` of `Html`. */
export const InlineLink = (props: AppTextProps) => (
  <AppText
    role="link"
    fontSize={14}
    mediumWeight
    color={colors.persianRose}
    textDecorationLine="underline"
    {...props}
  />
);
