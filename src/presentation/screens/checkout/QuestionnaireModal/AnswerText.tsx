import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { moderateScale } from '@/presentation/theme';

/** Long answers keep clear of the edge of their row. */
export const AnswerText = ({
  fontSize = 14,
  children,
}: Pick<AppTextProps, 'fontSize' | 'children'>) => (
  <AppText fontSize={fontSize} style={{ paddingVertical: 5, paddingRight: moderateScale(10) }}>
    {children}
  </AppText>
);
