import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { PolicyPanel } from '@/presentation/screens/checkout/parts/PolicyPanel';
import { colors } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Takes the place of the summary while nobody can tell what came of a purchase. */
export const UnconfirmedNotice = () => {
  const { strings } = useTexts();
  const isLoading = useAppSelector(({ ui }) => ui.isLoading);
  const title = strings('quote_summary:unconfirmed:title');
  return (
    <PolicyPanel>
      {/* Spoken after each check, also when nothing has changed. */}
      {!isLoading && <Announcement text={title} />}
      <AppText role="heading" aria-level={2} fontSize={18} mediumWeight>
        {title}
      </AppText>
      <Spacer height={10} />
      <AppText fontSize={14} lineHeight={20} color={colors.greyDark}>
        {strings('quote_summary:unconfirmed:text')}
      </AppText>
    </PolicyPanel>
  );
};
