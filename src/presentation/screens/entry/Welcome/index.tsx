import { useEffect, useState } from 'react';
import { FinePrint, Header, Language, LanguageName, Languages, Title, Wrapper } from './styles';
import { SettingsService } from '@/services/settingsService';
import { useAppDispatch } from '@/state/hooks';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { setActiveTranslation, useTexts } from '@/state/translation';

const languages = { 'en-CA': 'p:english', 'fr-CA': 'p:french' } as const;

export const WelcomeScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [supportHours, setSupportHours] = useState('');

  useEffect(() => {
    SettingsService.app().then(
      ({ app }) => setSupportHours(app?.support_hours ?? ''),
      () => undefined, // the customer has been told why
    );
  }, []);

  const choose = (locale: string) => {
    setActiveTranslation(locale, {});
    dispatch(updateActiveLanguage(locale));
  };

  return (
    <Wrapper>
      <Header>
        <Title role="heading">{strings('intro:p:title')}</Title>
      </Header>
      <Languages>
        {Object.entries(languages).map(([locale, name]) => (
          <Language key={locale} role="button" onPress={() => choose(locale)}>
            <LanguageName>{strings(name)}</LanguageName>
          </Language>
        ))}
      </Languages>
      <FinePrint>
        {strings('intro:p:fineprint')} {supportHours}
      </FinePrint>
    </Wrapper>
  );
};
