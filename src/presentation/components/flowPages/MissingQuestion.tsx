import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** Stands in place of the answers when the insurer's question came without any, and says why the customer can't go on. */
export const MissingQuestion = () => {
  const { strings } = useTexts();
  return (
    <AppText
      role="alert"
      fontSize={14}
      lineHeight={20}
      color={colors.greyMidDarkMedium}
      style={{ paddingVertical: moderateScale(15) }}
    >
      {strings('error:p:questions_missing')}
    </AppText>
  );
};
