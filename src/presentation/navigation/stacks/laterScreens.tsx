/** Areas that are not built yet. Each says so. */
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { TranslationKey } from '@/config/texts';
import { useTexts } from '@/state/translation';

const ComingSoon = ({ title }: { title: TranslationKey }) => {
  const { strings } = useTexts();
  return (
    <ScreenLayout title={strings(title)} contentScrolls>
      <Spacer height={20} />
      <AppText fontSize={16} textAlign="center">
        {strings('p:coming_soon')}
      </AppText>
    </ScreenLayout>
  );
};

export const TabClaimsScreens = () => <ComingSoon title="bottomtab:p:claims" />;
export const TabMyPoliciesScreens = () => <ComingSoon title="bottomtab:p:my_policies" />;
export const TabContactScreens = () => <ComingSoon title="bottomtab:p:contact" />;
