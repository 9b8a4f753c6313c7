/** Areas that are not built yet. Each says so, and the profile lets the customer leave. */
import type { ReactNode } from 'react';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { TranslationKey } from '@/config/texts';
import { logout } from '@/services/account/signOut';
import { useAppSelector } from '@/state/hooks';
import { switchLanguage, useTexts } from '@/state/translation';

const ComingSoon = ({ title, children }: { title: TranslationKey; children?: ReactNode }) => {
  const { strings } = useTexts();
  return (
    <ScreenLayout title={strings(title)} contentScrolls>
      <Spacer height={20} />
      <AppText fontSize={16} textAlign="center">
        {strings('p:coming_soon')}
      </AppText>
      {children}
    </ScreenLayout>
  );
};

export const TabClaimsScreens = () => <ComingSoon title="bottomtab:p:claims" />;
export const TabMyPoliciesScreens = () => <ComingSoon title="bottomtab:p:my_policies" />;
export const TabContactScreens = () => <ComingSoon title="bottomtab:p:contact" />;

const languages = { 'en-CA': 'p:english', 'fr-CA': 'p:french' } as const;

export const TabProfileScreens = () => {
  const { strings } = useTexts();
  const isCanadian = useAppSelector((state) => state.settings.countryResidence === 'CA');
  return (
    <ComingSoon title="bottomtab:p:profile">
      {isCanadian &&
        Object.entries(languages).map(([locale, name]) => (
          <AppButton
            key={locale}
            variant="light"
            text={strings(name)}
            onClick={() => switchLanguage(locale)}
          />
        ))}
      <Spacer height={20} />
      <AppButton text={strings('sidemenu:p:logout')} onClick={logout} />
    </ComingSoon>
  );
};
