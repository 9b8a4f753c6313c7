import { ChangeLanguageModal } from './confirmations';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { usePopup } from '@/presentation/hooks/usePopup';
import { ProfileCard } from '@/presentation/screens/profile/parts/ProfileCard';
import { changeLanguage } from '@/services/account/preferences';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const languages = [
  { locale: 'en-CA', name: 'p:english' },
  { locale: 'fr-CA', name: 'p:french' },
] as const;

export const LanguageCard = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const active = useAppSelector((state) => state.internationalization.languages.activeLanguage);

  const askToChange = (locale: string) =>
    popup.open(
      <ChangeLanguageModal
        onChangeLanguageConfirm={() => {
          popup.close();
          void changeLanguage(locale);
        }}
        onClose={popup.close}
      />,
    );

  return (
    <ProfileCard title={strings('profile:p:change_language')}>
      {languages.map(({ locale, name }) => (
        <CheckButton
          key={locale}
          isDisabledCheckedRadio
          isChecked={locale === active}
          onClickCheck={() => askToChange(locale)}
        >
          <AppText fontSize={14}>{strings(name)}</AppText>
        </CheckButton>
      ))}
    </ProfileCard>
  );
};
